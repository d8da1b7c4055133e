import { page } from '../page';

export const HOME = page<{ validateEmail?: boolean }>('dashboard-menu/home');
export const CAROUSEL = page('onboarding');
export const DISCONNECTED = page<{ isExpired?: boolean; phone?: string }>('disconnected');
export const PIN_ENTRY = page<{ phone?: string; noBack?: boolean; visibleButtonBack?: boolean }>(
  'login/pin-insert',
);
