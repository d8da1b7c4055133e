import { inject, Injectable } from '@angular/core';
import { LoanVisits } from '@flows/loans/loan-visits';
import { SendMoneyCostStrategy } from '@flows/steps/send-money-cost.strategy';

/** Leaves for the loans, or for the partner whose loan it is. */
@Injectable({ providedIn: 'root' })
export class LoanPaymentCostStrategy extends SendMoneyCostStrategy {
  private readonly visits = inject(LoanVisits);

  /** Awaited: who does not want to pay the tax goes on from there. */
  override async onCancel(): Promise<false> {
    await this.moves.toRoot(await this.visits.overview(), undefined, 'back');
    return false;
  }
}
