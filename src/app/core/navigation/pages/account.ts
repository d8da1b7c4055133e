import type { UserAddress } from '../../backend/account/users.provider';
import { homePage } from '../page';

/** Whether an address is added, or which one is changed. */
export type AddressFlow = { flowType: 'create' } | { flowType: 'edit'; address: UserAddress };

export const PROFILE = homePage('my-account');
/** The number that is to change: without its calling code, and the country that it is of. */
export const CHANGE_NUMBER = homePage<{
  phoneNumber: string;
  countryCode?: string;
  countryCodeLetters?: string;
  countryCodeValue?: string;
}>('my-account/account-change-number');
/** The new number, in digits, with the id of the code that went to it. */
export const VERIFY_NUMBER = homePage<{
  phoneNumber: string;
  countryCode: string;
  countryCodeId: string;
  verificationId: string;
}>('my-account/account-verify-pin');
export const ADDRESSES = homePage('list-direction');
export const ADDRESS_FORM = homePage<{
  special: AddressFlow;
  /** Where the form leads when it is done; otherwise to the list. */
  backUrl?: string;
  /** The address is for the physical card … */
  origin?: 'visa';
  /** … which is ordered with it at once. */
  visaNewAddress?: boolean;
}>('list-direction/create-edit-direction');
export const EMAILS = homePage('list-email');
export const EMAIL_ADDRESS_FORM = homePage<{ special: AddressFlow }>('list-email/create-edit-email');
export const CONFIRM_EMAIL = homePage('confirm-email');
export const SECURITY = homePage('security-and-auth');
export const LIMITS = homePage('limits');
/** The move to an ordinary account, and the wait for it. */
export const CHANGE_ACCOUNT = homePage('change-account');
export const CHANGE_ACCOUNT_SURVEY = homePage('change-account-survey');
export const PENDING_ORDINARY = homePage('pending-ordinary');
