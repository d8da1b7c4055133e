import { homePage } from '../page';

export const BANK_ACCOUNTS = homePage<{ carga?: boolean }>('ach/ach-cuentas-inscritas');
/** For who has no registered account yet. */
export const FIRST_BANK_ACCOUNT = homePage('ach/ach-primera-vez');
/** How to receive a transfer from another bank. */
export const RECEIVING_DATA = homePage('ach/ach-account-info');
export const TOP_UP_FAVOURITES = homePage('my-money/pse/favorites-pse');
export const REMITTANCES = homePage('remittances');
export const REMITTANCE_DATA = homePage('remittances/account-info');
