import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { LIMITS } from '@core/navigation/pages/account';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { PictureCardComponent } from '@ui/page/picture-card.component';

/** The loan would not fit into the account. */
@Component({
  selector: 'app-modal-credit-reject-limit',
  hostDirectives: [OwnModalDirective],
  imports: [PictureCardComponent],
  template: `
    <app-picture-card
      picture="assets/images/credit/alert.svg"
      heading="El préstamo que estás simulando sobrepasa los límites de tu cuenta."
    >
      <p class="mt-2 text-note text-ink-soft">
        Realiza los movimientos necesarios para que el préstamo pueda ser desembolsado.
      </p>
      <button class="mt-5 btn btn-main" (click)="handleLimitsAndTops()">Conocer límites y topes</button>
      <button class="mx-auto mt-2 btn btn-quiet" (click)="goHome()">Salir</button>
    </app-picture-card>
  `,
})
export class ModalCreditRejectLimitComponent {
  private readonly overlay = inject(OwnModalDirective);
  private readonly moves = inject(Moves);

  protected async handleLimitsAndTops(): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.open(LIMITS);
  }

  protected async goHome(): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.goHome('back');
  }
}
