import { typedPhone } from './typed-phone';

it.each([
  ['+57 312 345 6789', 'CO', '312 3456789'],
  ['573123456789', 'CO', '312 3456789'],
  ['(312) 345-67', 'CO', '312 34567'],
  ['57', 'CO', '57'],
  ['+1 202 555 0143', 'US', '202 555 0143'],
  ['', 'CO', ''],
])('writes "%s" in %s as "%s"', (phone, region, text) => expect(typedPhone(phone, region)).toBe(text));
