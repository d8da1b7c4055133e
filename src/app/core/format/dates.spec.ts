import { environment } from '@environment';
import { ageOf, fieldDate, formatDate, inBogota, isWithinDays, monthOf } from './dates';

afterEach(() => vi.useRealTimers());

it.each([
  ['1990-01-31', 'D/MMM/YYYY', '31/ene/1990'],
  ['2026-09-30T23:30:00', environment.date.general, 'sep 2026'],
  ['2026-10-01T03:30:00.000Z', environment.date.general, 'sep 2026'],
  ['2026-10-01 05:10:00', environment.date.res, 'oct 1 2026, 05:10'],
  ['2026-10-01T05:10:00+02:00', environment.date.record, 'sep 30, 22:10'],
  ['Thu Oct 01 2026 05:10:00 GMT+0200 (hora de verano)', environment.date.record, 'sep 30, 22:10'],
  [Date.UTC(2026, 2, 1, 4), environment.date.month, 'febrero'],
  ['2026-10-01T20:10:00Z', 'h:mm a', '3:10 p.\u00a0m.'],
  // Midnight in universal time is a calendar day, unless an hour is asked for.
  ['2025-04-05T00:00:00Z', '[Hasta el] D MMM', 'Hasta el 5 abr'],
  ['2025-04-05T00:00:00.000+0000', 'D MMM H:mm', '4 abr 19:00'],
  ['05/01/2026', 'D MMM', '05/01/2026'],
  [null, 'YYYY', ''],
])('shows %j on the clock of Colombia', (date, pattern, text) =>
  expect(formatDate(date, pattern)).toBe(text),
);

it('lists what happened in the last hours of a month under that month', () => {
  expect(['2026-12-01T00:00:00Z', '2026-12-01T04:59:59Z', '2026-12-01'].map(monthOf)).toEqual([
    'nov 2026',
    'nov 2026',
    'dic 2026',
  ]);
});

it('writes today into a date field also in the evening, when it is tomorrow elsewhere', () => {
  vi.useFakeTimers({ now: new Date('2026-03-02T01:15:00Z') });
  expect(fieldDate()).toBe('2026-03-01T20:15:00');
  expect(fieldDate(inBogota().add(1, 'day'))).toBe('2026-03-02T20:15:00');
  expect(fieldDate('2026-03-02T00:00:00Z')).toBe('2026-03-02T00:00:00');
});

it('compares days, not hours', () => {
  const within = (date: string) => isWithinDays(date, '2026-03-01T20:15:00', '2026-03-05');
  expect(['2026-02-28', '2026-03-01', '2026-03-05T23:59:00', '2026-03-06'].map(within)).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

it('comes of age on the birthday', () => {
  vi.useFakeTimers({ now: new Date('2026-03-02T04:59:00Z') });
  expect(ageOf('2008-03-02')).toBe(17);
  vi.setSystemTime(new Date('2026-03-02T05:00:00Z'));
  expect(ageOf('2008-03-02')).toBe(18);
});
