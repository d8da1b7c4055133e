import { Injectable } from '@angular/core';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { ConfirmCostStrategy } from './confirm-cost.strategy';

/** Answers with the accepted quote. */
@Injectable({ providedIn: 'root' })
export class SendMoneyCostStrategy extends ConfirmCostStrategy {
  override onContinue(quote: CostQuote): unknown {
    return quote;
  }
}
