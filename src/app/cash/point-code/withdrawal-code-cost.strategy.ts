import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { CostQuote } from '@core/backend/money/cost-quote';
import type { VaultId } from '@core/backend/savings/pocket.types';
import { sessionSignal } from '@core/session/session-signal';
import { ConfirmCostStrategy } from '@flows/steps/confirm-cost.strategy';

/** The correspondent that asks has costs of its own. */
@Injectable({ providedIn: 'root' })
export class WithdrawalCodeCostStrategy extends ConfirmCostStrategy {
  private readonly cash = inject(FacadeApi).cashProvider;
  private readonly correspondentId = sessionSignal<number | undefined>(() => undefined);

  getCustomProps = ({ correspondentId }: { correspondentId?: number }): void =>
    this.correspondentId.set(correspondentId);

  getCost = (amount: number, operation_id: number, pocket_id?: VaultId | null): Promise<CostQuote> =>
    this.cash.getCost({ amount, operation_id, pocket_id, correspondent_id: this.correspondentId() });
}
