/*
 * Shows a loan's name, state, paid instalments, next payment and quota, with one button to pay and
 * one for the details. Everything shown comes from `item`; the component changes nothing and
 * reports taps through `pay` and `see`.
 */
import { Component, computed, input, output } from '@angular/core';
import type { LoanRecord } from '@core/backend/loans/loans.types';
import { formatDate } from '@core/format/dates';
import eye from '@phosphor-icons/core/regular/eye.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { FactComponent } from '@ui/page/fact.component';
import { LoanNameComponent } from './loan-name.component';
import { isArrear, paidSteps } from './loan-standing';

/** A loan in progress. The host answers both taps. */
@Component({
  selector: 'app-credit-item',
  imports: [FactComponent, IconComponent, LoanNameComponent, MoneyComponent],
  template: `
    <app-loan-name [loan]="item()" [colour]="firstColor()" />
    <dl class="mt-3 grid grid-cols-2 gap-3 border-t border-line pt-3">
      <div fact="Estado:">
        <span [class]="isArrear() ? 'text-danger' : 'text-success'">{{ item().loan_status_desc }}</span>
      </div>
      <div fact="Cuotas pagadas:">{{ paidSteps(item()) }}</div>
      <div fact="Próximo pago:">{{ formatDate(item().next_payment_date, 'D/M/YYYY') }}</div>
      <div fact="Valor de la cuota:"><span [appMoney]="item().step_quota"></span></div>
    </dl>
    <div class="mt-3 flex items-center justify-between gap-2 border-t border-line pt-3">
      <button
        class="btn w-30 min-w-0 shrink px-4 btn-soft"
        [attr.aria-label]="'Pagar ' + item().name"
        [style.color]="firstColor()"
        (click)="pay.emit()"
      >
        Pagar
      </button>
      <span class="flex flex-none items-center gap-1.5 text-brand" [style.color]="firstColor()">
        <app-icon class="size-5" [svg]="eye" />
        <button
          class="min-h-11 text-label underline underline-offset-4"
          [attr.aria-label]="'Ver detalle de ' + item().name"
          (click)="see.emit()"
        >
          Ver detalle
        </button>
      </span>
    </div>
  `,
  host: { class: 'block card p-4' },
})
export class CreditItemComponent {
  readonly item = input.required<LoanRecord>();
  /**
   * When it is missing, the style bindings set nothing and the colours of the classes apply, such
   * as `text-brand` on the link to the details.
   */
  readonly firstColor = input<string>();
  /**
   * Neither output carries the loan, so the host has to bind each card's handlers to the loan it
   * passed in.
   */
  readonly see = output();
  readonly pay = output();

  protected readonly eye = eye;
  /**
   * A template reaches members of its class but not imports, which is why the two functions are
   * held as fields.
   */
  protected readonly formatDate = formatDate;
  protected readonly paidSteps = paidSteps;
  /**
   * The name inside the arrow function is the imported check, not this field, so it doesn't call
   * itself. It decides between the red and the green state.
   */
  protected readonly isArrear = computed(() => isArrear(this.item()));
}
