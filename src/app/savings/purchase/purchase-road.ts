import { inject, Injectable } from '@angular/core';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { Operation } from '@core/backend/money/operation';
import type { GoalRecord, VaultId, VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { GOAL_COSTS } from '@core/navigation/pages/savings';
import { arriveFrom } from '@core/overlays/arrive-from';
import { ModalProvider } from '@core/overlays/modal.provider';
import { isShared } from '../goals/goal-amounts';
import { DeliveryPicker } from './delivery-picker';

const TO_A_POSTAL_ADDRESS = 1;

/**
 * Buys the product that a reached goal was saved for: where it goes, what that costs, and the PIN. The road
 * ends wherever the customer turns back; then the answer is false.
 */
@Injectable({ providedIn: 'root' })
export class PurchaseRoad {
  private readonly delivery = inject(DeliveryPicker);
  private readonly modals = inject(ModalProvider);
  private readonly moves = inject(Moves);

  async run(goal: GoalRecord, community?: VaultRecord): Promise<boolean> {
    const address = await this.delivery.choose(
      goal.type_address === TO_A_POSTAL_ADDRESS ? 'postal' : 'email',
    );
    if (!address) return false;
    const id_address = address.user_address_id;
    // A page says first what the partner pays, and goes on with `pay`.
    return isShared(goal)
      ? this.moves.open(GOAL_COSTS, { community, goal, id_address })
      : this.pay(goal, id_address, community);
  }

  /** From the costs on, for who knows where the product goes. */
  async pay(goal: GoalRecord, id_address: VaultId, community?: VaultRecord): Promise<boolean> {
    const { costs, hasLeft = false } = (await this.askCosts(goal, community)) ?? {};
    if (!costs) return hasLeft;
    const { ConfirmMarketplaceComponent } = await import('./confirm-marketplace.component');
    const modal = await this.modals.present({
      component: ConfirmMarketplaceComponent,
      componentProps: { goal, community, costs, id_address },
      ...arriveFrom('bottom'),
    });
    return (await modal.onWillDismiss<true | undefined>()).data === true;
  }

  private async askCosts({ balance }: GoalRecord, community?: VaultRecord) {
    const { ModalCostsComponent } = await import('./modal-costs.component');
    const modal = await this.modals.present({
      component: ModalCostsComponent,
      componentProps: {
        amount: balance,
        operation_id: Operation.PAY_USER_MERCHANT_GOAL,
        shop: community?.name_vault ?? '',
      },
    });
    return (await modal.onWillDismiss<Partial<CostQuote> & { hasLeft?: true }>()).data;
  }
}
