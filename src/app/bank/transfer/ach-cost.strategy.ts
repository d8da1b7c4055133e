import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { Operation } from '@core/backend/money/operation';
import type { VaultId } from '@core/backend/savings/pocket.types';
import { SendMoneyCostStrategy } from '@flows/steps/send-money-cost.strategy';

/** The network of the banks, as the cost service knows it. */
export const BANK_NETWORK = { operation_id: Operation.ACH_TRANSFER, correspondent_id: 2 };

@Injectable({ providedIn: 'root' })
export class AchCostStrategy extends SendMoneyCostStrategy {
  private readonly cash = inject(FacadeApi).cashProvider;

  getCost = (amount: number, operation_id: number, pocket_id?: VaultId | null): Promise<CostQuote> =>
    this.cash.getCost({ ...BANK_NETWORK, amount, operation_id, pocket_id });
}
