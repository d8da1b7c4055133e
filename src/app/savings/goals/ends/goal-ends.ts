import { inject, Injectable } from '@angular/core';
import { type GoalRecord, GoalStatus, type VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { GOAL_FORM } from '@core/navigation/pages/savings';
import { ModalProvider } from '@core/overlays/modal.provider';
import { placeIn } from '@flows/vaults/goal-places';
import { PurchaseRoad } from '../../purchase/purchase-road';
import { GoalWays } from '../goal-ways';
import { GoalExpiredComponent } from './goal-expired.component';
import { GoalSavedPage } from './goal-saved.page';

/**
 * What the customer did with a goal that is over. After "pop" the goal itself tells what became of it. Who
 * only turns back closes its modal with nothing.
 */
export type GoalEnd = 'buy' | 'enjoyed' | 'released' | 'renew' | 'removed' | 'pop';

/** Covers a goal that is reached or out of time, and goes on with what the customer wants of it. */
@Injectable({ providedIn: 'root' })
export class GoalEnds {
  private readonly modals = inject(ModalProvider);
  private readonly purchase = inject(PurchaseRoad);
  private readonly ways = inject(GoalWays);
  private readonly moves = inject(Moves);

  /** "back" when the customer just turned back. */
  async show(goal: GoalRecord, community?: VaultRecord): Promise<GoalEnd | 'back' | undefined> {
    const modal = await this.modals.present(
      goal.status === GoalStatus.EXPIRED
        ? { component: GoalExpiredComponent, componentProps: { goal } }
        : { component: GoalSavedPage, componentProps: { goal, community } },
    );
    const { data, role } = await modal.onWillDismiss<{ end: GoalEnd } | undefined>();
    const hasLed = data && (await this.goOn(data.end, goal, community));
    // Who turned back from the purchase finds the goal as it was.
    if (data?.end === 'buy' && !hasLed) return 'pop';
    // A link or the end of the session leaves no role.
    return data?.end ?? (role ? 'back' : undefined);
  }

  private async goOn(end: GoalEnd, goal: GoalRecord, vault?: VaultRecord): Promise<unknown> {
    switch (end) {
      case 'buy':
        return this.purchase.run(goal, vault);
      case 'enjoyed':
      case 'released':
        return this.ways.afterEnd(goal, vault);
      case 'removed':
        return this.ways.toNext(goal, vault);
      case 'renew':
        return this.moves.open(GOAL_FORM, {
          ...(vault && placeIn(vault)),
          action: 'expired',
          goal,
          back: 'list',
        });
      case 'pop':
        return undefined;
    }
  }
}
