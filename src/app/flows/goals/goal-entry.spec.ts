import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { form } from '@angular/forms/signals';
import type { GoalRecord } from '@core/backend/savings/pocket.types';
import { type GoalEntry, goalEntry, goalForm, goalRules } from './goal-entry';

const goal = {
  name_goal: 'Viaje',
  value: 1_200_000,
  limit_date: '2026-03-20',
  category_id: '1',
  category_name: 'Viajes',
  subcategory_id: '10',
} as GoalRecord;

/** In Bogotá it is still the ninth. */
beforeEach(() => vi.setSystemTime('2026-03-10T02:00:00Z'));

function isAccepted(change: Partial<GoalEntry>, type = 1): boolean {
  const entry = signal({ ...goalEntry('edit', goal), ...change });
  return TestBed.runInInjectionContext(() => form(entry, (path) => goalRules(path, () => type)))().valid();
}

it('sends what a goal holds, with the day in Colombia', () => {
  const sent = {
    goal_description: 'Viaje',
    goal_value: 1_200_000,
    goal_category_id: 1,
    goal_subcategory_id: 10,
  };
  expect(goalForm(goalEntry('edit', goal))).toEqual({
    ...sent,
    goal_limit_date: '2026-03-20T00:00:00-05:00',
  });
  const { goal_limit_date } = goalForm(goalEntry('expired', goal));
  expect(goal_limit_date).toBe('2026-03-10T21:00:00-05:00');
});

it.each([
  ['as it stands, where the marketplace has set it', 4, '76.491,50', 76_491.5],
  ['in whole pesos, where it can be typed', 1, '76.492', 76_492],
])('sends a price with cents %s', (_, type_goal, shown, sent) => {
  const priced = { ...goal, type_goal, value: 76_491.5 };
  const entry = goalEntry('edit', priced);
  expect([entry.value, goalForm(entry, priced).goal_value]).toEqual([shown, sent]);
});

it.each<[Partial<GoalEntry>, boolean, type?: number]>([
  [{}, true],
  [{ name: ' Viaje' }, false],
  [{ value: '0.123' }, false],
  [{ value: '1' }, true],
  [{ value: '1.234.567.890' }, false],
  [{ limit: '2026-03-09T23:00:00' }, false],
  [{ limit: '2026-03-10T00:00:00' }, true],
  [{ limit: '2026-03-01T00:00:00' }, false, 4],
  // What the marketplace decides cannot be wrong.
  [{ limit: '2026-03-01T00:00:00', name: '' }, true, 5],
  [{ subcategory: '' }, false, 5],
])('accepts %j: %j', (change, accepted, type) => expect(isAccepted(change, type)).toBe(accepted));
