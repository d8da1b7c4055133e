import { homePage } from '../page';

export const PROFILE = homePage('my-account');
export const ADDRESSES = homePage('list-direction');
export const EMAILS = homePage('list-email');
export const CONFIRM_EMAIL = homePage('confirm-email');
export const SECURITY = homePage('security-and-auth');
export const LIMITS = homePage('limits');
/** The move to an ordinary account, and the wait for it. */
export const CHANGE_ACCOUNT = homePage('change-account');
export const PENDING_ORDINARY = homePage('pending-ordinary');
