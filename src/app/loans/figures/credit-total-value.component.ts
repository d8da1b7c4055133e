import { Component, input } from '@angular/core';
import type { Amount } from '@core/format/money';
import { MoneyComponent } from '@ui/money/money.component';

/** What the rows above it come to. */
@Component({
  selector: 'app-credit-total-value',
  imports: [MoneyComponent],
  template: `
    <span class="text-label">{{ title() }}</span>
    <b class="text-h2" [appMoney]="value() ?? 0"></b>
  `,
  host: { class: 'flex flex-wrap items-baseline justify-between gap-x-4', '[attr.title]': 'null' },
})
export class CreditTotalValueComponent {
  readonly title = input<string | null>(null);
  readonly value = input<Amount | null>(null);
}
