import { Component, inject } from '@angular/core';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { LoanNoticeComponent } from './loan-notice.component';

/** For who may not apply for a loan yet. */
@Component({
  selector: 'app-modal-credit-reject-requeriment',
  hostDirectives: [OwnModalDirective],
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      picture="assets/images/credit/image-credit-rejected.svg"
      heading="Aún no cuentas con los requisitos para solicitar un préstamo con nosotros."
      button="Entendido"
      (leave)="overlay.dismiss()"
      (next)="overlay.dismiss()"
    >
      Sigue ahorrando con Tavlo para acceder a este y más beneficios.
    </app-loan-notice>
  `,
})
export class ModalCreditRejectRequerimentComponent {
  protected readonly overlay = inject(OwnModalDirective);
}
