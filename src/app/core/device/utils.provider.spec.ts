import { TestBed } from '@angular/core/testing';
import { UtilsProvider } from './utils.provider';

const utils = () => TestBed.inject(UtilsProvider);

it.each([
  ['0012', true],
  [4294967295, true],
  [4294967296, false],
  ['-1', false],
  ['1.5', false],
  ['12a', false],
  ['', false],
])('takes %j for a whole number: %s', (value, isNumber) => expect(utils().isNumber(value)).toBe(isNumber));

it('shows a card number in groups of four', () => {
  const card = { card_number: '1234567890123456', expedition_date: '10/30', csv: '123' };
  expect(utils().formatDataCard(card)).toEqual({
    card_number: '1234 5678 9012 3456',
    expedition_date: '10/30',
    cvv: '123',
  });
  expect(utils().formatDataCard(card, true).card_number).toHaveLength(4);
});

it('closes the modals that are still open, in their order', async () => {
  const closed: string[] = [];
  const handle = (name: string) => ({ dismiss: async () => closed.push(name) });
  for (const name of ['editor', 'gone', 'detail']) await utils().modal(name, handle(name));
  await utils().modal('gone');
  await utils().removeModals();
  expect(closed).toEqual(['editor', 'detail']);
});
