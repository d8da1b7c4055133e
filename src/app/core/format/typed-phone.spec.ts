/*
 * Pins down how a typed or pasted number is written, and which numbers localNumber accepts.
 */
import { localNumber, typedPhone } from './typed-phone';

// A lone "57" stays: with the code removed nothing valid is left, so all digits are kept.
it.each([
  ['+57 312 345 6789', 'CO', '312 3456789'],
  ['573123456789', 'CO', '312 3456789'],
  ['(312) 345-67', 'CO', '312 34567'],
  ['57', 'CO', '57'],
  ['+1 202 555 0143', 'US', '202 555 0143'],
  ['', 'CO', ''],
])('writes "%s" in %s as "%s"', (phone, region, text) => expect(typedPhone(phone, region)).toBe(text));

// Region comes first here, unlike in typedPhone. Italy keeps its leading zero.
it.each([
  ['0412 1234567', 'VE', '412 1234567'],
  ['099 123 4567', 'EC', '99 123 4567'],
  ['06 1234 5678', 'IT', '06 1234 5678'],
  ['312 3456789', 'CO', '312 3456789'],
  ['312 345678', 'CO', undefined],
])('knows "%s" in %s abroad as "%s"', (phone, region, text) => expect(localNumber(region, phone)).toBe(text));
