import { inject, Injectable } from '@angular/core';
import { refusedAs } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { GoalExistenceStatus } from '@core/backend/savings/pocket.types';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { Moves } from '@core/navigation/moves';
import { FIRST_GOAL, GOALS } from '@core/navigation/pages/savings';
import { Busy } from '@core/overlays/busy';

/** The goals of the customer, or the first one's creation. */
@Injectable({ providedIn: 'root' })
export class GoalsDeepLinkStrategy implements DeepLinkStrategy {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  async resolve(): Promise<void> {
    const none = refusedAs({ goal_status: GoalExistenceStatus.NONE });
    const goals = await this.busy.run(() => this.pockets.validateGoalExists().catch(none));
    if (!goals) return;
    if (goals.goal_status !== GoalExistenceStatus.NONE) await this.moves.open(GOALS);
    else await this.moves.open(FIRST_GOAL, { goal_id: '', action: 'create' });
  }
}
