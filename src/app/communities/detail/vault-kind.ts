import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';

/** What the customer can do with a pocket of their own, or with a community. */
export function kindOf({ type_vault }: VaultRecord) {
  const isStore = type_vault === VaultType.BAZAR;
  return {
    isPocket: type_vault === VaultType.POCKET,
    isStore,
    hasGoals: type_vault !== VaultType.CRYPTO,
    /** Otherwise only the partner gives money back, and lets the customer go. */
    canWithdraw: type_vault !== VaultType.WITHOUT_WITHDRAWAL,
    canLeave: !isStore,
  };
}
