import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { environment } from '@environment';
import { LoanNoticeComponent } from '@flows/loans/loan-notice.component';

/** The lender could not tell who the customer is. */
@Component({
  selector: 'app-credit-reject-biometry',
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      title="SOLICITAR PRÉSTAMO"
      picture="assets/images/credit/credit-biometry-reject.svg"
      heading="Lo sentimos, no fue posible comprobar tu identidad"
      button="Entendido"
      (leave)="moves.back()"
      (next)="moves.back()"
    >
      ¿Sí eres tú?<br />Escríbenos a
      <a class="hit font-semibold text-brand underline" [href]="'mailto:' + email">{{ email }}</a>
    </app-loan-notice>
  `,
})
export class CreditRejectBiometryPage {
  protected readonly moves = inject(Moves);
  protected readonly email = environment.supportEmail;
}
