import { environment } from '@environment';

/** The backend writes some amounts as text: add them with `sum`, never with "+". */
export type Amount = number | string | null | undefined;

/** "1.234,50", as a customer reads it, becomes "1234.50". */
const plain = (text: string): string =>
  text.includes(',') ? text.replaceAll('.', '').replace(',', '.') : text;

/** "1234567.5" becomes "1.234.567,5": the one function that groups thousands and splits cents. */
function spell(decimal: string): string {
  const [whole, cents] = decimal.split('.');
  return whole.replace(/\B(?=(\d{3})+$)/g, '.') + (cents === undefined ? '' : `,${cents}`);
}

/** Exactly two decimals; the six in between rid a sum of its binary noise (0.7 + 0.1). */
const twoDecimals = (value: number, round: (value: number) => number): string =>
  (round(Number(`${value.toFixed(6)}e2`)) / 100).toFixed(2);

/** Not a number when there is nothing to read. */
export const toNumber = (amount: Amount): number =>
  typeof amount === 'string' ? Number(plain(amount).trim() || NaN) : (amount ?? NaN);

/** The sum to the cent; what is absent counts as nothing. */
export const sum = (...amounts: Amount[]): number =>
  Number(
    twoDecimals(
      amounts.reduce<number>((total, amount) => total + toNumber(amount ?? 0), 0),
      Math.round,
    ),
  );

/** "1.500", and "1.500,50" when there are cents; empty while there is no amount. */
export function moneyText(amount: Amount): string {
  const value = toNumber(amount);
  return Number.isNaN(value) ? '' : spell(twoDecimals(value, Math.round)).replace(/,00$/, '');
}

/** "$1.500,50"; empty without an amount, like the others. */
export function pesos(amount: Amount): string {
  const text = moneyText(amount);
  return text && `$${text}`;
}

/** "$1.500", rounded to the nearest. */
export const wholePesos = (amount: Amount): string => pesos(Math.round(toNumber(amount)));

/** "$1.234" and "56", for cents in smaller type: cut off, or rounded. Negative amounts stand ungrouped. */
export function moneyParts(amount: Amount, cents: 'cut' | 'rounded' = 'cut') {
  const value = toNumber(amount);
  if (Number.isNaN(value)) return { integer: '', float: '' };
  const [whole, float] = spell(twoDecimals(value, cents === 'cut' ? Math.trunc : Math.round)).split(',');
  return { integer: `$${value < 0 ? whole.replaceAll('.', '') : whole}`, float };
}

/** Whole numbers and texts keep the decimals they have, other numbers get two; nothing is the number 0. */
export function numberFormat(value: Amount): string | 0 {
  if (Number(value) === 0) return 0;
  const isFraction = typeof value === 'number' && !Number.isInteger(value);
  return spell(isFraction ? twoDecimals(value, Math.round) : plain(String(value ?? '')));
}

/** Long runs of digits get their points, nothing else changes. An amount that may have cents takes `moneyText`. */
export const thousandsPoints = (value: Amount): string =>
  String(value ?? '').replace(/\B(?=(\d{3})+(?!\d))/g, '.');

/** Points and amounts with at most one decimal, read from the start of a text; empty when there are none. */
export const numero = (
  value: Amount,
  options: Intl.NumberFormatOptions = environment.number,
  rounded = false,
  locale = 'es-CO',
): string => {
  if (value == null) return '';
  const read = parseFloat(String(value));
  const text = new Intl.NumberFormat(locale, options).format(rounded ? Math.round(read) : read);
  return text.replace(/\s/g, '');
};
