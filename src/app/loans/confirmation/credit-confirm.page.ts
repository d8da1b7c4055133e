import { Component, inject } from '@angular/core';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { LOANS } from '@core/navigation/pages/loans';
import { LoanNoticeComponent } from '@flows/loans/loan-notice.component';

/** The money of a loan is on the balance. */
@Component({
  selector: 'app-credit-confirm',
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      title="CONFIRMACIÓN"
      picture="assets/images/credit/credit-confirm-new.svg"
      heading="¡Tu préstamo ha sido desembolsado exitosamente!"
      button="IR A MIS PRÉSTAMOS"
      (leave)="moves.goHome('back')"
      (next)="showLoans()"
    >
      Cumple con tus pagos oportunamente y disfruta de beneficios en tu siguiente préstamo con nosotros.
      <button second class="btn btn-quiet" (click)="showLoans()">Finalizar</button>
    </app-loan-notice>
  `,
})
export class CreditConfirmPage {
  protected readonly moves = inject(Moves);

  constructor() {
    onPageBack(() => this.showLoans());
  }

  /** Nothing of the application is left to go back to. */
  protected showLoans = () => this.moves.toRoot(LOANS);
}
