import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { LOAN_FORM } from '@core/navigation/pages/loans';
import { LoanFlow } from '@flows/loans/loan-flow';
import { LoanNoticeComponent } from '@flows/loans/loan-notice.component';

/** Before the application form. */
@Component({
  selector: 'app-credit-new-info',
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      title="INFORMACIÓN"
      picture="assets/images/credit/image-credit-review.svg"
      button="Continuar"
      (leave)="flow.close()"
      (next)="moves.open(form)"
    >
      Haremos un estudio rápido de tu perfil. El valor y tiempo del préstamo simulado pueden variar.
    </app-loan-notice>
  `,
})
export class CreditNewInfoPage {
  protected readonly moves = inject(Moves);
  protected readonly flow = inject(LoanFlow);
  protected readonly form = LOAN_FORM;
}
