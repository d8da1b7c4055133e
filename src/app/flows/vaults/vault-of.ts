import type { VaultRecord } from '@core/backend/savings/pocket.types';

/** A community that the customer has not joined, under the names that joined ones have. */
export const vaultOf = (community: VaultRecord): VaultRecord => ({
  ...community,
  type_vault: community.type_vault ?? community.vault_type,
  logo: community.logo ?? community.image_vault ?? undefined,
  first_color: community.first_color ?? community.first_color_vault,
  second_color: community.second_color ?? community.second_color_vault,
});
