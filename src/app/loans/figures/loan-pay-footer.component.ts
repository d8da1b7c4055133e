import { Component, inject, input } from '@angular/core';
import type { LoanPalette } from '@core/navigation/pages/loans';
import { type LookedAt, LoanVisits } from '@flows/loans/loan-visits';
import pay from '@phosphor-icons/core/bold/hand-coins-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { FooterComponent } from '@ui/page/footer.component';

/** The way from a loan to its payment: `<app-loan-pay-footer [current]="current" [colours]="colours()" />` */
@Component({
  selector: 'app-loan-pay-footer',
  imports: [FooterComponent, IconComponent],
  template: `
    <app-footer>
      <button
        class="btn btn-vault"
        [style.--first]="colours()?.btnBg"
        [style.--second]="colours()?.btnTxt"
        (click)="visits.pay(current().loan, current().partner)"
      >
        <app-icon class="size-5" [svg]="icon" />Realizar pago
      </button>
    </app-footer>
  `,
})
export class LoanPayFooterComponent {
  protected readonly visits = inject(LoanVisits);

  readonly current = input.required<LookedAt>();
  /** Of a partner; an own loan has those of the application. */
  readonly colours = input<LoanPalette>();

  protected readonly icon = pay;
}
