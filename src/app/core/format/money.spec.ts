import { moneyParts, moneyText, numberFormat, numero, sum } from './money';

it.each([
  [0, '$0', '00', '00'],
  [1000, '$1.000', '00', '00'],
  [0.05, '$0', '05', '05'],
  ['45000.07', '$45.000', '07', '07'],
  ['1.250.000,5', '$1.250.000', '50', '50'],
  [1234567.896, '$1.234.567', '89', '90'],
  [0.7 + 0.1, '$0', '80', '80'],
  [-1500, '$-1500', '00', '00'],
  [undefined, '', '', ''],
  ['pronto', '', '', ''],
])('splits %j into %j and the cents, cut off %j or rounded %j', (amount, integer, cut, rounded) => {
  expect(moneyParts(amount)).toEqual({ integer, float: cut });
  expect(moneyParts(amount, 'rounded').float).toBe(rounded);
});

it.each([
  [1500, '1.500'],
  [1500.5, '1.500,50'],
  ['1500', '1.500'],
  [0.1 + 0.2, '0,30'],
  [999.999, '1.000'],
  [1.005, '1,01'],
  [-1234567, '-1.234.567'],
  [0, '0'],
  [null, ''],
])('writes %j as "%s"', (amount, text) => expect(moneyText(amount)).toBe(text));

it.each([
  ['', 0],
  ['0', 0],
  [999, '999'],
  [1234567, '1.234.567'],
  [-1234.5, '-1.234,50'],
  ['1.5', '1,5'],
  ['1234,5', '1.234,5'],
])('formats the number %j as %j', (value, text) => expect(numberFormat(value)).toBe(text));

it.each([
  [1234567.89, '1.234.567,9'],
  [12.04, '12'],
  ['1500 puntos', '1.500'],
  ['ninguno', 'NaN'],
  [null, ''],
])('shows %j with at most one decimal: %s', (value, text) => expect(numero(value)).toBe(text));

it('rounds halves upwards when asked to', () =>
  expect([2.5, -2.5].map((value) => numero(value, {}, true))).toEqual(['3', '-2']));

it('adds amounts that come as text', () => expect(sum('1500', 0.1, '0.2', undefined)).toBe(1500.3));
