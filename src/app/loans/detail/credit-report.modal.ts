import { Component, inject, input } from '@angular/core';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { PictureCardComponent } from '@ui/page/picture-card.component';

/** The statement of a loan is on its way. */
@Component({
  selector: 'app-credit-report-modal',
  hostDirectives: [OwnModalDirective],
  imports: [PictureCardComponent],
  template: `
    <app-picture-card picture="assets/images/credit/send-report.svg" heading="Reporte enviado">
      <p class="mt-2 text-ink-soft">
        Hemos enviado tu reporte a <b class="text-ink">{{ email() || 'tu correo' }}</b>
      </p>
      <button class="mt-4 -mr-3 -mb-2 ml-auto btn btn-quiet" (click)="overlay.dismiss()">ENTENDIDO</button>
    </app-picture-card>
  `,
})
export class CreditReportModalComponent {
  protected readonly overlay = inject(OwnModalDirective);
  readonly email = input<string>();
}
