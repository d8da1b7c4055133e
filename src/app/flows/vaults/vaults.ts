import { inject, Injectable } from '@angular/core';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES, COMMUNITY, PARTNER_CREDIT } from '@core/navigation/pages/communities';
import { HOME } from '@core/navigation/pages/roots';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { PartnerGate } from './partner-gate';

/** The registration with the crypto partner is not active yet. */
export const INACTIVE = 3;

const COMMUNITY_TYPES: readonly number[] = [
  VaultType.ALLY,
  VaultType.CRYPTO,
  VaultType.CREDIT,
  VaultType.WITHOUT_WITHDRAWAL,
];

/** Neither a pocket of the customer's own nor a store. */
export const isCommunity = ({ type_vault }: VaultRecord): boolean => COMMUNITY_TYPES.includes(type_vault);

/** Ways to the pockets of the customer, and to the communities that they have joined. */
@Injectable({ providedIn: 'root' })
export class Vaults {
  private readonly moves = inject(Moves);
  private readonly partner = inject(PartnerGate);
  private readonly storage = inject(StorageProvider);

  /** From the home, or else from a list. */
  async open(vault: VaultRecord, isHome = false): Promise<void> {
    await this.storage.set(StorageKeys.IsFund, !!vault.isconfama);
    if (vault.type_vault === VaultType.CREDIT) {
      await this.storage.set(StorageKeys.Community, vault);
      await this.moves.open(PARTNER_CREDIT);
    } else if (vault.type_vault === VaultType.CRYPTO && vault.vault_status === INACTIVE) {
      await this.partner.open(vault.vault_id, isHome ? HOME : COMMUNITIES);
    } else {
      await this.moves.open(COMMUNITY, detailOf(vault, isHome));
    }
  }

  /** Back to where a flow began. */
  returnTo = (vault: VaultRecord, isHome = false): Promise<boolean> =>
    this.moves.returnTo(COMMUNITY, detailOf(vault, isHome));
}

function detailOf(community: VaultRecord, isHome: boolean) {
  const isChest = community.type_vault === VaultType.POCKET;
  return { community, action: 'TIENE_COFRES', isHome, isAlly: !isChest, isChest };
}
