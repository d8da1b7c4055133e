import { booleanAttribute, Component, computed, input, model } from '@angular/core';
import type { LoanTerms } from '@core/backend/loans/loans.types';
import { CreditTitleSubtitleComponent } from './credit-title-subtitle.component';
import { CreditTotalValueComponent } from './credit-total-value.component';
import { LoanRowComponent } from './loan-row.component';

type LoanCosts = Omit<LoanTerms, 'total_quota' | 'total_steps'>;

/**
 * What a loan costs, piece by piece: `<app-loan-costs isOffer title="Plan del préstamo" [loan]="terms" />`.
 * Its content is what being late adds.
 */
@Component({
  selector: 'app-loan-costs',
  imports: [CreditTitleSubtitleComponent, CreditTotalValueComponent, LoanRowComponent],
  template: `
    <app-credit-title-subtitle [title]="title()" subtitle="(Los valores incluyen IVA)" />
    @if (isOffer()) {
      <app-loan-row class="mt-2" label="Valor a desembolsar" help="payout" [amount]="loan().capital" />
    } @else {
      <app-loan-row class="mt-2" label="Capital" help="capital" [amount]="loan().capital_total" />
    }
    <app-loan-row
      help="interest"
      label="Intereses"
      [rate]="loan().interest_rate"
      [amount]="loan().interest"
    />
    <ng-content />
    <app-loan-row
      isCost
      [label]="'Uso de Plataforma' + optional()"
      [help]="isOffer() ? 'platform' : 'platformOnce'"
      [amount]="loan().costs"
      [(checked)]="platform"
    />
    <app-loan-row
      isCost
      help="warranty"
      [label]="'Garantía' + optional()"
      [amount]="loan().fga_cost"
      [(checked)]="warranty"
    />
    <app-credit-total-value
      class="mt-2 border-t border-line pt-3"
      title="TOTAL A PAGAR:"
      [value]="loan().total"
    />
  `,
  host: { class: 'block card px-5 py-4', '[attr.title]': 'null' },
})
export class LoanCostsComponent {
  readonly title = input.required<string>();
  readonly loan = input.required<LoanCosts>();
  /** Not taken yet. */
  readonly isOffer = input(false, { transform: booleanAttribute });
  /** Whether the customer wants what they may do without; absent where they are not asked. */
  readonly platform = model<boolean>();
  readonly warranty = model<boolean>();

  protected readonly optional = computed(() => (this.isOffer() ? ' (opcional)' : ''));
}
