import { inject, Injectable, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { GoalRecord } from '@core/backend/savings/pocket.types';
import { AlertService } from '@core/messages/alert.service';
import { cancel } from '@core/messages/alerts/alert-options';
import { Changes } from '@core/messages/changes';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { IdleProvider } from '@core/session/idle.provider';

/** Makes, changes and ends goals; every figure that follows from them is renewed. */
@Injectable({ providedIn: 'root' })
export class GoalChanges {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly idle = inject(IdleProvider);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(Changes);
  private readonly queries = inject(QUERY_CLIENT);

  /** So many were tried. What was known of a goal before the last one may not hold any more. */
  readonly count = signal(0);

  /**
   * The answer to a change that was made; nothing otherwise. `look` leads to where the customer sees what
   * became of it, when no answer came.
   */
  async make<Answer>(
    change: () => Promise<Answer>,
    look: () => unknown,
    refused: (failure: unknown) => Promise<void> = this.texts.tellRetry,
  ): Promise<{ answer: Answer } | undefined> {
    const made = await this.changes.make(change, {
      where: 'GoalChanges.make',
      advice: 'Mira cómo están tus metas antes de intentarlo de nuevo.',
      refused: (failure) => this.idle.expireIfRefused(failure) ?? refused(failure),
      look,
    });
    this.count.update((count) => count + 1);
    void moneyMoved(this.queries);
    return made;
  }

  /** Asks first. The money of the goal goes back to where it came from. */
  askRemoval = (
    { goal_id }: GoalRecord,
    question: 'eliminar-meta' | 'eliminar-meta-marketplace',
    { removed, look }: { removed: () => unknown; look: () => unknown },
  ): Promise<void> => {
    const remove = async () => {
      const made = await this.make(() => this.pockets.cancelGoal({ goal_id }), look, this.tellTrouble);
      if (made) await removed();
    };
    return this.texts.show(question, {
      buttons: [cancel('Volver'), { text: 'Eliminar', handler: () => void remove() }],
    });
  };

  /** A refusal where there is nothing to type anew. */
  tellTrouble = (): Promise<void> => this.texts.show('error:generico');
}
