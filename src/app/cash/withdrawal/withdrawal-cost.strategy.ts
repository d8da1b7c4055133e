import { inject, Injectable } from '@angular/core';
import { NothingSaid } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { CostQuote } from '@core/backend/money/cost-quote';
import type { VaultId } from '@core/backend/savings/pocket.types';
import { Changes } from '@core/messages/changes';
import { WITHDRAWAL_CODE } from '@core/navigation/pages/cash';
import { ConfirmCostStrategy } from '@flows/steps/confirm-cost.strategy';
import { WithdrawalSteps } from './withdrawal-steps';

/** Who accepts the costs gets the code; no PIN is asked for. */
@Injectable({ providedIn: 'root' })
export class WithdrawalCostStrategy extends ConfirmCostStrategy {
  private readonly api = inject(FacadeApi);
  private readonly changes = inject(Changes);
  private readonly steps = inject(WithdrawalSteps);

  /** The one that the summary names: who turns back while it opens has given up theirs in the steps. */
  private pocket?: VaultId | null;

  getCost(amount: number, operation_id: number, pocket_id?: VaultId | null): Promise<CostQuote> {
    this.pocket = pocket_id;
    const correspondent_id = this.steps.correspondent?.third_party_id;
    return this.api.cashProvider.getCost({ amount, operation_id, pocket_id, correspondent_id });
  }

  override async onContinue({ costs }: CostQuote): Promise<true | undefined> {
    const pocket_id = this.pocket || undefined;
    const made = await this.changes.make(
      async () => {
        const code = await this.api.OTPRetiroProvider.createOTP({ amount: costs.amount!, pocket_id });
        if (!code) throw new NothingSaid();
        return code;
      },
      {
        where: 'WithdrawalCostStrategy.onContinue',
        advice: 'Vuelve a entrar a Retirar: si tu código se creó, lo verás allí.',
      },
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
