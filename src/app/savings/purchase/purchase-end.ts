import { inject, Injectable } from '@angular/core';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { GOAL, GOALS, VAULT_GOALS } from '@core/navigation/pages/savings';
import { Vaults } from '@flows/vaults/vaults';

/** Where the customer goes from the goal that paid for a product. */
@Injectable({ providedIn: 'root' })
export class PurchaseEnd {
  private readonly moves = inject(Moves);
  private readonly vaults = inject(Vaults);

  goOn(vault?: VaultRecord): Promise<boolean> {
    if (!vault) return this.moves.toRoot(GOAL, { goal_id: '', action: 'create' });
    const hasOwnPage = vault.type_vault === VaultType.ALLY || vault.type_vault === VaultType.POCKET;
    return hasOwnPage ? this.vaults.returnTo(vault) : this.showGoals(vault);
  }

  /** There the customer sees whether the goal still holds its money. */
  showGoals = (vault?: VaultRecord): Promise<boolean> =>
    vault
      ? this.moves.returnTo(VAULT_GOALS, {
          community: vault,
          type_vault: vault.type_vault === VaultType.ALLY ? 'community' : 'vault',
        })
      : this.moves.toRoot(GOALS, undefined, 'back');
}
