import type { Costs } from './cost-quote';

export const TransactionStatusId = { APPROVED: 2, REVERSED: 7, IN_PROCESS: 8 } as const;

export interface TransactionStatus {
  /** Also 1 created, 3 rejected, 14 reversal failed. */
  statusId?: number;
  /** The words the customer reads. */
  status?: string;
  subject?: string;
  rejectReason?: string | null;
  createdDate?: string | null;
  paidOutDate?: string | null;
  rejectedDate?: string | null;
  reversedDate?: string | null;
  reverseFailedDate?: string | null;
  processPendingDate?: string | null;
  /** The line of the history that tells of money that came back. */
  reversionTitle?: string | null;
  reversionImage?: string | null;
  reversionColor?: string | null;
  /** The history shows the badge of this state. */
  showInfoStatus?: boolean;
}

export interface TransactionContact {
  name?: string;
  /** Ten digits, without the country prefix. */
  phoneNumber?: string;
  requestId?: string;
}

/** A movement of money, as the histories list it and as the receipts show it; only what is there is shown. */
export interface TransactionRecord {
  id?: string;
  title?: string;
  date?: string;
  /** Pesos, without the costs. */
  amount?: number | string;
  /** The colour of title and amount. */
  color?: string;
  /** Money in or out. */
  sign?: '+' | '-';
  operation_id?: number;
  numberOperation?: string | number;
  costs?: Costs | null;
  status?: TransactionStatus;
  subject?: string;
  description?: string;
  /** The counterpart as the customer knows it. */
  descriptionVoucher?: string;
  dataContactOrigin?: TransactionContact;
  dataContactDestination?: TransactionContact;
  /** The pocket the money left or reached. */
  vaultName?: string | null;
  /** Whether `vaultName` is the origin or the destination. */
  direction?: 'ORIGEN' | 'DESTINO';
  /** The name and account number of the counterpart's bank, under the label `entityTitle`. */
  bankInfo?: { title?: string; description?: string };
  entityTitle?: string;
  entityDestination?: string;
  origin_phone_number?: string;
  destination_phone_number?: string;
  enterprise_name?: string;
  place_name?: string;
  placeName?: string;
  account_alias?: string;
  cardNumber?: string;
  userIp?: string | null;
  warningInfo?: { title?: string; description?: string };
  drawable?: { image?: { url?: string } };
  transaction_type_id?: number;
  transaction_type_description?: string;
  /** The payment gateway's name of the transaction. */
  token?: string;
}
