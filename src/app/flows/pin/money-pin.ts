import type { Costs } from '@core/backend/money/cost-quote';
import { homePage } from '@core/navigation/page';
import type { OperationReference, PinOrder } from './money-operations';

/** Takes the PIN that sends an order with money. */
export const MONEY_PIN = homePage<{
  reference: OperationReference;
  data?: PinOrder['data'];
  /** Who gets it, as the steps before have shown them. */
  name?: string;
  costs?: Costs;
  pocket?: NonNullable<PinOrder['pocket']>[];
  account?: PinOrder['account'];
  /** The amount of a bank transfer. */
  value?: string;
  /** The amount of a loan payment. */
  amount?: string;
  subject?: string;
}>('money-confirmation-pin');
