import type { VaultId, VaultRecord } from '../../backend/savings/pocket.types';
import { homePage } from '../page';

/** With `addCommunity` at those that the customer may join. */
export const COMMUNITIES = homePage<{ addCommunity?: boolean }>('community-list');
/** The community of the partner who lends money; it is kept under `community` in the preferences. */
export const PARTNER_CREDIT = homePage('rirur');
export const COMMUNITY = homePage<{
  community: VaultRecord;
  action?: string;
  isHome?: boolean;
  isAlly?: boolean;
  isChest?: boolean;
}>('community-list/community-details-active');
/** The crypto partner looks at the application of a customer. */
export const CRYPTO_PENDING = homePage('mundo-cripto/registration-pending');
export const COMMUNITY_TERMS = homePage<{
  community: VaultRecord;
  action?: string;
  vault_id?: VaultId;
  isRegister?: boolean;
}>('community-list/community-details-active/community-terms');
