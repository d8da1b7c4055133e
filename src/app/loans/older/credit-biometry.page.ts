import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { LoanNoticeComponent } from '@flows/loans/loan-notice.component';

/** What the customer needs at hand for a check of their identity, which the lender makes elsewhere. */
@Component({
  selector: 'app-credit-biometry',
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      title="SOLICITAR PRÉSTAMO"
      picture="assets/images/credit/credit-biometry-reject.svg"
      heading="¡Ya casi terminamos!"
      button="Comenzar"
      [points]="points"
      (leave)="moves.back()"
      (next)="moves.back()"
    >
      <p>Antes de desembolsar el dinero debemos comprobar tu identidad.</p>
    </app-loan-notice>
  `,
})
export class CreditBiometryPage {
  protected readonly moves = inject(Moves);

  protected readonly points = [
    'Ten a la mano tu cédula de ciudadanía.',
    'Habilita el permiso para acceder a la cámara de tu teléfono.',
  ];
}
