import { Component, input, output } from '@angular/core';
import type { LoanRecord } from '@core/backend/loans/loans.types';
import { formatDate } from '@core/format/dates';
import { LoanNameComponent } from '@flows/loans/loan-name.component';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import eye from '@phosphor-icons/core/regular/eye.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { FactComponent } from '@ui/page/fact.component';

/** A loan that is paid off. */
@Component({
  selector: 'app-credit-historic-item',
  imports: [FactComponent, IconComponent, LoanNameComponent, MoneyComponent],
  template: `
    <app-loan-name [loan]="item()">
      <span
        class="inline-flex items-center gap-1 rounded-full bg-success-soft px-2.5 py-1 text-caption font-semibold text-success"
      >
        <app-icon class="size-3.5" [svg]="check" />Pagado
      </span>
    </app-loan-name>
    <dl class="mt-3 grid grid-cols-2 gap-3 border-t border-line pt-3">
      <div fact="Fecha de cierre:">{{ formatDate(item().last_payment_date, 'DD/MM/YYYY') }}</div>
      <div fact="Total pagado:"><span [appMoney]="item().total_quota"></span></div>
    </dl>
    <div class="mt-3 flex items-center justify-center gap-1.5 border-t border-line pt-1 text-brand">
      <app-icon class="size-5" [svg]="eye" />
      <button
        class="min-h-11 text-label underline underline-offset-4"
        [attr.aria-label]="'Ver detalle de ' + item().name"
        (click)="see.emit()"
      >
        Ver detalle
      </button>
    </div>
  `,
  host: { class: 'block card px-4 pt-4 pb-1' },
})
export class CreditHistoricItemComponent {
  readonly item = input.required<LoanRecord>();
  readonly see = output();

  protected readonly check = check;
  protected readonly eye = eye;
  protected readonly formatDate = formatDate;
}
