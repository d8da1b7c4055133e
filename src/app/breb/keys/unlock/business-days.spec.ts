import { countBusinessDays } from './business-days';

const HOLIDAYS = ['2025-03-24', '2025-12-08', '2025-12-25', '2026-01-01'];

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it.each([
  ['2025-03-17T10:00', '2025-03-31T09:00', HOLIDAYS, 9],
  ['2025-03-17T10:00', '2025-03-31T09:00', [], 10],
  ['2025-03-14T18:00', '2025-03-17T08:00', HOLIDAYS, 1],
  ['2025-03-17T08:00', '2025-03-17T16:00', HOLIDAYS, 0],
  ['2025-11-24T10:00', '2026-01-06T10:00', HOLIDAYS, 28],
  ['2026-02-02T10:00', '2026-01-06T10:00', HOLIDAYS, 0],
  ['pronto', '2026-01-06T10:00', HOLIDAYS, 0],
])('from %s to %s, with the holidays %j: %i', (since, now, holidays, days) => {
  vi.setSystemTime(`${now}:00-05:00`);
  expect(countBusinessDays(since, holidays)).toBe(days);
});
