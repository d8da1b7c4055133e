import { page } from '@core/navigation/page';

/** Where the phone number is typed, by customers and by those who become one. */
export const LOGIN = page('login');
export const REGISTER = page('register');
/** The code from the e-mail that moves an account to this device. */
export const NEW_DEVICE = page<{ phone_number: string; verification_id: string; email?: string }>(
  'login/login-verification',
);
export const PIN_RECOVERY = page<{ phone_number?: string; type?: string }>('login/pin-recovery');
