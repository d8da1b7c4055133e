import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { StatusPageComponent } from '@ui/page/status-page.component';

/** The partner will call the customer when the programme begins. */
@Component({
  selector: 'app-rirur-success-preregister',
  imports: [StatusPageComponent],
  template: `
    <app-status-page
      title="PRE REGISTRO"
      picture="assets/images/success-preregister.svg"
      heading="¡Pre registro exitoso!"
      (understood)="leave()"
    >
      Estás más cerca de ser parte de la comunidad RIRUR, te contactaremos cuando se haga el lanzamiento
      oficial de nuestros servicios.
    </app-status-page>
  `,
})
export class RirurSuccessPreregisterPage {
  private readonly moves = inject(Moves);
  protected leave = () => this.moves.returnTo(COMMUNITIES);
}
