import { inject, Injectable } from '@angular/core';
import { failureText } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { GoalRecord, VaultRecord } from '@core/backend/savings/pocket.types';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertService } from '@core/messages/alert.service';
import { cancel } from '@core/messages/alerts/alert-options';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import { GOALS } from '@core/navigation/pages/savings';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { Vaults } from '@flows/vaults/vaults';

/** Makes, changes and ends goals; every figure that follows from them is renewed. */
@Injectable({ providedIn: 'root' })
export class GoalChanges {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertService);
  private readonly changes = inject(Changes);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly moves = inject(Moves);
  private readonly vaults = inject(Vaults);

  /** The answer to a change that was made. Nothing otherwise: then the customer has read what became of it. */
  async make<Answer>(change: () => Promise<Answer>): Promise<{ answer: Answer } | undefined> {
    const made = await this.changes.make(change, {
      advice: 'Mira cómo está tu meta antes de intentarlo de nuevo.',
      refused: (failure) => this.device.idleProvider.expireIfRefused(failure) ?? this.tell(failure),
    });
    void moneyMoved(this.queries);
    return made;
  }

  /** Asks first. The money of the goal goes back to where it came from. */
  askRemoval = (
    { goal_id }: GoalRecord,
    question: 'eliminar-meta' | 'eliminar-meta-marketplace',
    removed: () => unknown,
  ): Promise<void> => {
    const remove = async () => {
      if (await this.make(() => this.pockets.cancelGoal({ goal_id }))) await removed();
    };
    return this.device.popProvider.show(question, {
      buttons: [cancel('Volver'), { text: 'Eliminar', handler: () => void remove() }],
    });
  };

  /** To where a goal was that is no more. */
  leave = (goal: GoalRecord, vault?: VaultRecord): Promise<boolean> =>
    vault ? this.vaults.returnTo(withoutGoal(vault, goal)) : this.moves.toRoot(GOALS);

  private tell(failure: unknown): Promise<void> {
    const { title, message } = failureText(failure, 'Hubo un problema');
    return this.alerts.presentErrorAlertTryAgain(title, message, 'Volver a intentarlo');
  }
}

/** What the vault shows until it is loaded again. */
export function withoutGoal(vault: VaultRecord, { balance }: Pick<GoalRecord, 'balance'>): VaultRecord {
  const count_goals = Math.max(0, (vault.count_goals ?? 0) - 1);
  return { ...vault, count_goals, goal_balance: count_goals && (vault.goal_balance ?? 0) - balance };
}
