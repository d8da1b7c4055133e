import { Component, computed, input } from '@angular/core';
import type { LoanTerms } from '@core/backend/loans/loans.types';
import { FIGURES } from '../figures/figures';
import { readTerms } from '../simulation/loan-offer';

/** An offer in rows. */
@Component({
  selector: 'app-credit-loan-summary',
  imports: [FIGURES],
  template: `
    @if (titleMessage()) {
      <h2 class="mb-3 text-center text-title">{{ titleMessage() }}</h2>
    }
    @if (terms(); as terms) {
      <app-quota-pair class="mb-3" [quota]="terms.total_quota" [steps]="terms.total_steps" />
      <div class="border-t border-line pt-2">
        <app-loan-row label="Valor solicitado:" [amount]="terms.capital_total" />
        <app-loan-row label="Valor a desembolsar:" [amount]="terms.capital" />
        <app-loan-row label="Intereses:" [rate]="terms.interest_rate" [amount]="terms.interest" />
        <app-loan-row label="Costos asociados (IVA incluido):" isCost [amount]="terms.costs" />
        <app-credit-total-value
          class="mt-2 border-t border-line pt-3"
          title="TOTAL A PAGAR:"
          [value]="terms.total"
        />
      </div>
    }
  `,
  host: { class: 'block' },
})
export class CreditLoanSummaryComponent {
  /** Also as its JSON text. */
  readonly dataArrear = input<LoanTerms | string | null>(null);
  readonly titleMessage = input<string>();

  protected readonly terms = computed(() => readTerms(this.dataArrear()));
}
