import { Component, inject, input } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { json } from '@core/navigation/page-params';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { ModalProvider } from '@core/overlays/modal.provider';
import type { ViewDidEnter } from '@ionic/angular';
import { CommunityPutTakeMoneyPage, type MoneyWay } from '../detail/put-take-money.page';

/** Money into a community or out of it, at an address of its own. */
@Component({ selector: 'app-community-money', template: '' })
export class CommunityMoneyPage implements ViewDidEnter {
  private readonly modals = inject(ModalProvider);
  private readonly moves = inject(Moves);

  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly action = input<MoneyWay>('METER_PLATA');

  async ionViewDidEnter(): Promise<void> {
    const modal = await this.modals.present({
      component: CommunityPutTakeMoneyPage,
      componentProps: { action: this.action(), community: this.community() },
    });
    const { role } = await modal.onDidDismiss();
    // A link or the end of the session leaves no role, and has led elsewhere.
    if (role) await this.moves.back(COMMUNITIES);
  }
}
