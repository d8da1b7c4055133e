import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { LoanNoticeComponent } from '@flows/loans/loan-notice.component';

/** An adviser calls who has shown interest in a loan. */
@Component({
  selector: 'app-credit-red-flight',
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      picture="assets/images/credit/contact.svg"
      heading="Sabemos que estas interesado en un préstamo con nosotros"
      button="Entendido"
      (leave)="moves.goHome('back')"
      (next)="moves.goHome('back')"
    >
      Es por eso que un asesor se comunicará contigo en el transcurso de las siguientes
      <b>48 horas hábiles</b> con el fin de continuar con el proceso y ayudarte a cumplir lo que quieres,
      sueñas y necesitas.
    </app-loan-notice>
  `,
})
export class CreditRedFlightPage {
  protected readonly moves = inject(Moves);
}
