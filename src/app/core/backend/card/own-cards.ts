import type { CardRecord } from './card.types';

export interface OwnCards {
  digital?: CardRecord;
  physical?: CardRecord;
}

/** Of several cards of a kind the first one counts. */
export const pickCards = (cards: readonly CardRecord[]): OwnCards => ({
  digital: cards.find(({ card_type_id }) => card_type_id === 1),
  physical: cards.find(({ card_type_id }) => card_type_id === 2),
});
