import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { refusedAs } from '@core/backend/client/readers';
import { Busy } from '@core/overlays/busy';
import { StorageProvider } from '@core/session/storage.provider';
import { NavController } from '@ionic/angular/nav-controller';

/** Ways into the features that links, menus and the home share. A check that fails is the caller's to tell. */
@Injectable({ providedIn: 'root' })
export class Openers {
  private readonly api = inject(FacadeApi);
  private readonly storage = inject(StorageProvider);
  private readonly busy = inject(Busy);
  private readonly nav = inject(NavController);

  /** Without a wish the tab of the card that exists shows first. */
  async openCardHome(withoutCard: () => unknown, wish?: 'digital' | 'physical'): Promise<void> {
    const cards = await this.busy.run(() => this.api.visaProvider.listCards());
    if (!cards) return;
    if (!cards.length) return void withoutCard();
    const cardOfType = (type: number) => cards.find(({ card_type_id }) => card_type_id === type);
    const [digital, physical] = [cardOfType(1), cardOfType(2)];
    const tab = wish ?? (physical && !digital ? 'physical' : 'digital');
    const [digitalCard, physicCard] = [digital, physical].map((card) => (card ? JSON.stringify(card) : ''));
    await this.nav.navigateForward('/visa', { queryParams: { digitalCard, physicCard, tab } });
  }

  openRemittances = async (): Promise<void> => {
    const isRegistered = await this.busy.run(() => this.api.remittancesServices.isRegister());
    if (isRegistered === undefined) return;
    await this.nav.navigateForward(`/dashboard/remittances${isRegistered ? '/account-info' : ''}`);
  };

  /** To send or ask for money of the main balance: the vault of an abandoned community flow is forgotten. */
  async openRecipientList(action: 'send' | 'new-request'): Promise<void> {
    await Promise.all(['send', 'request'].map((key) => this.storage.remove(key)));
    await this.nav.navigateForward('/dashboard-menu/home/my-money/list-contact', { queryParams: { action } });
  }

  /** No second top-up while one is pending. */
  async openPseTopUp(whenPending: () => unknown): Promise<void> {
    const answer = await this.busy.run(() => this.api.pseProvider.havePendingTransactions());
    if (!answer) return;
    if (answer.have_pending_transactions) return void whenPending();
    await this.nav.navigateForward('/common/origin-selection', {
      queryParams: {
        pageTitle: 'RECARGAR',
        description: 'Selecciona el destino de la recarga',
        operationId: 31,
      },
    });
  }

  /** Who has no registered account yet is introduced first. */
  async openBankTransfer(): Promise<void> {
    const none = refusedAs({ exists_ach_accounts: false });
    const answer = await this.busy.run(() => this.api.achProvider.validateExistsAccounts().catch(none));
    if (!answer) return;
    const page = answer.exists_ach_accounts ? 'ach-cuentas-inscritas' : 'ach-primera-vez';
    await this.nav.navigateForward(`/dashboard-menu/home/ach/${page}`);
  }

  /** A withdrawal code that is live already is shown in place of the choice of a correspondent. */
  async openWithdrawal(): Promise<void> {
    const answer = await this.busy.run(() => this.api.Correspondents.getCorrespondents());
    if (!answer) return;
    if (answer.otp) return void (await this.nav.navigateForward('/dashboard-menu/home/retiro/codigo-retiro'));
    const queryParams = { reference: 'withdrawals' };
    await this.nav.navigateRoot('/dashboard-menu/home/retiro', {
      animationDirection: 'forward',
      queryParams,
    });
  }

  async openChests(): Promise<void> {
    const vaults = await this.busy.run(() => this.api.pocketProvider.getListCommunityActive());
    if (!vaults) return;
    const page = vaults.some(({ type_vault }) => type_vault === 4) ? 'pocket-list' : 'pocket-first';
    await this.nav.navigateForward(`/dashboard-menu/home/${page}`);
  }
}
