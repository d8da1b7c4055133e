import { inject, Injectable } from '@angular/core';
import { pickCards } from '@core/backend/card/own-cards';
import { refusedAs } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { Operation } from '@core/backend/money/operation';
import { EngagementService } from '@core/device/engagement.service';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { BANK_ACCOUNTS, FIRST_BANK_ACCOUNT, REMITTANCE_DATA, TOP_UPS } from '@core/navigation/pages/bank';
import { CARD, cardHome, type CardTab } from '@core/navigation/pages/card';
import { WITHDRAWAL, WITHDRAWAL_CODE } from '@core/navigation/pages/cash';
import { LOANS } from '@core/navigation/pages/loans';
import { FIRST_POCKET, POCKETS } from '@core/navigation/pages/savings';
import { RECIPIENTS } from '@core/navigation/pages/transfers';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { LoanFlow } from './loans/loan-flow';
import { OWN_LOANS } from './loans/loan-visits';
import { OriginSelectController } from './steps/step.controllers';
import { PENDING_TOP_UP } from './top-up/pending-top-up';
import { PseOriginStrategy } from './top-up/pse-origin.strategy';

/** Ways into the features that links, menus and the home share. A check that fails is the caller's to tell. */
@Injectable({ providedIn: 'root' })
export class Openers {
  private readonly api = inject(FacadeApi);
  private readonly storage = inject(StorageProvider);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);
  private readonly alerts = inject(AlertModalController);
  private readonly modals = inject(ModalProvider);
  private readonly engagement = inject(EngagementService);
  private readonly origins = inject(OriginSelectController);
  private readonly loanFlow = inject(LoanFlow);

  /** Without a wish the tab of the card that exists shows first. */
  async openCardHome(withoutCard: () => unknown, wish?: CardTab): Promise<void> {
    const cards = await this.busy.run(() => this.api.visaProvider.listCards());
    if (!cards) return;
    if (!cards.length) return void withoutCard();
    const own = pickCards(cards);
    const tab = wish ?? (own.physical && !own.digital ? 'physical' : 'digital');
    await this.moves.open(CARD, cardHome(own, tab));
  }

  /** For who has no card to use. */
  async offerCard(): Promise<void> {
    const { ModalVisaComponent: component } = await import('./card/presentation/modal-visa.component');
    await this.modals.present({ component });
  }

  openRemittances = async (): Promise<void> => {
    const isRegistered = await this.busy.run(() => this.api.remittancesServices.isRegister());
    if (isRegistered) await this.moves.open(REMITTANCE_DATA);
    else if (isRegistered === false) await this.askRemittanceConsent();
  };

  /** Also told when the customer turns back; a link or the end of the session leaves no role. */
  async askRemittanceConsent(): Promise<void> {
    const { RemittancesRegisterModal: component } = await import('./remittances/remittances-register.modal');
    const modal = await this.modals.present({ component });
    const { role, data } = await modal.onWillDismiss<{ isRegistering?: true }>();
    if (role && !data?.isRegistering)
      this.engagement.recordEventWithNameAndProps('Select remittances', { Authorize_data: false });
  }

  /** To send or ask for money of the main balance: the vault of an abandoned community flow is forgotten. */
  async openRecipientList(action: 'send' | 'new-request'): Promise<void> {
    await Promise.all([StorageKeys.SendFrom, StorageKeys.RequestFor].map((key) => this.storage.remove(key)));
    await this.moves.open(RECIPIENTS, { action });
  }

  /** Who has never topped up from a bank reads first how it goes. */
  async openTopUps(): Promise<void> {
    const answer = await this.busy.run(() => this.api.pseProvider.isFirstTime());
    if (!answer) return;
    if (!answer.is_first_time) return void (await this.moves.open(TOP_UPS, { reference: 'recargaPse' }));
    const { FirstTimePseComponent: component } = await import('./top-up/first-time-pse.modal');
    const modal = await this.modals.present({ component });
    const { data } = await modal.onWillDismiss<{ goPSE?: true }>();
    if (data?.goPSE) await this.topUp();
  }

  /** No second top-up while one is pending. */
  async topUp(tellPending = (): unknown => this.alerts.open(PENDING_TOP_UP)): Promise<void> {
    const answer = await this.busy.run(() => this.api.pseProvider.havePendingTransactions());
    if (!answer) return;
    if (answer.have_pending_transactions) return void tellPending();
    await this.origins.openPage({
      pageTitle: 'RECARGAR',
      description: 'Selecciona el destino de la recarga',
      operationId: Operation.DEPOSIT_PSE_APP,
      strategy: PseOriginStrategy,
    });
  }

  /** Who has no registered account yet is introduced first. */
  async openBankTransfer(): Promise<void> {
    const none = refusedAs({ exists_ach_accounts: false });
    const answer = await this.busy.run(() => this.api.achProvider.validateExistsAccounts().catch(none));
    if (!answer) return;
    await this.moves.open(answer.exists_ach_accounts ? BANK_ACCOUNTS : FIRST_BANK_ACCOUNT);
  }

  /** A withdrawal code that is live already is shown in place of the choice of a correspondent. */
  async openWithdrawal(): Promise<void> {
    const answer = await this.busy.run(() => this.api.Correspondents.getCorrespondents());
    if (!answer) return;
    if (answer.otp) await this.moves.open(WITHDRAWAL_CODE);
    else await this.moves.toRoot(WITHDRAWAL, { reference: 'withdrawals' });
  }

  async openChests(): Promise<void> {
    const vaults = await this.busy.run(() => this.api.pocketProvider.getListCommunityActive());
    if (!vaults) return;
    await this.moves.open(vaults.some(({ type_vault }) => type_vault === 4) ? POCKETS : FIRST_POCKET);
  }

  /** Who may not apply reads so; who has never borrowed is introduced to the lender first. */
  async openLoans(): Promise<void> {
    const loans = await this.busy.run(() => this.api.creditProvider.getLoans(OWN_LOANS));
    if (!loans) return;
    if (!loans.is_available) {
      const { ModalCreditRejectRequerimentComponent: component } =
        await import('./loans/reject-requirement.modal');
      return void (await this.modals.present({ component }));
    }
    await this.loanFlow.write(StorageKeys.Loans, loans);
    if (loans.is_first_time === false || loans.items?.length) return void (await this.moves.open(LOANS));
    const { ModalSliderCreditComponent: component } = await import('./loans/slider-credit.modal');
    const { loan_product_id } = loans;
    await this.modals.present({ component, componentProps: { loan_product_id } });
  }
}
