import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { homePage } from '@core/navigation/page';

/** The pocket that gets the money; without one the main balance does. */
export type ReceivingPocket = Partial<PocketBalance> & { name_vault?: string };

// A top-up on pages of the application. Each hands on all that it was given.
interface TopUp {
  pocket?: ReceivingPocket;
  data?: { pocket?: ReceivingPocket };
}
export const TOP_UP_AMOUNT = homePage<TopUp & Record<string, unknown>>('my-money/pse/ammount-pse');
export const TOP_UP_SUBJECT = homePage<TopUp & { amount: string }>('my-money/pse/subject-pse');
