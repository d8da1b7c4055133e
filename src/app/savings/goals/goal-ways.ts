import { inject, Injectable } from '@angular/core';
import { type GoalRecord, type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { FIRST_GOAL, GOALS, VAULT_GOALS } from '@core/navigation/pages/savings';
import { placeIn } from '@flows/vaults/goal-places';
import { Vaults } from '@flows/vaults/vaults';

/** Where the customer goes from a goal. */
@Injectable({ providedIn: 'root' })
export class GoalWays {
  private readonly moves = inject(Moves);
  private readonly vaults = inject(Vaults);

  /** To the goals among which it stands. */
  toGoals = (vault?: VaultRecord): Promise<boolean> =>
    vault
      ? this.moves.returnTo(VAULT_GOALS, { ...placeIn(vault), isBazar: vault.type_vault === VaultType.BAZAR })
      : this.moves.returnTo(GOALS);

  /** From one that is no more, to where its money has gone. Not every kind of community has a page for that. */
  afterEnd(goal: GoalRecord, vault?: VaultRecord): Promise<boolean> {
    if (!vault) return this.toGoals();
    const left = withoutGoal(vault, goal);
    const isOwnOrAlly = vault.type_vault === VaultType.POCKET || vault.type_vault === VaultType.ALLY;
    return isOwnOrAlly ? this.vaults.returnTo(left) : this.toGoals(left);
  }

  /** The same, but outside of vaults to a next goal. */
  toNext = (goal: GoalRecord, vault?: VaultRecord): Promise<boolean> =>
    vault ? this.afterEnd(goal, vault) : this.moves.toRoot(FIRST_GOAL, { goal_id: '', action: 'create' });
}

/** What the vault shows until it is loaded again. */
function withoutGoal(vault: VaultRecord, { balance }: Pick<GoalRecord, 'balance'>): VaultRecord {
  const count_goals = Math.max(0, (vault.count_goals ?? 0) - 1);
  return { ...vault, count_goals, goal_balance: count_goals && (vault.goal_balance ?? 0) - balance };
}
