import { Component, computed, inject, input, output } from '@angular/core';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { VoucherProvider } from '@flows/receipt/voucher.provider';
import { CircleProgressBarComponent } from '@ui/circle-progress-bar/circle-progress-bar.component';
import { PointsBadgeComponent } from '@ui/points-badge/points-badge.component';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';
import type { FeedItem } from './feed-item';

/** An entry of the feed. Behind that of a movement lies its receipt. */
@Component({
  selector: 'app-feed-v2',
  imports: [CircleProgressBarComponent, PointsBadgeComponent, SafeHtmlDirective],
  templateUrl: './feed-v2.component.html',
  host: { class: 'relative block px-4 [&>.row]:border-line', '[class.bg-canvas]': 'buttons()' },
})
export class FeedV2Component {
  private readonly voucher = inject(VoucherProvider);

  readonly data = input.required<FeedItem>();
  readonly ok = output<Event>();
  readonly canceled = output<Event>();

  protected readonly points = computed(() => this.data().values?.points?.gained ?? 0);
  protected readonly buttons = computed(() => this.data().actions?.buttons);

  protected open = (receipt: TransactionRecord) => this.voucher.showVoucher(receipt);
}
