import { afterKey, amountAfterKey } from './typed-digits';

const typed = (rule: typeof afterKey, most: number, keys: string[]) =>
  keys.reduce((digits, key) => rule(digits, key, most), '');

it.each([
  ['code', afterKey, 4, ['0', '0', '7'], '007'],
  ['code, full', afterKey, 2, ['1', '2', '3', 'delete', '4'], '14'],
  ['code, nothing to delete', afterKey, 4, ['delete', '5'], '5'],
  ['amount, zeros in front', amountAfterKey, 9, ['0', '0', '5', '0'], '50'],
  ['amount, full', amountAfterKey, 3, ['9', '9', '9', '9'], '999'],
  ['amount, zero again after deleting all', amountAfterKey, 9, ['5', 'delete', '0'], ''],
  ['what the keypad sends at its start, and its check key', amountAfterKey, 9, ['', '8', 'tap'], '8'],
])('%s', (_name, rule, most, keys, digits) => {
  expect(typed(rule, most, keys)).toBe(digits);
});
