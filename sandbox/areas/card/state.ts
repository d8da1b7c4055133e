import { daysAgo } from '../../time.ts';
import type { Start } from '../../world.ts';

export interface CardState {
  cards: Card[];
}

export interface Card {
  card_id: number;
  /** 1 digital, 2 physical. */
  card_type_id: number;
  /** 1 active, 2 cancelled, 6 requested, 7 locked, 9 and 10 being created: digital, physical. */
  card_status_id: number;
  /** When a card that is being created will be there. */
  readyAt?: number;
  /** Where it is delivered, or the kiosk that handed it out. */
  address?: string;
  pb_description?: string;
  /** The code on its back has been typed; it comes to life with its PIN. */
  isUnpacked?: boolean;
  pin?: string;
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
