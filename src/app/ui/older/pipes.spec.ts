import { SeparadorPipe } from './separador.pipe';
import { TarjetaPipe } from './tarjeta.pipe';
import { TranslatePipe } from './translate.pipe';

it.each<[Parameters<TarjetaPipe['transform']>, string]>([
  [['1234567890123456'], '1234 - 5678 - 9012 - 3456'],
  [['573123456789', 3, 2, true], '312 - 345 - 6789'],
  [['1234567890', 3, 1], '123 - 4567890'],
  [['5757123', 3, undefined, true], '571 - 23'],
  [['57', 3, 2, true], ''],
  [[undefined], ''],
])('groups %j', (values, text) => expect(new TarjetaPipe().transform(...values)).toBe(text));

it.each([
  [1234567, '1.234.567'],
  [-1234, '-1.234'],
  ['999', '999'],
  ['1234567.89', '1.234.567.89'],
  ['1.234.567', '1.234.567'],
  [null, ''],
  ['$ 12000 de 50000', '$ 12.000 de 50.000'],
])('puts points into %j', (value, text) => expect(new SeparadorPipe().transform(value)).toBe(text));

it('fills placeholders, numbers in the form that is asked for', () => {
  const { transform } = new TranslatePipe();
  const values = { name: 'Ana', amount: 1234.56, none: 0 };
  expect(transform('%name%: %amount%, %none%', values)).toBe('Ana: 1.234,6, %none%');
  expect(transform('%amount%', values, { maximumFractionDigits: 2 }, 'en')).toBe('1,234.56');
});
