import type { Start } from '../../world.ts';

export interface SignInState {
  /** The phone that may sign in; another one has to be verified first. */
  imei: string;
  /** Secrets of the phones that sign in by fingerprint or face. */
  biometrics: Record<string, string>;
  wrongPins: number;
  /** Milliseconds; sign-in is refused until then. Infinity once its owner has blocked the account. */
  lockedUntil: number;
  /** The sign-in before this one, then this one. */
  connections: number[];
}

export const signInState: Start<SignInState> = (who) => ({
  imei: who === 'Camila' ? 'another-phone' : 'browser',
  biometrics: {},
  wrongPins: 0,
  lockedUntil: 0,
  connections: [],
});

export interface SignInWorld {
  /** Versions of the application that have to be updated. */
  retiredVersions: string[];
  /** Customer id by session token. */
  sessions: Record<string, string>;
}

export const signInWorld = (): SignInWorld => ({ retiredVersions: [], sessions: {} });
