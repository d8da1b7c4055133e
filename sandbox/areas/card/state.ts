import { daysAgo } from '../../time.ts';
import type { Start } from '../../world.ts';

export interface CardState {
  cards: Card[];
}

export interface Card {
  card_id: number;
  /** 1 digital, 2 physical. */
  card_type_id: number;
  /** 1 active, 2 issued, 6 requested, 7 locked, 9 in activation. */
  card_status_id: number;
  last_transaction_amount?: number;
  last_transaction_date?: string;
  location_name?: string;
}

export const cardState: Start<CardState> = (who) => ({
  cards: who === 'Laura' ? [lauraCard()] : [],
});

const lauraCard = (): Card => ({
  card_id: 41,
  card_type_id: 1,
  card_status_id: 1,
  last_transaction_amount: 45_900,
  last_transaction_date: new Date(daysAgo(0.1)).toISOString(),
  location_name: 'Librería del Parque',
});
