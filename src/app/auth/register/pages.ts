import { page } from '@core/navigation/page';

/** The id of the code that was sent; a way back does not name it. */
export const SMS_CODE = page<{ verificationId?: string }>('register/verify-pin');
export const IDENTITY_CHECK = page('register/identity-check');
export const IDENTITY_IN_REVIEW = page('register/in-review-identity');
export const IDENTITY_DECLINED = page('register/disapproved-identity');
export const SUMMARY = page('register/document-resume');
export const GUARDIAN = page('register/parent-form');
export const NEW_PIN = page('register/pin-insert');
export const CONTRACT = page('register/acept-terms');
/** What the device knows its owner by. */
export const BIOMETRICS = page<{ type?: string }>('register/biometrics');
export const WELCOME = page('register/wellcome');
