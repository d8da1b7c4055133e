import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { GoalExistenceStatus } from '@core/backend/savings/pocket.types';
import { refusedAs } from '@core/backend/client/readers';
import { Busy } from '@core/overlays/busy';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { NavController } from '@ionic/angular/nav-controller';

/** The goals of the customer, or the first one's creation. */
@Injectable({ providedIn: 'root' })
export class GoalsDeepLinkStrategy implements DeepLinkStrategy {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly busy = inject(Busy);
  private readonly nav = inject(NavController);

  async resolve(): Promise<void> {
    const none = refusedAs({ goal_status: GoalExistenceStatus.NONE });
    const goals = await this.busy.run(() => this.pockets.validateGoalExists().catch(none));
    if (!goals) return;
    if (goals.goal_status !== GoalExistenceStatus.NONE) {
      await this.nav.navigateForward('/dashboard-menu/home/goal-list');
    } else {
      const queryParams = { goal_id: '', action: 'create' };
      await this.nav.navigateForward('/dashboard-menu/home/goal', { queryParams });
    }
  }
}
