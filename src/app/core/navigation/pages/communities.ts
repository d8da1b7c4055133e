import type { VaultId, VaultRecord } from '../../backend/savings/pocket.types';
import { homePage } from '../page';

export const COMMUNITIES = homePage('community-list');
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
