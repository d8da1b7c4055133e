import { Component, input, output } from '@angular/core';
import type { LoanPaymentItem } from '@core/backend/loans/loans.types';
import { formatDate } from '@core/format/dates';
import caret from '@phosphor-icons/core/bold/caret-down-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { LoanRowComponent } from '../figures/loan-row.component';

/** One payment, which unfolds into what it paid for. */
@Component({
  selector: 'app-loan-payment',
  imports: [IconComponent, LoanRowComponent, MoneyComponent],
  template: `
    <p class="text-caption text-ink-faint">
      Fecha de pago <span class="money">{{ formatDate(payment().payment_date, 'DD/MM/YYYY') }}</span>
    </p>
    <div class="mt-1 flex items-end justify-between gap-4">
      <span class="min-w-0">
        <span class="block text-note text-ink-soft">{{ payment().description }}</span>
        <b class="block text-label">{{ name() }}</b>
      </span>
      <span class="flex-none text-end">
        <span class="block text-caption text-ink-faint">Valor pagado</span>
        <b class="text-title" [appMoney]="payment().amount"></b>
      </span>
    </div>
    <div
      class="grid transition-[grid-template-rows] duration-sheet"
      [class]="isOpen() ? 'grid-rows-[1fr]' : 'grid-rows-[0fr]'"
      [inert]="!isOpen()"
    >
      <div class="overflow-hidden">
        <div class="mt-3 border-t border-line pt-2">
          <app-loan-row label="Capital:" [amount]="payment().capital" />
          <app-loan-row label="Intereses corrientes:" [amount]="payment().interest" />
          <app-loan-row label="Intereses por mora:" [amount]="payment().interest_on_arrear" />
          <app-loan-row label="Saldo del préstamo:" [amount]="payment().balance" />
        </div>
      </div>
    </div>
    <button
      class="mt-2 -mb-2 flex min-h-11 items-center gap-1.5 text-label text-brand"
      [attr.aria-expanded]="isOpen()"
      (click)="openItem.emit()"
    >
      Detalle de pago
      <app-icon
        class="size-4 transition-transform duration-sheet"
        [class.rotate-180]="isOpen()"
        [svg]="caret"
      />
    </button>
  `,
  host: { class: 'block card p-4' },
})
export class LoanPaymentComponent {
  readonly payment = input.required<LoanPaymentItem>();
  /** Of the loan. */
  readonly name = input.required<string>();
  readonly isOpen = input.required<boolean>();
  readonly openItem = output();

  protected readonly caret = caret;
  protected readonly formatDate = formatDate;
}
