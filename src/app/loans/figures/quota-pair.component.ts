import { Component, input } from '@angular/core';
import type { Amount } from '@core/format/money';
import { MoneyComponent } from '@ui/money/money.component';

/** How much each month, and how often. */
@Component({
  selector: 'app-quota-pair',
  imports: [MoneyComponent],
  template: `
    <p>
      <span class="block text-note text-ink-soft">Valor cuota:</span>
      <b class="text-h2" [appMoney]="quota()"></b>
    </p>
    <p>
      <span class="block text-note text-ink-soft">Cuotas:</span>
      <b class="text-h2 money">{{ steps() }}</b>
    </p>
  `,
  host: { class: 'halves text-center' },
})
export class QuotaPairComponent {
  readonly quota = input.required<Amount>();
  readonly steps = input.required<number>();
}
