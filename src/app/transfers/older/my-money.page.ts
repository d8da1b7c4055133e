import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { TavloHeaderComponent } from '@ui/header/header.component';

/** Stands above the pages of its address, and holds nothing. */
@Component({
  selector: 'app-my-money',
  imports: [TavloHeaderComponent],
  template: `<tavlo-header title="my-money" (back)="moves.back()" />`,
})
export class MyMoneyPage {
  protected readonly moves = inject(Moves);
}
