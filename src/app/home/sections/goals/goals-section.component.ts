import { Component, inject } from '@angular/core';
import { NothingSaid } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { GoalExistenceStatus, type GoalListItem } from '@core/backend/savings/pocket.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { TROUBLE } from '@core/messages/trouble';
import { Moves } from '@core/navigation/moves';
import { FIRST_GOAL, GOAL_DETAIL, type GoalPlace, GOALS } from '@core/navigation/pages/savings';
import { Busy } from '@core/overlays/busy';
import { injectQuery } from '@core/query/query';
import { SavingsQueries } from '@core/query/savings.queries';
import { GoalPlaces } from '@flows/vaults/goal-places';
import { MoneyComponent } from '@ui/money/money.component';
import { JoinedPipe } from '@ui/pipes/joined.pipe';
import { SectionOfferComponent } from '../section-offer.component';
import { SectionWaitComponent } from '../section-wait.component';
import { SeeMoreComponent } from '../see-more.component';

/** What the customer saves for, apart from pockets and communities. */
@Component({
  selector: 'app-goals-section',
  imports: [JoinedPipe, MoneyComponent, SectionOfferComponent, SectionWaitComponent, SeeMoreComponent],
  templateUrl: './goals-section.component.html',
})
export class GoalsSectionComponent {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);
  private readonly places = inject(GoalPlaces);

  protected readonly query = injectQuery(inject(SavingsQueries).goals);

  protected showGoals = () => this.moves.open(GOALS);
  protected goGoal = ({ goal_id }: GoalListItem) => this.openGoal(goal_id);

  /** In percent. */
  protected shareOf = ({ goal_saving, goal_totalbalance }: GoalListItem): number =>
    goal_totalbalance ? Math.min(goal_saving / goal_totalbalance, 1) * 100 : 0;

  /** There may be a goal of the older kind, or one that has just begun. */
  protected async validarExisteMeta(): Promise<unknown> {
    try {
      const goal = await this.busy.run(() => this.pockets.validateGoalExists());
      if (!goal) return undefined;
      const { goal_status, goal_id } = goal;
      if (goal_status === GoalExistenceStatus.NONE)
        return await this.moves.open(FIRST_GOAL, { goal_id: '', action: 'create' });
      if (goal_id && goal_status === GoalExistenceStatus.NEW) {
        const place = await this.busy.run(() => this.places.find(goal_id));
        return place && (await this.openGoal(goal_id, place));
      }
      if (goal_id && goal_status === GoalExistenceStatus.OLD)
        return await this.moves.open(FIRST_GOAL, { goal_id, action: 'update' });
      throw new NothingSaid();
    } catch (failure) {
      return this.alerts.fromError(failure, TROUBLE);
    }
  }

  private openGoal = (goal_id: number, place?: GoalPlace) =>
    this.moves.open(GOAL_DETAIL, { ...place, goal_id, action: 'detail' });
}
