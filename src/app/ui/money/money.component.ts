import { Component, input } from '@angular/core';
import type { Amount } from '@core/format/money';
import { MoneyFormatDirective } from './money-format.directive';

/** An amount with its cents in smaller type, in the size of its place: `<b class="text-h2" [appMoney]="balance()"></b>` */
@Component({
  selector: '[appMoney]',
  imports: [MoneyFormatDirective],
  template: `<ng-container *appMoneyFormat="let money of appMoney(); cents: brief() ? 'rounded' : 'cut'"
    >{{ spaced() ? money.integer.replace('$', '$ ') : money.integer
    }}<small class="leading-none">{{ cents(money.float) }}</small></ng-container
  >`,
  host: { class: 'money' },
})
export class MoneyComponent {
  readonly appMoney = input.required<Amount>();
  /** Cents only where there are some, to the nearest. */
  readonly brief = input(false);
  /** "$ 620.000" */
  readonly spaced = input(false);

  protected cents = (float: string): string =>
    float && !(this.brief() && float === '00') ? `,${float}` : '';
}
