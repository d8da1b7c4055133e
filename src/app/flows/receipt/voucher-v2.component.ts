import { Component, computed, inject, input } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';
import close from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import type { TransactionRecord } from '@core/backend/transaction.types';
import { formatDate } from '@core/format/dates';
import { moneyText } from '@core/format/money';
import { IconComponent } from '@ui/icon/icon.component';
import { receiptRows } from './receipt-rows';
import { statusIcon } from './transaction-status';

@Component({
  selector: 'app-voucher-v2',
  imports: [IconComponent],
  templateUrl: './voucher-v2.component.html',
})
export class VoucherV2Component {
  private readonly modals = inject(ModalController);

  readonly data = input.required<TransactionRecord>();

  protected readonly close = close;
  protected readonly icon = computed(() => statusIcon(this.data()));
  protected readonly rows = computed(() => receiptRows(this.data()));
  protected readonly date = computed(() => formatDate(this.data().date, 'MMM DD YYYY, hh:mm a'));
  /** Cents only where there are some. */
  protected readonly amount = computed(() => {
    const [pesos, cents] = moneyText(this.data().amount || 0).split(',');
    return { pesos: `$${pesos}`, cents: cents && `,${cents}` };
  });

  protected closeVoucher = () => this.modals.dismiss(undefined, 'closed');
}
