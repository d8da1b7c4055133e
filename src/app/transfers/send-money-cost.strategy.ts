import { inject, Injectable } from '@angular/core';
import { CashProvider } from '@core/backend/money/cash.provider';
import type { CostQuote } from '@core/backend/money/cost-quote';
import type { VaultId } from '@core/backend/savings/pocket.types';
import { sessionSignal } from '@core/session/session-signal';
import { ConfirmCostStrategy } from '@flows/steps/confirm-cost.strategy';

/** Quotes money sent to a customer, and answers the summary with the accepted quote. */
@Injectable({ providedIn: 'root' })
export class SendMoneyCostStrategy extends ConfirmCostStrategy {
  private readonly cash = inject(CashProvider);
  private readonly quote = sessionSignal<CostQuote | undefined>(() => undefined);

  async getCost(amount: number, operation_id: number, pocket_id?: VaultId | null): Promise<CostQuote> {
    this.quote.set(undefined);
    const quote = await this.cash.getCost({ amount, operation_id, pocket_id });
    this.quote.set(quote);
    return quote;
  }

  override onContinue(): unknown {
    return this.modals.dismiss(this.quote());
  }
}
