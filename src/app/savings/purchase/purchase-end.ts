import { inject, Injectable } from '@angular/core';
import { type GoalRecord, type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { GOAL, GOALS, VAULT_GOALS } from '@core/navigation/pages/savings';
import { Vaults } from '@flows/vaults/vaults';
import { withoutGoal } from '../goals/goal-changes';
import { placeIn } from '../goals/goal-place';

/** Where the customer goes from a goal that paid for a product. */
@Injectable({ providedIn: 'root' })
export class PurchaseEnd {
  private readonly moves = inject(Moves);
  private readonly vaults = inject(Vaults);

  goOn(goal: GoalRecord, vault?: VaultRecord): Promise<boolean> {
    if (!vault) return this.moves.toRoot(GOAL, { goal_id: '', action: 'create' });
    const left = withoutGoal(vault, goal);
    const isOwnOrAlly = vault.type_vault === VaultType.POCKET || vault.type_vault === VaultType.ALLY;
    return isOwnOrAlly ? this.vaults.returnTo(left) : this.showGoals(left);
  }

  /** There the customer sees whether the goal still holds its money. */
  showGoals = (vault?: VaultRecord): Promise<boolean> =>
    vault ? this.moves.returnTo(VAULT_GOALS, placeIn(vault)) : this.moves.toRoot(GOALS, undefined, 'back');
}
