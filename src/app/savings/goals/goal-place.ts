import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import type { GoalPlace } from '@core/navigation/pages/savings';

/** What the pages of a vault's goals are given. */
export const placeIn = (vault: VaultRecord): GoalPlace => ({
  community: vault,
  type_vault: vault.type_vault === VaultType.ALLY ? 'community' : 'vault',
});
