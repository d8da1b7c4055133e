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
        class="flex justify-between gap-4 rounded-mark border px-3 py-1.5 text-caption text-ink-soft"
        [class]="badge.frame"
      >
        <span>{{ badge.text }}</span>
        <span class="money">{{ date() }}</span>
      </p>
    }
  `,
})
export class TransactionStatusComponent {
  readonly estado = input.required<TransactionStatus>();

  protected readonly badge = computed(() => statusBadge(this.estado()));
  protected readonly date = computed(() => formatDate(this.badge()?.date, environment.date.record));
}
