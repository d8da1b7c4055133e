import type { UserInfo } from '@core/backend/account/account.types';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { findOperationType } from '../operation-types';

type Text = string | null | undefined;

/** One side of a movement, as far as it is known. */
export interface ReceiptParty {
  merchant?: Text;
  channel?: Text;
  name?: Text;
  bank?: Text;
  account_number?: Text;
  /** Of an instant payment. */
  key?: Text;
  pocket?: Text;
  card?: Text;
}

type Customer = Pick<UserInfo, 'full_name' | 'account_number'>;

const BANK = 'Tavlo';

const kindOf = ({ operation_id }: TransactionRecord) => findOperationType(operation_id)?.counterparty;

/** What tells most of a counterpart that is neither a customer nor a bank. */
const lineOf = ({ description, descriptionVoucher, status }: TransactionRecord) =>
  description || descriptionVoucher || status?.reversionTitle;

export function destinationOf(record: TransactionRecord, me?: Customer): ReceiptParty {
  const { bankInfo, dataContactDestination: contact, description, place_name: place, sign } = record;
  if (sign !== '-') {
    const account_number = contact?.phoneNumber || me?.account_number;
    return { name: me?.full_name, bank: BANK, account_number };
  }
  switch (kindOf(record)) {
    case 'BREB':
      return { name: contact?.name, key: contact?.phoneNumber };
    case 'BANK':
      return { bank: bankInfo?.title, account_number: bankInfo?.description };
    case 'TAVLO':
      return { name: contact?.name || description, bank: BANK, account_number: contact?.phoneNumber };
    case 'CORRESPONDENT':
      return { channel: `Retiro en ${place || description || 'corresponsal'}` };
    default: {
      const line = lineOf(record);
      return place ? { merchant: place, channel: line === place ? undefined : line } : { merchant: line };
    }
  }
}

export function originOf(record: TransactionRecord, me?: Customer): ReceiptParty {
  const { bankInfo, cardNumber: card, dataContactOrigin: contact, description, sign } = record;
  if (sign === '-') {
    return {
      name: card ? undefined : me?.full_name,
      bank: BANK,
      account_number: (!card && contact?.phoneNumber) || me?.account_number,
      pocket: record.vaultName || 'Saldo disponible',
      card,
    };
  }
  const ofBank = { bank: bankInfo?.title, account_number: bankInfo?.description };
  switch (kindOf(record)) {
    case 'BANK':
    case 'BREB':
      return { name: contact?.name, merchant: description, ...ofBank };
    case 'TAVLO':
      return { name: contact?.name || description, bank: BANK, account_number: contact?.phoneNumber, card };
    case 'CORRESPONDENT':
    case 'MERCHANT':
      return { merchant: record.place_name, account_number: contact?.phoneNumber };
    default:
      return { name: contact?.name, merchant: lineOf(record), ...ofBank, card };
  }
}
