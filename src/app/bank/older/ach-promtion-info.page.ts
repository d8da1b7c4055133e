import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { CARD } from '@core/navigation/pages/card';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';

/** The terms of a promotion that is over. */
@Component({
  selector: 'app-ach-promtion-info',
  imports: [ContentComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="PROMOCIÓN" (back)="moves.back(CARD)" />
    <app-content>
      <img src="assets/images/ach/primera-vez.svg" alt="" class="mx-auto h-56 object-contain short:h-32" />
      <p class="mt-6">
        Del 25 de octubre al 30 de diciembre de 2021, tu primera transferencia a otra entidad de cada mes
        calendario no tiene costo.
      </p>
      <p class="mt-3">
        Además recibes un incentivo al ahorro del 2 % efectivo anual sobre tus saldos diarios.
      </p>
    </app-content>
  `,
})
export class AchPromtionInfoPage {
  protected readonly moves = inject(Moves);
  protected readonly CARD = CARD;
}
