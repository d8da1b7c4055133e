import { TitleCasePipe } from '@angular/common';
import type { UserInfo } from '@core/backend/account/account.types';
import { costTotal } from '@core/backend/money/cost-quote';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { type Amount, sum, toNumber, wholePesos } from '@core/format/money';
import { destinationOf, originOf, type ReceiptParty } from './parties';

export interface ReceiptLine {
  label: string;
  text?: string;
  /** After the text, in digits of equal width. */
  figures?: string;
  /** The shared picture does not tell which pocket paid. */
  isOnScreenOnly?: boolean;
  /** Classes of the value. */
  look?: string;
}

interface ReceiptSection {
  heading?: string;
  lines: ReceiptLine[];
}

const named = (name: ReceiptParty['name']): ReceiptLine => ({
  label: 'Nombre',
  text: new TitleCasePipe().transform(name) ?? '',
});

const account = ({ bank, account_number: number }: ReceiptParty, label = 'Cuenta'): ReceiptLine => ({
  label,
  text: bank && number ? `${bank} · ` : (bank ?? ''),
  figures: number ?? '',
});

const known = (lines: ReceiptLine[]) => lines.filter(({ text, figures }) => text || figures);

function destinationLines(party: ReceiptParty): ReceiptLine[] {
  return known([
    { label: 'Comercio', text: party.merchant ?? '' },
    { label: 'Canal', text: party.channel ?? '' },
    named(party.name),
    account(party),
    { label: 'Llave', text: party.key?.toUpperCase() },
  ]);
}

function originLines(party: ReceiptParty): ReceiptLine[] {
  return known([
    { label: 'Comercio', text: party.merchant ?? '' },
    named(party.name),
    account(party, party.account_number ? 'Cuenta' : 'Banco'),
    { label: 'Cofre', text: party.pocket ?? '', isOnScreenOnly: true },
    { label: 'Tarjeta', figures: party.card ?? '' },
  ]);
}

function costLines(record: TransactionRecord): ReceiptLine[] {
  const total = costTotal(record);
  if (total <= 0) return [{ label: 'Costos', text: '¡Sin costo!', look: 'text-success' }];
  const { commission, iva, gmf } = record.costs ?? {};
  const charged: [string, Amount][] = [
    ['Comisión', commission],
    ['IVA', iva],
    ['4×1000 (GMF)', gmf],
  ];
  return [
    { label: 'Monto', figures: wholePesos(record.amount) },
    ...charged
      .filter(([, cost]) => toNumber(cost) > 0)
      .map(([label, cost]) => ({ label, figures: wholePesos(cost) })),
    { label: 'Monto total', figures: wholePesos(sum(record.amount, total)) },
  ];
}

export const receiptSections = (
  record: TransactionRecord,
  me?: Pick<UserInfo, 'full_name' | 'account_number'>,
): ReceiptSection[] => [
  { heading: 'Destino', lines: destinationLines(destinationOf(record, me)) },
  { heading: 'Origen', lines: originLines(originOf(record, me)) },
  { lines: costLines(record) },
];

/** "•••• 00123XYZ": the end of the first number that the record has. */
export function receiptNumber(record: TransactionRecord): string {
  const { dataContactDestination, dataContactOrigin, id, numberOperation } = record;
  const number = numberOperation || id || dataContactDestination?.requestId || dataContactOrigin?.requestId;
  return number ? `•••• ${String(number).replaceAll('-', '').toUpperCase().slice(-8)}` : '—';
}
