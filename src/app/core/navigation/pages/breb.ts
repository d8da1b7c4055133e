import { homePage } from '../page';

/**
 * Instant payments between banks, and the keys by which others pay the customer. Who has just accepted the
 * documents passes by the question for them.
 */
export const BREB = homePage<{ bypass?: true }>('bre-b');
