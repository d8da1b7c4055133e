import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { COMMUNITY } from '@core/navigation/pages/communities';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';

/** The store as one of the customer's communities. No menu leads there. */
@Injectable({ providedIn: 'root' })
export class StoreCommunity {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly storage = inject(StorageProvider);
  private readonly modals = inject(ModalProvider);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  /** Nothing when there is none, or when nobody knows. */
  async getBazarCommunity(): Promise<VaultRecord | undefined> {
    const vaults = await this.busy.run(() => this.pockets.getListCommunityActive()).catch(() => undefined);
    return vaults?.find(({ type_vault }) => type_vault === VaultType.BAZAR);
  }

  /** Introduced on the first visit, and as long as there is nothing else to show. */
  async openBazar(): Promise<void> {
    const community = await this.getBazarCommunity();
    const introduced = await this.storage.get(StorageKeys.StoreIntroduced).catch(() => '');
    if (!(introduced === '1' && community) && !(await this.introduce())) return;
    if (!community) return;
    const from = { action: 'CAMBIO_TERMINOS', isHome: true, isAlly: true, isChest: false };
    await this.moves.open(COMMUNITY, { community, ...from });
  }

  private async introduce(): Promise<boolean> {
    const { ModalBazarComponent: component } = await import('./modal-bazar.component');
    const modal = await this.modals.present({ component });
    await this.storage.set(StorageKeys.StoreIntroduced, '1');
    const { data } = await modal.onWillDismiss<{ openBazar?: true }>();
    return data?.openBazar === true;
  }
}
