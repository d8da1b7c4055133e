import { homePage } from '@core/navigation/page';

export const BREB_INTRODUCTION = homePage('bre-b/onboarding');
export const BREB_TERMS = homePage('bre-b/terms');

export const ACTIVE_KEYS = homePage('bre-b/active');
export const REGISTER_KEYS = homePage('bre-b/register');
export const CHANGE_KEYS = homePage('bre-b/change');
export const CANCEL_KEYS = homePage('bre-b/cancel');
export const LOCK_KEYS = homePage('bre-b/lock');
export const UNLOCK_KEYS = homePage('bre-b/unlock');

/** The steps of a transfer; what is known of it stands in `BreBTransferStore`. */
export const TRANSFER_KEY = homePage('bre-b/transfer-key');
export const TRANSFER_VALUE = homePage('bre-b/transfer-value');
export const TRANSFER_RESUME = homePage('bre-b/transfer-resume');
export const TRANSFER_PIN = homePage('bre-b/transfer-pin');
