import { BANK_ACCOUNTS, FIRST_BANK_ACCOUNT } from '@core/navigation/pages/bank';

/** Where a registration leads back to: `moves.returnTo(beginning(this.backToList()))` */
export const beginning = (backToList: boolean) => (backToList ? BANK_ACCOUNTS : FIRST_BANK_ACCOUNT);
