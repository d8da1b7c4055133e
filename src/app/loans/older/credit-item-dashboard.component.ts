import { Component, computed, input } from '@angular/core';
import type { LoanRecord } from '@core/backend/loans/loans.types';
import { BLANK } from '@core/format/blank';
import { formatDate } from '@core/format/dates';
import { isArrear } from '@flows/loans/loan-standing';
import warning from '@phosphor-icons/core/fill/warning-fill.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { JoinedPipe } from '@ui/pipes/joined.pipe';

/** A loan with what has to be paid next, or should have been. The host answers a tap. */
@Component({
  selector: 'app-credit-item-dashboard',
  imports: [IconComponent, JoinedPipe, MoneyComponent],
  template: `
    <div class="flex items-center gap-3">
      <img [src]="item().category_image_url || blank" alt="" class="size-11 flex-none object-contain" />
      <span class="min-w-0 flex-1">
        <b class="block text-label" [style.color]="firstColor()">{{ item().name }}</b>
        <span class="block truncate text-caption text-ink-faint">
          {{ [item().category_desc, item().subcategory_desc] | joined }}
        </span>
      </span>
      @if (isArrear()) {
        <span
          class="inline-flex items-center gap-1 rounded-full bg-danger px-2.5 py-1 text-caption text-white"
        >
          <app-icon class="size-3.5" [svg]="warning" />{{ item().loan_status_desc }}
        </span>
      }
    </div>
    <dl class="mt-3 flex border-t pt-3" [class]="isArrear() ? 'border-danger' : 'border-line'">
      <div class="flex-1">
        <dt class="text-caption text-ink-faint">Fecha de pago:</dt>
        <dd class="text-label">{{ due().date }}</dd>
      </div>
      <div class="flex-1">
        <dt class="text-caption text-ink-faint">Valor a pagar:</dt>
        <dd class="text-label" [appMoney]="due().value"></dd>
      </div>
    </dl>
  `,
  host: { class: 'block card p-4' },
})
export class CreditItemDashboardComponent {
  readonly item = input.required<LoanRecord>();
  readonly firstColor = input<string>();

  protected readonly blank = BLANK;
  protected readonly warning = warning;
  protected readonly isArrear = computed(() => isArrear(this.item()));
  protected readonly due = computed(() => {
    const { arrear_date, arrear_value, next_payment_date, step_quota } = this.item();
    return this.isArrear()
      ? { date: arrear_date, value: arrear_value }
      : { date: formatDate(next_payment_date, 'D/M/YYYY'), value: step_quota };
  });
}
