import type { Start } from '../../world.ts';

export interface AccountState {
  emailConfirmed: boolean;
  /** The upgraded kind of account; the other one is "simplified". */
  ordinary: boolean;
  /** The most that one transfer may move. */
  transferLimit: number;
}

export const accountState: Start<AccountState> = (who) => ({
  emailConfirmed: true,
  ordinary: who === 'Andrés',
  transferLimit: 3_000_000,
});
