/*
 * Turns one transaction record into the values its template can show: status, short date, reversal
 * details and three cost rows. They are computed from `item`, so a new record refreshes them
 * together. Towards the parent there is one way out, `receipt`, through which `openReversal` sends
 * an altered copy of the record.
 */
import { Component, computed, input, output } from '@angular/core';
import { type TransactionRecord, TransactionStatusId } from '@core/backend/money/transaction.types';
import { formatDate } from '@core/format/dates';
import returned from '@phosphor-icons/core/bold/arrow-u-up-left-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { TransactionStatusComponent } from '../receipt/transaction-status.component';

const REVERSAL_FAILED = 14;

/** The transfer that came back, as its own receipt tells it. */
const rejected = (item: TransactionRecord): TransactionRecord => ({
  ...item,
  title: 'Transferencia a otras entidades',
  status: { ...item.status, status: 'Transacción rechazada', statusId: 3 },
  color: item.status?.reversionColor ?? undefined,
  entityTitle: 'Cuenta destino',
});

/** One movement of the account with its costs and state; a tap asks for its receipt. */
@Component({
  selector: 'app-movement',
  imports: [IconComponent, MoneyComponent, TransactionStatusComponent],
  templateUrl: './movement.component.html',
  host: { class: 'block' },
})
export class MovementComponent {
  readonly item = input.required<TransactionRecord>();
  readonly receipt = output<TransactionRecord>();

  protected readonly returned = returned;
  protected readonly status = computed(() => this.item().status);
  protected readonly date = computed(() => formatDate(this.item().date, 'MMM DD, hh:mm a'));
  /**
   * Undefined unless the status is REVERSED, so its presence also tells whether there is a
   * reversal to show. The date is the movement's own, here with the year, and is spread last so
   * that it wins over a date in the status.
   */
  protected readonly reversal = computed(() => {
    const { date, status } = this.item();
    if (status?.statusId !== TransactionStatusId.REVERSED) return undefined;
    return { ...status, date: formatDate(date, 'MMM DD YYYY, hh:mm a') };
  });
  protected readonly isReversalFailed = computed(() => this.status()?.statusId === REVERSAL_FAILED);
  /**
   * The three rows are there in fixed order even when the record has no costs; their values are
   * then undefined, not zero.
   */
  protected readonly costs = computed(() => {
    const { commission, iva, gmf } = this.item().costs ?? {};
    return [
      { name: 'Tarifa', value: commission },
      { name: 'IVA', value: iva },
      { name: 'GMF (4x1000)', value: gmf },
    ];
  });

  /**
   * `rejected` spreads the record into a new object, so the one in the list keeps its own title
   * and status.
   */
  protected openReversal = (): void => this.receipt.emit(rejected(this.item()));
}
