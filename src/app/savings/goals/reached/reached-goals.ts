import { inject, Injectable } from '@angular/core';
import type { GoalRecord, VaultRecord } from '@core/backend/savings/pocket.types';
import { ModalProvider } from '@core/overlays/modal.provider';
import { PurchaseRoad } from '../../purchase/purchase-road';
import { GoalWays } from '../goal-ways';
import { type GoalSavedAction, GoalSavedPage } from './goal-saved.page';

/** Shows a reached goal, and goes on with what the customer wants of it. */
@Injectable({ providedIn: 'root' })
export class ReachedGoals {
  private readonly modals = inject(ModalProvider);
  private readonly ways = inject(GoalWays);
  private readonly purchase = inject(PurchaseRoad);

  /** "back" when the customer just turned back. */
  async show(goal: GoalRecord, community?: VaultRecord): Promise<GoalSavedAction | 'back' | undefined> {
    const modal = await this.modals.present({
      component: GoalSavedPage,
      componentProps: { goal, community },
    });
    const { data, role } = await modal.onWillDismiss<{ action: GoalSavedAction } | undefined>();
    const action = data?.action ?? (role ? 'back' : undefined);
    if (action === 'buy') await this.purchase.run(goal, community);
    if (action === 'enjoyed' || action === 'released') await this.ways.afterEnd(goal, community);
    return action;
  }
}
