import { homePage } from '../page';

/** Instant payments between banks, and the keys by which others pay the customer. */
export const BREB = homePage('bre-b');
