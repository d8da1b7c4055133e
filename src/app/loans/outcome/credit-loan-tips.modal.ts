import { Component, inject } from '@angular/core';
import { LoanNoticeComponent } from '@flows/loans/loan-notice.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** How a rejected customer may get a loan later. */
@Component({
  selector: 'app-credit-loan-tips',
  hostDirectives: [OwnModalDirective],
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      picture="assets/images/credit/credit-locked.svg"
      heading="Sigue estos consejos para obtener un préstamo con Zudu"
      [points]="tipsObj"
      (leave)="overlay.dismiss()"
      (next)="overlay.dismiss()"
    />
  `,
})
export class CreditLoanTipsComponent {
  protected readonly overlay = inject(OwnModalDirective);

  protected readonly tipsObj = [
    'Mejorar tus hábitos de ahorro para aumentar la salud de tus finanzas antes de solicitar un préstamo.',
    'Esperar más tiempo para solicitar tu préstamo, permitiéndonos conocerte más.',
    'Saldar las cuotas en mora que tienes en otros préstamos.',
  ];
}
