import type { CardRecord } from '@core/backend/card/card.types';
import { cardTiles } from './card-tiles';

const card = (card_type_id: number, card_status_id: number, last_transaction_amount = 0): CardRecord => ({
  card_id: `${card_type_id}`,
  card_type_id,
  card_status_id,
  last_transaction_amount,
  last_transaction_date: '2026-03-11T19:42:00-05:00',
  location_name: 'Librería',
});

it.each([
  ['none', [], ['normal-booth offer']],
  ['a digital one not used yet', [card(1, 1)], ['card-hide reveal']],
  [
    'two in use',
    [card(2, 1, 5), card(1, 1, 7)],
    ['card-hide reveal', 'transaction-white open', 'transaction open'],
  ],
  ['a physical one that is hidden', [card(2, 1), card(1, 4)], []],
  ['a cancelled and a requested one', [card(1, 2), card(2, 6)], ['normal-white renew', 'to-active activate']],
  ['two locked', [card(1, 7), card(2, 7)], ['to-unlock-digital unlock', 'to-unlock-physic unlock']],
  ['two that are coming', [card(1, 9), card(2, 9)], ['normal-white open', 'normal open']],
  ['those without a next step', [card(1, 6), card(2, 10)], []],
])('shows for cards, %s, what can be done next', (_, cards, tiles) => {
  expect(cardTiles(cards).map(({ type, wish }) => `${type} ${wish}`)).toEqual(tiles);
});

it('shows the data only while it is revealed', () => {
  const data = { number: '4000 1234 5678 9010', expeditionDate: '09/29', cvv: '123' };
  expect(cardTiles([card(1, 1)], data)[0]).toMatchObject({ type: 'card-show', data, wish: 'hide' });
  expect(cardTiles([card(1, 1)])[0]?.data?.cvv).toBe('***');
});
