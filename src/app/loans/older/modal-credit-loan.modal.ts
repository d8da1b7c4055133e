import { Component, computed, inject, input } from '@angular/core';
import type { LoanTerms } from '@core/backend/loans/loans.types';
import { Moves } from '@core/navigation/moves';
import { LOAN_TERMS } from '@core/navigation/pages/loans';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { StorageKeys } from '@core/session/storage.provider';
import { LoanFlow } from '@flows/loans/loan-flow';
import x from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { offerOf } from '../simulation/loan-offer';
import { CreditLoanSummaryComponent } from './credit-loan-summary.component';
import { PayoutCostComponent } from './payout-cost.component';

/** What the page of the simulation shows, over the calculator; its inputs are the answer of the calculation. */
@Component({
  selector: 'app-modal-credit-loan',
  hostDirectives: [OwnModalDirective],
  imports: [CreditLoanSummaryComponent, IconComponent, PayoutCostComponent],
  template: `
    <div class="rounded-sheet bg-surface p-6 shadow-raised">
      <button
        aria-label="Cerrar"
        class="float-end -mt-3 -mr-3 grid size-11 place-items-center"
        (click)="overlay.dismiss()"
      >
        <app-icon [svg]="x" />
      </button>
      <h2 class="mb-4 text-title">Valores a pagar</h2>
      @if (terms(); as terms) {
        <app-credit-loan-summary [dataArrear]="terms" />
        @if (terms.costs > 0) {
          <app-payout-cost class="mt-4" [cost]="terms.costs" />
        }
      }
      <button class="mt-5 btn btn-main" [disabled]="!terms()" (click)="handleNext()">
        Solicitar préstamo
      </button>
      <button class="mx-auto mt-2 btn btn-quiet" (click)="overlay.dismiss()">Volver a simular</button>
    </div>
  `,
})
export class ModalCreditLoanComponent {
  private readonly flow = inject(LoanFlow);
  private readonly moves = inject(Moves);
  protected readonly overlay = inject(OwnModalDirective);

  readonly expected_loan_terms = input<LoanTerms | string>();
  readonly suggested_loan_terms = input<LoanTerms | string>();
  readonly loan_product_id = input<string | number>();

  protected readonly x = x;
  protected readonly terms = computed(() =>
    offerOf({
      expected_loan_terms: this.expected_loan_terms(),
      suggested_loan_terms: this.suggested_loan_terms(),
    }),
  );

  protected readonly handleNext = oneAtATime(async () => {
    const product = (await this.flow.read(StorageKeys.Loans))?.loan_product_id ?? this.loan_product_id();
    await this.flow.choose(this.terms()!, product!);
    await this.overlay.dismiss();
    await this.moves.open(LOAN_TERMS);
  });
}
