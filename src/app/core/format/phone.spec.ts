import { groupDigits } from './digits';
import { fullPhone, maskedPhone, normalizeContactNumber, phoneText, toldApart } from './phone';

it.each([
  ['573004445566', '300 - 444 - 5566', '+57 300 444 5566'],
  ['3004445566', '300 - 444 - 5566', '300 444 5566'],
  ['13055550123', '+1 305 555 0123', '+1 305 555 0123'],
  ['Laura Gómez', 'Laura Gómez', 'Laura Gómez'],
  ['', '', ''],
])('shows %j as "%s" in lists and as "%s" in full', (phone, inLists, inFull) => {
  expect([phoneText(phone), fullPhone(phone)]).toEqual([inLists, inFull]);
});

it.each([
  ['56987654321', '+56 987 654 321'],
  ['50761234567', '+507 612 34567'],
])('sets the calling code of %s apart', (phone, text) => expect(fullPhone(phone)).toBe(text));

it('shows only the last digits on older receipts', () =>
  expect(['573004445566', '3004445566', '50761234567'].map(maskedPhone)).toEqual([
    'xxx-xxx-5566',
    'xxx-xxx-5566',
    'xxx-xxx-4567',
  ]));

it.each([
  ['300 444-55 66', '573004445566'],
  ['+57 (300) 444_5566', '573004445566'],
  ['(601) 444 5566', undefined],
  ['300.444.5566', undefined],
  [undefined, undefined],
])('reads the contact number %j as %j', (phone, digits) =>
  expect(normalizeContactNumber(phone)).toBe(digits),
);

it('adds no number to somebody who is there twice', () => {
  const ana = { name: 'Ana', phone: '573004445566' };
  expect(toldApart([ana, ana])).toEqual(['Ana', 'Ana']);
});

it('groups the digits of cards', () => {
  expect(groupDigits('1234567890123456')).toBe('1234 - 5678 - 9012 - 3456');
  expect(groupDigits('1234567890', 3, 1)).toBe('123 - 4567890');
});
