import { type Call, checkPin, type Operations, refuse, signedIn } from '../../operations.ts';
import type { Card } from './state.ts';

function cardOf(cards: Card[], id: number): Card {
  const card = cards.find(({ card_id }) => card_id === id);
  if (!card) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Esta tarjeta ya no existe.');
  return card;
}

export const cardOperations: Operations = signedIn({
  'GET debitcards/list': ({ cards }) => cards,
  /** A wrong PIN leaves the session alone. */
  'POST debitcards/verifytavlopin': (me, { body }: Call<{ pin: string }>) => {
    checkPin(me, body.pin, 403);
    return true;
  },
  'POST debitcards/getinfo': ({ cards }, { body }: Call<{ card_id: number }>) => {
    cardOf(cards, body.card_id);
    return { card_number: '4000123456789010', expedition_date: '09/29', csv: '123' };
  },
  'POST debitcards/cancel_lock': ({ cards }, { body }: Call<{ card_id: number; card_status_id: number }>) => {
    cardOf(cards, body.card_id).card_status_id = body.card_status_id;
    return true;
  },
});
