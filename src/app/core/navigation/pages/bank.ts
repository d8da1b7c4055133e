import type { AchAccount } from '../../backend/bank/ach.types';
import type { PocketBalance } from '../../backend/savings/pocket.types';
import { homePage } from '../page';

/** The registered accounts. A page further on tells what it changed, or that the list has to be asked for again. */
export const BANK_ACCOUNTS = homePage<{ achAccount?: AchAccount; delete?: boolean; carga?: boolean }>(
  'ach/ach-cuentas-inscritas',
);
/** For who has no registered account yet. */
export const FIRST_BANK_ACCOUNT = homePage('ach/ach-primera-vez');
export const BANK_ACCOUNT = homePage<{ achAccount: AchAccount }>('ach/ach-cuenta-detalle');

/** What the customer has typed of a new account, as it travels through the pages of its registration. */
interface NewAccount {
  banco: number;
  checkboxGroup: Record<'ahorro' | 'corriente' | 'electronico', boolean>;
  cuenta: string;
  nombre: string;
  /** Whether the registration began on the list of accounts. */
  backToList: boolean;
}
interface Holder {
  tipo_documento: number;
  numero_documento: string;
  nombres: string;
  /** Companies have none. */
  apellidos?: string;
}
export const NEW_BANK_ACCOUNT = homePage<Pick<NewAccount, 'backToList'>>('ach/ach-inscribir-cuenta');
export const NEW_BANK_ACCOUNT_HOLDER = homePage<Partial<NewAccount>>('ach/ach-inscribir-titular');
export const NEW_BANK_ACCOUNT_CODE = homePage<Partial<NewAccount> & Partial<Holder>>(
  'ach/ach-inscribir-confirmacion',
);

export const BANK_TRANSFER_AMOUNT = homePage<{ account: AchAccount }>('ach/ach-transferencia-valor');
export const BANK_TRANSFER_SUBJECT = homePage<{
  account: AchAccount;
  value: number;
  pocket?: PocketBalance;
  reference?: 'transferencia';
}>('ach/ach-transaccion-asunto');
/** How to receive a transfer from another bank. */
export const RECEIVING_DATA = homePage('ach/ach-account-info');

/** Money from the customer's own bank: what came so far, and the way to more. */
export const TOP_UPS = homePage<{ reference?: 'recargaPse' }>('my-money/pse/historic-pse');
export const TOP_UP_FAVOURITES = homePage('my-money/pse/favorites-pse');

/** How to receive money from abroad. */
export const REMITTANCE_DATA = homePage('remittances/account-info');
