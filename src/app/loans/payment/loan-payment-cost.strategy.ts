import { Injectable } from '@angular/core';
import { LOANS } from '@core/navigation/pages/loans';
import { ConfirmCostStrategy } from '@flows/steps/confirm-cost.strategy';

/** Leaves for the loans. */
@Injectable({ providedIn: 'root' })
export class LoanPaymentCostStrategy extends ConfirmCostStrategy {
  override onCancel(): false {
    void this.moves.toRoot(LOANS, undefined, 'back');
    return false;
  }
}
