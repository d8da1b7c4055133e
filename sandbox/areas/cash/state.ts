import type { Start } from '../../world.ts';

export interface CashState {
  /** The live code for a withdrawal. */
  withdrawalCode?: { code: string; until: number };
}

export const cashState: Start<CashState> = () => ({});
