import { Component, computed, inject, input } from '@angular/core';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { formatDate } from '@core/format/dates';
import { Moves } from '@core/navigation/moves';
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
  private readonly moves = inject(Moves);

  readonly data = input.required<TransactionRecord>();
  /** Its close button leads home; the phone's back button to the page below. */
  readonly home = input(false);

  protected readonly close = close;
  protected readonly icon = computed(() => statusIcon(this.data()));
  protected readonly rows = computed(() => receiptRows(this.data()));
  protected readonly date = computed(() => formatDate(this.data().date, 'MMM DD YYYY, hh:mm a'));

  protected closeVoucher(): void {
    void this.overlay.dismiss();
    // The home comes while the receipt leaves.
    if (this.home()) void this.moves.goHome();
  }
}
