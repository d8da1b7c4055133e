import { Component, inject, input } from '@angular/core';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { monthOf } from '@core/format/dates';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import type { GrowingList } from '@core/query/paged-list';
import { environment } from '@environment';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { VoucherModalController } from '../receipt/voucher-modal/voucher-modal.controller';
import { VoucherProvider } from '../receipt/voucher.provider';
import { MovementComponent } from './movement.component';

/** Money that entered or left the account, month by month. */
@Component({
  selector: 'app-historial-lista',
  imports: [EmptyStateComponent, LongListComponent, MovementComponent, RowDirective],
  template: `
    @if (items().items()?.length === 0) {
      <app-empty-state
        picture="assets/images/historial/Ayuda.png"
        heading="Aún no hay transacciones"
        text="Aquí verás el dinero que entra y sale."
      />
    } @else {
      <app-long-list class="gap-3">
        <app-movement *row="let item of items(); heading: month" [item]="item" (receipt)="select($event)" />
      </app-long-list>
    }
  `,
})
export class HistorialListaComponent {
  private readonly receipts = inject(VoucherModalController);
  private readonly vouchers = inject(VoucherProvider);

  readonly items = input.required<GrowingList<TransactionRecord>>();

  protected month = ({ date }: TransactionRecord) => monthOf(date);

  protected select = oneAtATime((item: TransactionRecord): Promise<unknown> =>
    environment.newVoucher ? this.receipts.open({ item }) : this.vouchers.showVoucher(item),
  );
}
