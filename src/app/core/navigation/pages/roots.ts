import type { LockTime } from '../../backend/sign-up/login.provider';
import { page } from '../page';

export const HOME = page<{ validateEmail?: boolean }>('dashboard-menu/home');
export const CAROUSEL = page('onboarding');
export const DISCONNECTED = page<{ isExpired?: boolean; connectionRefused?: boolean; phone?: string }>(
  'disconnected',
);
export const PIN_ENTRY = page<{
  /** The application has just started: biometric sign-in begins by itself. */
  isStart?: boolean;
  phone?: string;
  countryCode?: string;
  /** The lock of a number that was typed a moment ago. */
  timmerRes?: LockTime;
  noBack?: boolean;
  visibleButtonBack?: boolean;
}>('login/pin-insert');
