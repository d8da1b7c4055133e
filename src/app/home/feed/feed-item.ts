import type { TransactionContact, TransactionRecord } from '@core/backend/money/transaction.types';

interface FeedButton {
  text: string;
  /** "delete" and "cancel" take back a request for money. */
  role?: string;
}

/** An entry of the home's feed; any part of it may be absent. */
export interface FeedItem {
  id?: number | string;
  /** With markup. */
  title?: string | null;
  description?: { /** With markup. */ message?: string | null } | null;
  drawable?: {
    image?: { url?: string | null } | null;
    /** In percent. */
    circlePercentage?: { percentage?: number | null } | null;
  } | null;
  values?: { points?: { gained?: number | null } | null } | null;
  actions?: {
    buttons?: { buttonAccept?: FeedButton | null; buttonCancel?: FeedButton | null } | null;
  } | null;
  dataContactOrigin?: TransactionContact | null;
  /** Of an entry that tells of a movement: its receipt. */
  transactionInfo?: TransactionRecord | null;
}
