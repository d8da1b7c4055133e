/*
 * Checks the two readers of a card number together: the check digit, and the issuer, which stays
 * empty when the digit is wrong.
 */
import { getCardType, luhnCheck } from './card-number';

// 608500 is the last issuer of a RUPAY range. With blanks the check digit still holds, but no
// issuer pattern matches.
it.each([
  ['4111111111111111', true, 'VISA'],
  ['5555555555554444', true, 'MASTERCARD'],
  ['378282246310005', true, 'AMEX'],
  ['30569309025904', true, 'DINERSCLUB'],
  ['6085000000000005', true, 'RUPAY'],
  ['4111 1111 1111 1111', true, ''],
  ['4111111111111112', false, ''],
  ['4111x', false, ''],
  ['', false, ''],
])('reads the card number "%s": valid %s, %s', (number, isValid, type) => {
  expect([luhnCheck(number), getCardType(number)]).toEqual([isValid, type]);
});
