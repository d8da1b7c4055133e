import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { Operation } from '@core/backend/money/operation';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { type LOAN_PAYMENT, LOANS } from '@core/navigation/pages/loans';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Loaded } from '@core/query/loaded';
import { LoanVisits } from '@flows/loans/loan-visits';
import { MONEY_PIN } from '@flows/pin/money-pin';
import { CostResumeController } from '@flows/steps/step.controllers';
import type { ViewWillEnter } from '@ionic/angular';
import { ChoiceCardsComponent } from '@ui/choice/choice-cards.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NoteComponent } from '@ui/page/note.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { LoanHeadingComponent } from '../figures/loan-heading.component';
import { LoanPaymentCostStrategy } from './loan-payment-cost.strategy';
import { type PaymentChoice, paymentChoices } from './payment-choices';

/** How much of a loan the customer pays now. */
@Component({
  selector: 'app-credit-pay',
  imports: [
    ChoiceCardsComponent,
    ContentComponent,
    FooterComponent,
    LoanHeadingComponent,
    NoteComponent,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  templateUrl: './credit-pay.page.html',
})
export class CreditPayPage implements Takes<typeof LOAN_PAYMENT>, ViewWillEnter {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly visits = inject(LoanVisits);
  private readonly moves = inject(Moves);
  private readonly costs = inject(CostResumeController);

  readonly firstColor = input<string>();
  readonly secondColor = input<string>();

  protected readonly payment = new Loaded('CreditPayPage.constructor', async () => {
    const current = await this.visits.renewed();
    if (!current) return undefined;
    const { loan } = current;
    const info = await this.credits.getPayment({ loan_id: loan.loan_id });
    return { ...current, choices: paymentChoices(loan, info) };
  });
  /** Of a partner; an own loan has those of the application. */
  protected readonly colours = computed(() => {
    const partner = this.payment.value()?.partner;
    return (
      partner && {
        first: this.firstColor() || partner.first_color,
        second: this.secondColor() || partner.second_color,
      }
    );
  });
  /** Chosen anew each time. */
  protected readonly choice = linkedSignal<unknown, PaymentChoice['value'] | ''>({
    source: this.payment.value,
    computation: () => '',
  });
  private readonly chosen = computed(() =>
    this.payment.value()?.choices.find(({ value }) => value === this.choice()),
  );
  protected readonly isValid = computed(() => !!this.chosen()?.amount);

  ionViewWillEnter(): void {
    // It may be that of another loan, of an earlier visit.
    this.payment.value.set(undefined);
    void this.payment.load();
  }

  protected readonly pay = oneAtATime(async () => {
    const { amount } = this.chosen()!;
    const { loan, partner } = this.payment.value()!;
    const accepted = await this.costs.openModal<CostQuote>({
      pageTitle: 'PAGO DE PRÉSTAMO',
      operationId: Operation.LOANS_PAYMENTS,
      amount: Number(amount),
      operationName: 'pagar',
      originName: 'saldo disponible',
      strategy: LoanPaymentCostStrategy,
    });
    if (!accepted) return;
    const { costs } = accepted;
    await this.visits.keep(loan, partner);
    await this.moves.open(MONEY_PIN, { reference: 'credit', amount: String(amount), costs });
  });

  protected handleGoBack = () => this.moves.back(LOANS);
}
