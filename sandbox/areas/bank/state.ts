import type { Start } from '../../world.ts';

export interface BankState {
  topUps: TopUp[];
  /** Accounts at other banks. */
  bankAccounts: object[];
  /** What the remittance partner knows; absent until the customer registers there. */
  remittances?: Record<string, string>;
}

export interface TopUp {
  id: string;
  amount: number;
  vault?: number;
  /** Begun: nobody has said how much. */
  state: 'begun' | 'pending' | 'approved' | 'rejected';
}

export const bankState: Start<BankState> = (who) => ({
  topUps: [],
  bankAccounts: [],
  remittances:
    who === 'Andrés' ? { country: 'Colombia', name_wallet: 'Tavlo', name: 'Andrés Rojas Peña' } : undefined,
});
