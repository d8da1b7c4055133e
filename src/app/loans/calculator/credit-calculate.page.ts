import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { isFailure, NothingDone } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoansPage } from '@core/backend/loans/loans.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { type LOAN_CALCULATOR, LOAN_SIMULATION, LOANS } from '@core/navigation/pages/loans';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { Loaded } from '@core/query/loaded';
import { StorageKeys } from '@core/session/storage.provider';
import { CreditHeaderRequestComponent } from '@flows/loans/credit-header-request.component';
import { LoanFlow } from '@flows/loans/loan-flow';
import { OWN_LOANS } from '@flows/loans/loan-visits';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { TavloSelectComponent } from '@ui/select/select.component';
import { LoanEvents } from '../loan-events';
import { ModalCreditRejectLimitComponent } from '../outcome/credit-reject-limit.modal';
import { RangeMoneySelectionComponent } from './range-money-selection.component';
import { repaymentOptions } from './repayment-options';

const EXCEEDS_LIMITS = 402;

/** How much, and in how many instalments. */
@Component({
  selector: 'app-credit-calculator',
  imports: [
    ContentComponent,
    CreditHeaderRequestComponent,
    FooterComponent,
    RangeMoneySelectionComponent,
    TavloHeaderComponent,
    TavloSelectComponent,
    WaitingComponent,
  ],
  templateUrl: './credit-calculate.page.html',
})
export class CreditCalculatePage implements Takes<typeof LOAN_CALCULATOR>, ViewWillEnter {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly flow = inject(LoanFlow);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertModalController);
  private readonly modals = inject(ModalProvider);
  private readonly events = inject(LoanEvents);

  readonly logo = input<string>();
  /** For who comes without a list of loans. */
  readonly loan_product_id = input<string>();

  protected readonly offer = new Loaded('CreditCalculatePage.getTerms', async () => {
    const loan_product_id =
      (await this.flow.read(StorageKeys.Loans))?.loan_product_id ??
      this.loan_product_id() ??
      (await this.readLoans()).loan_product_id;
    const terms = await this.credits.getTermsByProduct({ loan_product_id });
    // Without a plan nothing can be borrowed.
    if (!terms?.repayment_frecuency?.length) throw new NothingDone();
    return { ...terms, loan_product_id };
  });
  /** The least that is lent, until the customer says more. */
  protected readonly amount = linkedSignal<number, number>({
    source: () => this.offer.value()?.min_amount ?? 0,
    computation: (least, previous) => previous?.value || least,
  });
  protected readonly repaymentList = computed(() =>
    repaymentOptions(this.offer.value()?.repayment_frecuency ?? [], this.amount()).map((one) => ({
      value: one.periods,
      title: one.frequency_label,
    })),
  );
  /** Chosen anew for each amount; terms that arrive late leave it alone. */
  protected readonly repaymentSelected = linkedSignal<number, number | ''>({
    source: this.amount,
    computation: () => '',
  });
  protected readonly validData = computed(
    () =>
      this.repaymentList().some(({ value }) => value === this.repaymentSelected()) &&
      this.amount() > 0 &&
      this.amount() >= this.offer.value()!.min_amount,
  );

  ionViewWillEnter(): void {
    this.repaymentSelected.set('');
    void this.offer.load();
  }

  /** For who comes from a list that could not be loaded; the pages behind need it too. */
  private async readLoans(): Promise<LoansPage> {
    const loans = await this.credits.getLoans(OWN_LOANS);
    await this.flow.write(StorageKeys.Loans, loans);
    return loans;
  }

  protected async next(): Promise<void> {
    const { loan_product_id } = this.offer.value()!;
    const simulation = {
      loan_product_id,
      capital: this.amount(),
      total_steps: Number(this.repaymentSelected()),
    };
    try {
      await this.busy.run(async () => {
        this.events.track('Select Simular Loan', {
          Amount: String(simulation.capital),
          requested_quota: simulation.total_steps,
        });
        const data = await this.credits.calculateCredit(simulation);
        await this.flow.write(StorageKeys.LoanOffers, data);
        await this.moves.open(LOAN_SIMULATION, { data, loan_product_id });
      });
    } catch (failure) {
      captureException('CreditCalculatePage.next', failure);
      if (isFailure(failure) && failure.status === EXCEEDS_LIMITS)
        await this.modals.present({
          component: ModalCreditRejectLimitComponent,
          cssClass: 'tavlo-aler-modal',
        });
      else await this.alerts.fromError(failure);
    }
  }

  protected handleGoBack = () => this.moves.back(LOANS);
}
