import { inject, Injectable } from '@angular/core';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { WITHDRAWAL_AMOUNT } from '@core/navigation/pages/cash';
import { PageOriginStrategy } from '@flows/steps/page-origin.strategy';
import { WithdrawalSteps } from './withdrawal-steps';

/** The least that is paid out. */
export const MIN_AMOUNT = 20_000;

@Injectable({ providedIn: 'root' })
export class WithdrawalOriginStrategy extends PageOriginStrategy {
  private readonly steps = inject(WithdrawalSteps);

  setDsiabled = ({ balance }: PocketBalance): boolean => balance < MIN_AMOUNT;

  async onContinue(pocket: PocketBalance): Promise<void> {
    this.steps.choose(pocket);
    await this.moves.open(WITHDRAWAL_AMOUNT);
  }

  override onBack(): void {
    this.steps.clear();
    super.onBack();
  }

  override onCancel(): void {
    this.steps.clear();
    super.onCancel();
  }
}
