import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { LoanNoticeComponent } from '@flows/loans/loan-notice.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** The lender could not tell who the customer is; tomorrow they may try again. */
@Component({
  selector: 'app-credit-modal',
  hostDirectives: [OwnModalDirective],
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      picture="assets/images/credit/validate-id.svg"
      heading="Lo sentimos, tu validación de identidad no fue exitosa."
      (leave)="closeModal()"
      (next)="closeModal()"
    >
      <p>Dentro de <b>24 horas</b> podrás realizar nuevamente tu solicitud.</p>
      <p>Asegúrate de contar con las <b>condiciones de luz adecuadas</b> para volver a intentarlo.</p>
    </app-loan-notice>
  `,
})
export class CreditModalComponent {
  private readonly overlay = inject(OwnModalDirective);
  private readonly moves = inject(Moves);

  protected async closeModal(): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.goHome('back');
  }
}
