import { Component, inject } from '@angular/core';
import { NothingDone } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoanAcceptance } from '@core/backend/loans/loans.types';
import { Tracker } from '@core/device/tracker';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { LOAN_CONFIRMATION, LOANS } from '@core/navigation/pages/loans';
import { Loaded } from '@core/query/loaded';
import { StorageKeys } from '@core/session/storage.provider';
import { AcceptListComponent } from '@flows/loans/accept-list.component';
import { LoanFlow } from '@flows/loans/loan-flow';
import { MoneyOrders } from '@flows/orders/money-orders';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';
import { LoanApplication } from '../application/loan-application';
import { LoanEvents } from '../loan-events';
import { isAcceptable } from '../terms/loan-agreements';

/** Whoever accepts the contract has the money at once, and owes it. */
@Component({
  selector: 'app-credit-contract',
  imports: [
    AcceptListComponent,
    ContentComponent,
    FooterComponent,
    SafeHtmlDirective,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  templateUrl: './credit-contract.page.html',
})
export class CreditContractPage implements ViewWillEnter {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly orders = inject(MoneyOrders);
  private readonly alerts = inject(AlertModalController);
  private readonly flow = inject(LoanFlow);
  private readonly application = inject(LoanApplication);
  private readonly moves = inject(Moves);
  private readonly events = inject(LoanEvents);
  private readonly tracker = inject(Tracker);

  protected readonly form = [
    'He leído y acepto el contrato para la prestación del servicio.',
    'He leído y acepto las condiciones del pagaré y su carta de instrucciones, el cual podrá ser diligenciado a favor de Zudu en el evento del incumplimiento del contrato.',
  ];
  /** Not shown when anything is missing without which it cannot be accepted. */
  protected readonly contract = new Loaded('credit-contract.constructor', async () => {
    const agreement = (await this.flow.read(StorageKeys.LoanAgreement))?.agreement;
    const offer = await this.flow.read(StorageKeys.LoanSimulation);
    const purpose = await this.flow.read(StorageKeys.LoanPurpose);
    if (!isAcceptable(agreement) || !offer || !purpose) throw new NothingDone();
    const { agreement_id, content } = agreement;
    return {
      content,
      loan: { ...offer, agreement_id, subcategory_id: purpose.subCategory, name: purpose.name },
    };
  });

  constructor() {
    onPageBack(() => this.close());
  }

  ionViewWillEnter(): void {
    void this.contract.load();
  }

  protected async accept(loan: LoanAcceptance): Promise<void> {
    await this.orders.place(
      { what: 'loan', to: loan.loan_product_id, amount: loan.capital },
      {
        where: 'CreditContractPage.handleNextButton',
        send: () => this.credits.acceptAgreementLoan(loan),
        show: () => this.confirm(),
        refused: this.alerts.fromLender,
        advice: 'Mira en tus préstamos si ya lo recibiste antes de pedir otro.',
        look: () => this.moves.toRoot(LOANS),
      },
    );
  }

  protected close(): void {
    this.tracker.track({ engagement: 'Accept contract ZUDU', properties: { value_paid: false } });
    void this.flow.close();
  }

  /** The contract does not stay below: it would be accepted twice. */
  private async confirm(): Promise<void> {
    this.events.track('Accept contract ZUDU', { value_paid: true });
    this.application.end();
    // The money is there, whatever the phone still remembers.
    await this.forget().catch(() => undefined);
    await this.moves.toRoot(LOAN_CONFIRMATION);
  }

  private async forget(): Promise<void> {
    const loans = await this.flow.read(StorageKeys.Loans);
    if (loans) await this.flow.write(StorageKeys.Loans, { ...loans, is_first_time: false });
    await this.flow.remove(StorageKeys.LoanAgreement, StorageKeys.LoanSimulation, StorageKeys.LoanPurpose);
  }
}
