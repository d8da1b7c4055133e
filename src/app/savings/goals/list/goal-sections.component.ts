import { Component, computed, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { GoalListItem, VaultRecord } from '@core/backend/savings/pocket.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import {
  GOAL_DETAIL,
  GOAL_FORM,
  GOAL_HISTORY,
  type GoalPlace,
  VAULT_GOAL_DETAIL,
} from '@core/navigation/pages/savings';
import { Busy } from '@core/overlays/busy';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { injectQuery } from '@core/query/query';
import { SavingsQueries } from '@core/query/savings.queries';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import plus from '@phosphor-icons/core/bold/plus-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { JoinedPipe } from '@ui/pipes/joined.pipe';
import { GoalEnds } from '../ends/goal-ends';
import { GoalSectionComponent } from './goal-section.component';

const CURRENT = 1;
const SAVED = 2;

/** The goals of a pocket or community, or those outside of them, and the ways on from here. */
@Component({
  selector: 'app-goal-sections',
  imports: [
    FailureStateComponent,
    GoalSectionComponent,
    IconComponent,
    JoinedPipe,
    MoneyComponent,
    SkeletonComponent,
    VaultColoursDirective,
  ],
  templateUrl: './goal-sections.component.html',
  host: { class: 'block px-screen pt-4 pb-8' },
})
export class GoalSectionsComponent {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly savings = inject(SavingsQueries);
  private readonly ends = inject(GoalEnds);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  readonly community = input<VaultRecord>();
  readonly type_vault = input<GoalPlace['type_vault']>();

  protected readonly plus = plus;
  protected readonly query = injectQuery(() => this.savings.goals(this.community()?.vault_id));
  protected readonly current = computed(() => this.having(CURRENT));
  protected readonly saved = computed(() => this.having(SAVED));
  private readonly place = computed(() => ({ community: this.community(), type_vault: this.type_vault() }));

  /** How much of the goal is saved, 0 to 1. */
  protected shareOf = ({ goal_saving, goal_totalbalance }: GoalListItem): number =>
    goal_totalbalance ? Math.min(goal_saving / goal_totalbalance, 1) : 0;

  protected create = () =>
    this.moves.open(
      GOAL_FORM,
      this.community()
        ? { ...this.place(), action: 'create' }
        : { action: 'create', goal_id: '', back: 'list' },
    );

  protected showCurrent = ({ goal_id }: GoalListItem) =>
    this.community()
      ? this.moves.open(VAULT_GOAL_DETAIL, { ...this.place(), goal_id })
      : this.moves.open(GOAL_DETAIL, { goal_id, action: 'detail', back: 'list' });

  protected readonly showSaved = oneAtATime(async ({ goal_id }: GoalListItem) => {
    try {
      const answer = await this.busy.run(() => this.pockets.getDetailGoal({ goal_id }));
      const goal = answer?.list.at(0);
      if (goal) await this.ends.show(goal, this.community());
      // It is gone on another phone.
      else if (answer) await this.query().refetch();
    } catch (failure) {
      captureException('GoalListPage.openModalGoalSaved', failure);
      await this.alerts.fromError(failure);
    }
  });

  protected showHistory = () => this.moves.open(GOAL_HISTORY, { community: this.community() });

  private having = (status: number): GoalListItem[] =>
    this.query().data?.filter(({ goal_status }) => goal_status === status) ?? [];
}
