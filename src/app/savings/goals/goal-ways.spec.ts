/*
 * Checks where `GoalWays.toNext` leads for each kind of vault, and that the vault handed on no
 * longer counts the spent goal. `Moves` is replaced by a stub that records each call, so no real
 * navigation takes place.
 */
import { TestBed } from '@angular/core/testing';
import type { GoalRecord, VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import type { Page } from '@core/navigation/page';
import { COMMUNITY } from '@core/navigation/pages/communities';
import { FIRST_GOAL, VAULT_GOALS } from '@core/navigation/pages/savings';
import { PartnerGate } from '@flows/vaults/partner-gate';
import { GoalWays } from './goal-ways';

it.each([
  { type_vault: undefined, page: FIRST_GOAL },
  { type_vault: 3, page: COMMUNITY },
  { type_vault: 4, page: COMMUNITY },
  // No page of such a community may go on showing the goal that was spent.
  { type_vault: 5, page: VAULT_GOALS },
])('leads from a spent goal in a vault of type $type_vault to what is left', async ({ type_vault, page }) => {
  const opened: [Page, unknown][] = [];
  // `push` returns the new length, at least 1, so the promise gives true like a move that
  // succeeded.
  const move = (to: Page, given: unknown) => Promise.resolve(!!opened.push([to, given]));
  TestBed.configureTestingModule({
    providers: [
      { provide: Moves, useValue: { toRoot: move, returnTo: move } },
      { provide: PartnerGate, useValue: {} },
    ],
  });
  // Two goals with 400 in all, less the spent one of 300, must leave one goal and 100.
  const vault = { vault_id: 21, type_vault, count_goals: 2, goal_balance: 400 } as VaultRecord;
  const goal = { balance: 300 } as GoalRecord;
  // A row without a type stands for a goal outside of vaults, not for a vault lacking a type.
  await TestBed.inject(GoalWays).toNext(goal, type_vault ? vault : undefined);
  const community = expect.objectContaining({ count_goals: 1, goal_balance: 100 }) as unknown;
  // Compares the whole list, so a second move would fail the test too.
  expect(opened).toEqual([
    [page, type_vault ? expect.objectContaining({ community }) : { goal_id: '', action: 'create' }],
  ]);
});
