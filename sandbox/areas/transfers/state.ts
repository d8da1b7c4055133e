export interface TransfersWorld {
  requests: MoneyRequest[];
  /** Transfers by the id that the application gave them: what was sent and its number. */
  transfers: Record<string, { order: string; sequence: string }>;
}

/** One customer asks another for money. */
export interface MoneyRequest {
  id: string;
  /** Its entry in the inbox of the customer who is asked. */
  inboxId: number;
  date: number;
  /** Customer ids. */
  from: string;
  to: string;
  amount: number;
  subject: string;
  /** The pocket that the money is for. */
  vault?: number;
  state: 'open' | 'paid' | 'cancelled';
  /** Of the payment. */
  sequence?: string;
}

export const transfersWorld = (): TransfersWorld => ({ requests: [], transfers: {} });
