import { Component, inject } from '@angular/core';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { StatusPageComponent } from '@ui/page/status-page.component';

/** The application for an ordinary account is being looked at. */
@Component({
  selector: 'app-change-account-process',
  imports: [MenuBottomComponent, StatusPageComponent],
  template: `
    <app-status-page
      class="[--ion-safe-area-bottom:0px]"
      title="CAMBIO DE CUENTA"
      picture="assets/images/quib-process.png"
      heading="¡Ya falta poco!"
      [withBackButton]="true"
      (understood)="leave()"
    >
      Estamos procesando tu solicitud, pronto te estaremos comunicando el resultado.
    </app-status-page>
    <app-menu-bottom />
  `,
})
export class ChangeAccountProcessPage {
  private readonly moves = inject(Moves);

  constructor() {
    onPageBack(() => this.leave());
  }

  protected leave = () => this.moves.goHome('back');
}
