/*
 * Draws a coloured badge with a dot, a text and a date for the status of a movement. `statusBadge`
 * picks the looks from the status, and both computed values follow it; a status without a badge
 * draws nothing.
 */
import { Component, computed, input } from '@angular/core';
import type { TransactionStatus } from '@core/backend/money/transaction.types';
import { formatDate } from '@core/format/dates';
import { environment } from '@environment';
import { statusBadge } from './transaction-status';

/** The state of one movement in the history. */
@Component({
  selector: 'app-transaction-status',
  template: `
    @if (badge(); as badge) {
      <p
        class="flex min-h-7 items-center gap-2 rounded-mark px-2.5 py-1 text-caption font-semibold"
        [class]="badge.plate"
      >
        <i class="size-2 flex-none rounded-full" [class]="badge.dot"></i>
        <span class="flex-1">{{ badge.text }}</span>
        <time class="money font-normal">{{ date() }}</time>
      </p>
    }
  `,
})
export class TransactionStatusComponent {
  readonly estado = input.required<TransactionStatus>();

  protected readonly badge = computed(() => statusBadge(this.estado()));
  /**
   * The badge carries a date just for states marked as dated, so for others `formatDate` receives
   * undefined.
   */
  protected readonly date = computed(() => formatDate(this.badge()?.date, environment.date.record));
}
