import { Component, inject, input } from '@angular/core';
import { LoanCardComponent } from '@flows/loans/loan-card.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** The statement of a loan is on its way. */
@Component({
  selector: 'app-credit-report-modal',
  hostDirectives: [OwnModalDirective],
  imports: [LoanCardComponent],
  template: `
    <app-loan-card picture="assets/images/credit/send-report.svg" heading="Reporte enviado">
      <p class="mt-2 text-ink-soft">
        Hemos enviado tu reporte a <b class="wrap-anywhere text-ink">{{ email() || 'tu correo' }}</b>
      </p>
      <button class="mt-4 -mr-3 -mb-2 ml-auto btn btn-quiet" (click)="overlay.dismiss()">ENTENDIDO</button>
    </app-loan-card>
  `,
})
export class CreditReportModalComponent {
  protected readonly overlay = inject(OwnModalDirective);
  readonly email = input<string>();
}
