import { Component, computed, inject, input } from '@angular/core';
import type { LoanRecord } from '@core/backend/loans/loans.types';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { type LOAN_COSTS, LOANS } from '@core/navigation/pages/loans';
import { isArrear } from '@flows/loans/loan-standing';
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FIGURES } from '../figures/figures';

/** What a loan in progress costs, piece by piece. */
@Component({
  selector: 'app-credit-loan-description',
  imports: [ContentComponent, FIGURES, HeaderTransparentComponent, TavloHeaderComponent],
  template: `
    <tavlo-header tavlo-header title="DESCRIPCIÓN PRÉSTAMO" (back)="handleGoBack()" />
    @if (credit(); as loan) {
      <app-content class="[--content-top:0.5rem]">
        <section class="card p-5">
          <app-credit-title-value title="A la fecha" [date]="date" />
          <app-quota-pair
            class="mt-4 border-t border-line pt-4"
            [quota]="loan.step_quota"
            [steps]="loan.total_steps"
          />
        </section>
        <app-loan-costs class="mt-3" title="Costos" [loan]="loan">
          @if (isArrear()) {
            <app-loan-row
              help="lateInterest"
              label="Intereses por mora"
              [rate]="loan.interest_arrear_rate"
              [amount]="loan.interest_on_arrear ?? 0"
            />
            <app-loan-row label="Cargos por cobranza" help="charges" [amount]="loan.charges" />
          }
        </app-loan-costs>
        <div class="mt-6 space-y-3">
          @if (isArrear()) {
            <app-alert-info info>
              El valor total a pagar puede variar en el transcurso del tiempo si se aplican intereses por
              mora.
            </app-alert-info>
          }
          <app-guarantee-terms />
        </div>
      </app-content>
    }
  `,
})
export class CreditLoanDescriptionPage implements Takes<typeof LOAN_COSTS> {
  private readonly moves = inject(Moves);
  readonly credit = input(undefined, { transform: json<LoanRecord> });

  protected readonly date = new Date();
  protected readonly isArrear = computed(() => isArrear(this.credit()!));
  protected handleGoBack = () => this.moves.back(LOANS);
}
