import type { Costs } from '@core/backend/money/cost-quote';
import { homePage } from '@core/navigation/page';
import type { OperationReference, Order } from './money-operations';

/** Takes the PIN that sends an order with money. */
export const MONEY_PIN = homePage<{
  reference: OperationReference;
  data?: Order['data'];
  costs?: Costs;
  pocket?: NonNullable<Order['pocket']>[];
  account?: Order['account'];
  /** The amount of a bank transfer. */
  value?: string;
  /** The amount of a loan payment. */
  amount?: string;
  subject?: string;
}>('money-confirmation-pin');
