import { Injectable } from '@angular/core';
import { LOANS } from '@core/navigation/pages/loans';
import { ConfirmCostStrategy } from '@flows/steps/confirm-cost.strategy';

/** Leaves for the loans. */
@Injectable({ providedIn: 'root' })
export class LoanPaymentCostStrategy extends ConfirmCostStrategy {
  /** Awaited: who does not want to pay the tax goes on from there. */
  override async onCancel(): Promise<false> {
    await this.moves.toRoot(LOANS, undefined, 'back');
    return false;
  }
}
