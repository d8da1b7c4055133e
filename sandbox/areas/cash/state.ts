import type { Start } from '../../world.ts';

export interface CashState {
  /** The live code for a withdrawal. */
  withdrawalCode?: WithdrawalCode;
}

export interface WithdrawalCode {
  code: string;
  until: number;
  amount: number;
  pocket_id?: number | string;
}

export const cashState: Start<CashState> = () => ({});

export interface CashWorld {
  /** What points of sale wait for, by the five digits that they tell the customer. */
  pointRequests: Record<string, PointRequest>;
}

export interface PointRequest {
  /** Cash is handed out, cash is handed over to a merchant, or another customer is paid. */
  kind: 'withdrawal' | 'merchant' | 'payment';
  point: string;
  amount: number;
  /** Of whoever paid it. */
  sequence?: string;
}

export const cashWorld = (): CashWorld => ({
  pointRequests: {
    '10001': { kind: 'withdrawal', point: 'Tienda Doña Rosa', amount: 60_000 },
    '20002': { kind: 'merchant', point: 'Librería del Parque', amount: 35_000 },
    '30003': { kind: 'payment', point: 'Andrés Rojas Peña', amount: 12_000 },
  },
});
