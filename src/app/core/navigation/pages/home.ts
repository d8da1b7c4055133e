import type { InboxItem } from '../../backend/account/home.types';
import type { Costs } from '../../backend/money/cost-quote';
import type { GoalRecord, VaultRecord } from '../../backend/savings/pocket.types';
import { homePage } from '../page';

/** Whose movements are shown: those of a pocket, of a community, of a goal; without anything those of the account. */
export interface HistoryOf {
  isCofre?: boolean;
  cofre?: Pick<VaultRecord, 'vault_id' | 'name_vault' | 'balance'>;
  /** A pocket of the customer's own, not a community. */
  isChest?: boolean;
  isGoal?: boolean;
  /** A goal that lies in a community. */
  isGoalVault?: boolean;
  goal?: Pick<GoalRecord, 'goal_id' | 'name_goal' | 'balance'>;
  seleccionadoBotonActividad?: boolean;
}

export const HISTORY = homePage<HistoryOf>('mi-historial');
export const HISTORY_HELP = homePage('mi-historial/mi-historial-ayuda');
/** The same page, for who comes from a community or pocket. */
export const VAULT_HISTORY = homePage<HistoryOf>('community-list/history');
/** Takes the PIN that pays or rejects one. */
export const INBOX_PIN = homePage<{
  special: {
    notification: InboxItem;
    flowType: 'accept' | 'cancel';
    /** What the customer has accepted to pay besides the amount. */
    costs?: Costs;
  };
}>('modal-notifications/confirmation-pin-notifications');
export const STORE = homePage('bazar');
/** Stands behind an outside page, and leaves when that page ends. */
export const WEBVIEW = homePage<{
  /** Callers of the crypto partner's page leave it out. */
  typeOfWebView?: 'browser' | 'in-app' | 'webview' | 'iframe' | 'iframe-handshake';
  urlToOpen?: string;
  isBanexCoin?: true;
  webViewBanexCoin?: string;
  /** An address with a slash in front. */
  returnTo?: string;
}>('webview');
