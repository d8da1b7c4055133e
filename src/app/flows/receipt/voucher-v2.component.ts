import { Component, computed, inject, input } from '@angular/core';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { formatDate } from '@core/format/dates';
import { ModalController } from '@ionic/angular/modal-controller';
import close from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { NoteComponent } from '@ui/page/note.component';
import { receiptRows } from './receipt-rows';
import { statusIcon } from './transaction-status';

@Component({
  selector: 'app-voucher-v2',
  imports: [IconComponent, MoneyComponent, NoteComponent],
  templateUrl: './voucher-v2.component.html',
})
export class VoucherV2Component {
  private readonly modals = inject(ModalController);

  readonly data = input.required<TransactionRecord>();

  protected readonly close = close;
  protected readonly icon = computed(() => statusIcon(this.data()));
  protected readonly rows = computed(() => receiptRows(this.data()));
  protected readonly date = computed(() => formatDate(this.data().date, 'MMM DD YYYY, hh:mm a'));

  protected closeVoucher = () => this.modals.dismiss(undefined, 'closed');
}
