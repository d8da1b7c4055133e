import type { MoneyOrder } from '../../backend/money/money.types';
import type { VaultId } from '../../backend/savings/pocket.types';
import type { ContactRecord } from '../../query/contact.queries';
import { homePage } from '../page';

/** Whether money is sent or asked for, as it travels between the pages. */
export type TransferAction = 'send' | 'new-request';

/** The pocket or community that the customer started from, if any. */
export const RECIPIENTS = homePage<{ action: TransferAction; pocket_id?: VaultId }>('my-money/list-contact');
/** The same page, for who comes from a pocket or community; that is kept under `send` or `request`. */
export const SEND_FROM_VAULT = homePage<{ action: 'send'; pocket_id: VaultId }>('community-list/send');
export const REQUEST_FOR_VAULT = homePage<{ action: 'new-request'; pocket_id: VaultId }>(
  'community-list/request',
);
export const TRANSFER_AMOUNT = homePage<{ contact: ContactRecord; action: TransferAction }>(
  'send-money-transaction',
);
export const TRANSFER_SUBJECT = homePage<{
  request: Partial<MoneyOrder>;
  name: string;
  action: TransferAction;
}>('send-money-confirm');
