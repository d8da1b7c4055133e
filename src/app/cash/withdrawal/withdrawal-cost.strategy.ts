import { inject, Injectable } from '@angular/core';
import { NothingSaid } from '@core/backend/client/failure';
import { CashProvider } from '@core/backend/money/cash.provider';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { OTPRetiroProvider } from '@core/backend/money/otp-retiro.provider';
import type { VaultId } from '@core/backend/savings/pocket.types';
import { Changes } from '@core/messages/changes';
import { WITHDRAWAL_CODE } from '@core/navigation/pages/cash';
import { ConfirmCostStrategy } from '@flows/steps/confirm-cost.strategy';
import { WithdrawalSteps } from './withdrawal-steps';

/** Who accepts the costs gets the code; no PIN is asked for. */
@Injectable({ providedIn: 'root' })
export class WithdrawalCostStrategy extends ConfirmCostStrategy {
  private readonly cash = inject(CashProvider);
  private readonly codes = inject(OTPRetiroProvider);
  private readonly changes = inject(Changes);
  private readonly steps = inject(WithdrawalSteps);

  getCost = (amount: number, operation_id: number, pocket_id?: VaultId | null): Promise<CostQuote> =>
    this.cash.getCost({
      amount,
      operation_id,
      pocket_id,
      correspondent_id: this.steps.correspondent?.third_party_id,
    });

  override async onContinue({ costs }: CostQuote): Promise<true | undefined> {
    const pocket_id = this.steps.pocket?.pocket_id || undefined;
    const made = await this.changes.make(
      async () => {
        const code = await this.codes.createOTP({ amount: costs.amount!, pocket_id });
        if (!code) throw new NothingSaid(200);
      },
      { advice: 'Vuelve a entrar a Retirar: si tu código se creó, lo verás allí.' },
    );
    if (!made) return undefined;
    void this.moves.toRoot(WITHDRAWAL_CODE);
    return true;
  }

  override onCancel(): unknown {
    this.steps.clear();
    return super.onCancel();
  }
}
