import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { arriveFrom } from '@core/overlays/arrive-from';
import type { ModalProvider, OpenedModal } from '@core/overlays/modal.provider';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** Where to go on once a goal for a product stands. */
@Component({
  selector: 'app-stay-marketplace',
  hostDirectives: [OwnModalDirective],
  template: `
    <section class="card p-6 text-center">
      <h2 class="text-h2">¿Qué deseas hacer?</h2>
      <button class="mt-5 btn btn-main" (click)="overlay.dismiss()">Seguir en el marketplace</button>
      <button class="mt-3 btn btn-soft" (click)="back()">Volver a la comunidad</button>
    </section>
  `,
})
export class StayMarketplaceComponent {
  private readonly moves = inject(Moves);
  protected readonly overlay = inject(OwnModalDirective);

  protected async back(): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.back();
  }
}

/** Over the marketplace page from which the goal was made: `await askToStay(this.modals)` */
export const askToStay = (modals: ModalProvider): Promise<OpenedModal> =>
  modals.present({
    component: StayMarketplaceComponent,
    cssClass: 'modal-stay-marketplace',
    isLocked: true,
    ...arriveFrom('bottom'),
  });
