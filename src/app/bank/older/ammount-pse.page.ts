import { Component, inject, signal } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { AmountPageComponent } from '../amount-page.component';
import { TOP_UP_SUBJECT } from './pages';

/** How much is topped up; five digits are the 10.000 pesos that it takes at least. */
@Component({
  selector: 'app-ammount-pse',
  imports: [AmountPageComponent],
  template: `
    <app-amount-page
      title="RECARGAR"
      image="assets/images/pse/LOGO_PSE.png"
      question="Ingresa el monto de la recarga"
      hint="Mínimo $10.000"
      [fewest]="5"
      [most]="9"
      [(amount)]="amount"
      (back)="moves.back()"
      (leave)="moves.goHome('back')"
      (next)="next()"
    />
  `,
})
export class AmmountPsePage {
  protected readonly moves = inject(Moves);
  protected readonly amount = signal('');
  protected next = () => this.moves.handOn(TOP_UP_SUBJECT, { amount: this.amount() });
}
