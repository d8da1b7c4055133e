import { waitingTime } from './again-in';

it.each([
  ['45 days', [0, 20], '2 meses / 45 dias'],
  ['45 days', [0, 1], '1 mes /45 dias'],
  ['1 day', [0, 31], '1 mes /1 dia'],
  ['10 days', [2, 5], '10 dias'],
  ['40 days', [11, 1], '1 mes /40 dias'],
  [10, [2, 5], '10 dias'],
  ['', [2, 5], ''],
] as const)('counts %s from %j as the months that begin and the days', (left, [month, day], text) => {
  expect(waitingTime(left, new Date(2026, month, day))).toBe(text);
});
