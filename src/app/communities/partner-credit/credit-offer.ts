import { inject, Injectable } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES, OPEN_COMMUNITY } from '@core/navigation/pages/communities';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';

/** The community whose credit the customer applies for. */
@Injectable({ providedIn: 'root' })
export class CreditOffer {
  private readonly moves = inject(Moves);
  private readonly kept = new StoredRecord<VaultRecord>(inject(StorageProvider), StorageKeys.CommunityToJoin);

  async read(): Promise<VaultRecord | undefined> {
    const community = await this.kept.read();
    return community.vault_id === undefined ? undefined : (community as VaultRecord);
  }

  /** Gives the application up, back to what the community offers. */
  leave = async (): Promise<unknown> => {
    const community = await this.read();
    return community
      ? this.moves.returnTo(OPEN_COMMUNITY, {
          community,
          action: 'NO_TIENE_COFRES',
          vault_id: community.vault_id,
        })
      : this.moves.toRoot(COMMUNITIES, {}, 'back');
  };
}
