/*
 * Turns a transaction record into the labelled rows of a receipt. `receiptRows` first lists
 * candidate lines in display order, with the costs supplied by `costLines`, and at the end drops
 * those without a value. A new row therefore needs no condition of its own.
 */
import type { Costs } from '@core/backend/money/cost-quote';
import { type TransactionRecord, TransactionStatusId } from '@core/backend/money/transaction.types';
import { type Amount, pesos, toNumber } from '@core/format/money';
import { maskedPhone, phoneText } from '@core/format/phone';

interface ReceiptRow {
  label: string;
  value: string;
}

type Line = [label: string, value: string | number | null | undefined];

const spaced = (amount: Amount): string => pesos(amount).replace('$', '$ ');

function costLines(costs?: Costs | null): Line[] {
  const { commission, iva, gmf } = costs ?? {};
  const [fee, tax, transactionTax] = [commission, iva, gmf].map(toNumber);
  // Zero and missing amounts count alike here.
  if (!fee && !tax && !transactionTax) return [['Costo', '$ 0']];
  return [
    ['Costo de la transacción', fee >= 0 ? spaced(commission) : undefined],
    ['IVA', tax ? spaced(iva) : undefined],
    ['GMF (4x1000)', transactionTax ? spaced(gmf) : undefined],
  ];
}

/** The rows of a receipt; what the record lacks has none. */
export function receiptRows(record: TransactionRecord): ReceiptRow[] {
  const { bankInfo, status } = record;
  const origin = record.dataContactOrigin?.phoneNumber;
  const destination = record.dataContactDestination?.phoneNumber;
  // Built ahead because its place depends on the status: first for reversed money, otherwise after
  // the origin. Title and description are joined by ' - ', and without a title there is no row.
  const bank: Line = [
    record.entityTitle ?? '',
    bankInfo?.title && [bankInfo.title, bankInfo.description].filter(Boolean).join(' - '),
  ];
  const lines: Line[] = [
    ['Número de la tarjeta', record.cardNumber],
    ['IP', record.userIp],
    // Money that came back has reached the account it once left.
    ...(status?.statusId === TransactionStatusId.REVERSED
      ? [bank, ['Cuenta destino', origin && phoneText(origin, '-')] satisfies Line]
      : [['Celular / Cuenta origen', origin && maskedPhone(origin)] satisfies Line, bank]),
    ['Cuenta destino', destination && phoneText(destination, '-')],
    ['Entidad destino', record.entityDestination],
    ['Número de operación', record.numberOperation],
    ...costLines(record.costs),
    ['ESTADO', status?.status],
    [record.direction ?? '', record.vaultName],
    ['ASUNTO', record.subject || status?.subject],
    ['MOTIVO DEL RECHAZO', status?.rejectReason],
  ];
  // The test is truthiness: the text '$ 0' stays, whereas null, an empty string or a numeric 0
  // removes the row.
  return lines.flatMap(([label, value]) => (value ? [{ label, value: String(value) }] : []));
}
