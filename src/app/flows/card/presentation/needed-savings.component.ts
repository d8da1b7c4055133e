import { Component, input } from '@angular/core';
import { MoneyComponent } from '@ui/money/money.component';

/** The end of a sentence: what has to be saved before a card can be asked for. */
@Component({
  selector: 'app-needed-savings',
  imports: [MoneyComponent],
  template: `
    <b>
      @if (amount() !== undefined) {
        <span [appMoney]="amount()" [brief]="true"></span>
      } @else {
        $--
      }
      pesos
    </b>
    para poder solicitar tu tarjeta.
  `,
})
export class NeededSavingsComponent {
  readonly amount = input<number>();
}
