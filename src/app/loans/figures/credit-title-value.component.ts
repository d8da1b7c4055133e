import { Component, input } from '@angular/core';
import { formatDate } from '@core/format/dates';
import type { Amount } from '@core/format/money';
import { MoneyComponent } from '@ui/money/money.component';

/** The one large figure of a page, or the day that its figures are of. */
@Component({
  selector: 'app-credit-title-value',
  imports: [MoneyComponent],
  template: `
    <h2 class="text-body font-normal text-ink-soft">{{ title() }}</h2>
    @if (+(value() ?? 0)) {
      <p class="text-figure" [appMoney]="value()"></p>
    }
    @if (date()) {
      <p class="text-title money">{{ formatDate(date(), 'D/MM/YYYY') }}</p>
    }
  `,
  host: { class: 'block text-center', '[attr.title]': 'null' },
})
export class CreditTitleValueComponent {
  readonly title = input<string | null>(null);
  readonly value = input<Amount | null>(null);
  readonly date = input<Date | string | null>(null);

  protected readonly formatDate = formatDate;
}
