/*
 * Decides how the status and direction of a movement look: badge, plate, icon and amount colour.
 * `STATUSES` maps a status id to tones, and `PLATES` and `DOTS` map a tone to classes, so a new
 * status needs an entry in the first table alone. History rows and receipts read different tones
 * of the same entry. Icon and amount look at the status first and fall back on the direction.
 */
import {
  type TransactionRecord,
  type TransactionStatus,
  TransactionStatusId,
} from '@core/backend/money/transaction.types';
import incoming from '@phosphor-icons/core/fill/arrow-circle-down-fill.svg' with { loader: 'text' };
import outgoing from '@phosphor-icons/core/fill/arrow-circle-up-fill.svg' with { loader: 'text' };
import clock from '@phosphor-icons/core/fill/clock-fill.svg' with { loader: 'text' };
import reversed from '@phosphor-icons/core/fill/x-circle-fill.svg' with { loader: 'text' };

type Tone = 'success' | 'warning' | 'danger' | 'neutral';
export type Direction = 'credit' | 'debit';

interface StatusLook {
  /** The badge of a row in the history. */
  row: Tone;
  /** The badge of a receipt; neutral without. */
  receipt?: Tone;
  /** In place of the record's own text. */
  text?: string;
  /** The badge names the day of the rejection. */
  isDated?: true;
}

/** By `statusId`. */
const STATUSES = new Map<number | undefined, StatusLook>([
  [1, { row: 'neutral' }],
  [TransactionStatusId.APPROVED, { row: 'neutral', receipt: 'success' }],
  [3, { row: 'danger', isDated: true }],
  [
    TransactionStatusId.REVERSED,
    { row: 'danger', receipt: 'danger', text: 'Transacción rechazada', isDated: true },
  ],
  [TransactionStatusId.IN_PROCESS, { row: 'warning', receipt: 'warning' }],
  [14, { row: 'danger' }],
]);

/**
 * Background first, then icon colour: `ReceiptStatusStyles` takes the pair apart by position,
 * while badges join it into one string.
 */
const PLATES: Record<Tone, [background: string, icon: string]> = {
  success: ['bg-success-soft', 'text-success'],
  warning: ['bg-warning-soft', 'text-warning'],
  danger: ['bg-danger-soft', 'text-danger'],
  neutral: ['bg-sunken', 'text-ink-soft'],
};
const DOTS: Record<Tone, string> = {
  success: 'bg-success',
  warning: 'bg-warning animate-shimmer',
  danger: 'bg-danger',
  neutral: 'bg-ink-faint',
};

/** The badge of a row; nothing for a state that has none. */
export function statusBadge({ statusId, status, rejectedDate }: TransactionStatus) {
  // An id that is missing or not in the table gives undefined, and so no badge.
  const look = STATUSES.get(statusId);
  return (
    look && {
      plate: PLATES[look.row].join(' '),
      dot: DOTS[look.row],
      text: look.text ?? status ?? '',
      date: look.isDated ? rejectedDate : undefined,
    }
  );
}

/**
 * Anything but '+' counts as paid, a missing sign too.
 */
export const directionOf = ({ sign }: TransactionRecord): Direction => (sign === '+' ? 'credit' : 'debit');

/** The classes of a receipt's round plate and of its badge. */
export function ReceiptStatusStyles(statusId: number | undefined, direction: Direction) {
  const badge = STATUSES.get(statusId)?.receipt ?? 'neutral';
  // Pending and reversed states colour the plate themselves; otherwise the direction does. Status
  // 2 with a debit gives a red plate and a green badge, status 8 gives the warning colour to both.
  const unsettled = badge === 'warning' || badge === 'danger';
  const [statusBg, statusIconClass] =
    PLATES[unsettled ? badge : direction === 'credit' ? 'success' : 'danger'];
  return { statusBg, statusIconClass, statusBadge: PLATES[badge].join(' '), statusDot: DOTS[badge] };
}

/**
 * The status goes first, so a pending or reversed credit does not show the incoming arrow.
 */
export function statusIcon(record: TransactionRecord): string {
  if (record.status?.statusId === TransactionStatusId.IN_PROCESS) return clock;
  if (record.status?.statusId === TransactionStatusId.REVERSED) return reversed;
  return directionOf(record) === 'credit' ? incoming : outgoing;
}

/**
 * A pending amount keeps the colour of its direction; only a reversal overrides it.
 */
export function amountClass(record: TransactionRecord): string {
  if (record.status?.statusId === TransactionStatusId.REVERSED) return 'text-danger';
  return directionOf(record) === 'credit' ? 'text-success' : 'text-ink';
}
