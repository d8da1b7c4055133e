/*
 * Checks, under a faked clock, which day an empty date field opens with, which years the calendar
 * lists and which birth dates a bounded form accepts.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { form } from '@angular/forms/signals';
import { dayBounds, firstChoice, yearsBetween } from './day-bounds';

/** In Colombia still the first of March, 20:15. */
beforeEach(() => vi.useFakeTimers({ now: new Date('2026-03-02T01:15:00Z') }));
afterEach(() => vi.useRealTimers());

// Today, 2026-03-01, lies past the second row's max, so DESC gives that max. It lies before the
// third row's min, so ASC gives that min.
it.each([
  ['today', '1926-03-01', '2026-03-01', 'DESC', '2026-03-01T20:15:00'],
  ['the youngest adult', '1926-03-01', '2008-03-01', 'DESC', '2008-03-01'],
  ['tomorrow, for a goal', '2026-03-02', '2126-03-01', 'ASC', '2026-03-02'],
] as const)('an empty field opens with %s', (_name, min, max, order, date) =>
  expect(firstChoice(min, max, order)).toBe(date),
);

it('lists the years of both bounds', () =>
  expect(yearsBetween('2026-12-31T23:00:00', '2028-01-01')).toEqual([2026, 2027, 2028]));

// 23:59 is later than the bound's 08:00 and still passes: whole days are compared, and the last
// one counts.
it.each([
  ['', true],
  ['2008-03-01T23:59:00', true],
  ['2008-03-02', false],
])('a form that wants adults takes the birth date "%s": %j', (birthDate, valid) => {
  // `form` needs an injection context, which a bare test function lacks.
  const field = TestBed.runInInjectionContext(() =>
    form(signal(birthDate), (path) => dayBounds(path, () => ({ max: '2008-03-01T08:00:00' }))),
  );
  expect(field().valid()).toBe(valid);
});
