import { allSaving, missingIn, partnerSaving, progressOf } from './goal-amounts';

it.each([
  // type, value, balance, percentage of the partner; partner, saved, progress, missing
  [1, 1000, 1200, null, 0, 1200, 120, 0],
  [1, 0, 0, null, 0, 0, 0, 0],
  [4, 1000, 400, 20, 0, 400, 40, 600],
  [5, 2000, 800, 20, 200, 1000, 50, 800],
  [5, 2000, 800, null, 0, 800, 40, 1200],
  [5, 2000, 0, 100, 0, 0, 0, 0],
  // As the backend writes some amounts.
  [1, 1000, '400.50', null, 0, 400.5, 40, 599.5],
])(
  'adds up a goal of type %i for %i with %i and %j %%',
  (type_goal, value, balance, savings_value, ...sums) => {
    const goal = { type_goal, value, balance: balance as number, savings_value };
    expect([partnerSaving(goal), allSaving(goal), progressOf(goal), missingIn(goal)]).toEqual(sums);
  },
);
