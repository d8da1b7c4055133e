import { matches } from './matches';

it.each([
  ['col', true],
  ['(+57', true],
  ['.', false],
  ['colombia (', false],
  ['bogota ', true],
  ['NARIÑO', true],
  ['narino', true],
])('searching "%s" in the texts of a record: %j', (search, found) =>
  expect(matches({ title: 'Colombia', places: ['Bogotá', 'Nariño'], helper: '(+57)' }, search)).toBe(found),
);
