import { matches } from './select-option';

it.each([
  ['col', true],
  ['(+57', true],
  ['.', false],
  ['colombia (', false],
])('searching "%s" finds Colombia: %j', (text, found) =>
  expect(matches(text, { value: 'CO', title: 'Colombia', helper: '(+57)' })).toBe(found),
);
