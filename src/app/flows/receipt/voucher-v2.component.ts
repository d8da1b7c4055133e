import { Component, computed, inject, input } from '@angular/core';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { formatDate } from '@core/format/dates';
import close from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { NoteComponent } from '@ui/page/note.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { receiptRows } from './receipt-rows';
import { statusIcon } from './transaction-status';

@Component({
  selector: 'app-voucher-v2',
  hostDirectives: [OwnModalDirective],
  imports: [IconComponent, MoneyComponent, NoteComponent],
  templateUrl: './voucher-v2.component.html',
})
export class VoucherV2Component {
  private readonly overlay = inject(OwnModalDirective);

  readonly data = input.required<TransactionRecord>();

  protected readonly close = close;
  protected readonly icon = computed(() => statusIcon(this.data()));
  protected readonly rows = computed(() => receiptRows(this.data()));
  protected readonly date = computed(() => formatDate(this.data().date, 'MMM DD YYYY, hh:mm a'));

  protected closeVoucher = () => this.overlay.dismiss();
}
