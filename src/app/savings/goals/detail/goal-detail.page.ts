import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { type GoalRecord, GoalStatus, GoalType, type VaultRecord } from '@core/backend/savings/pocket.types';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { formatDate } from '@core/format/dates';
import { AlertService } from '@core/messages/alert.service';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { id, json } from '@core/navigation/page-params';
import { GOAL_FORM, type GoalPlace, type VAULT_GOAL_DETAIL } from '@core/navigation/pages/savings';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import type { ViewWillEnter } from '@ionic/angular';
import question from '@phosphor-icons/core/bold/question-bold.svg' with { loader: 'text' };
import timer from '@phosphor-icons/core/bold/timer-bold.svg' with { loader: 'text' };
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import { JoinedPipe } from '@ui/pipes/joined.pipe';
import { GoalEnds } from '../ends/goal-ends';
import { allSaving, partnerSaving, progressOf } from '../goal-amounts';
import { GoalChanges } from '../goal-changes';
import { GoalWays } from '../goal-ways';
import { GoalMoney } from '../money/goal-money';
import { CircleProgressComponent } from './circle-progress.component';

/** One goal, and all that can be done with its money. */
@Component({
  selector: 'app-goal-detail-community',
  imports: [
    CircleProgressComponent,
    ContentComponent,
    FailureStateComponent,
    FooterComponent,
    HeaderTransparentComponent,
    IconComponent,
    JoinedPipe,
    MoneyComponent,
    TavloHeaderComponent,
    VaultColoursDirective,
  ],
  templateUrl: './goal-detail.page.html',
})
export class GoalDetailCommunityPage implements Takes<typeof VAULT_GOAL_DETAIL>, ViewWillEnter {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly analytics = inject(AnalyticsProvider);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(GoalChanges);
  private readonly ends = inject(GoalEnds);
  private readonly money = inject(GoalMoney);
  private readonly ways = inject(GoalWays);
  private readonly moves = inject(Moves);

  readonly goal_id = input.required({ transform: id });
  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly type_vault = input<GoalPlace['type_vault']>();
  readonly back = input<'list'>();

  protected readonly icons = { question, timer };
  /** What is known stays on screen while it is asked for again, but not once it was changed. */
  protected readonly goal = linkedSignal<unknown, GoalRecord | undefined>({
    source: () => [this.goal_id(), this.changes.count()],
    computation: () => undefined,
  });
  protected readonly hasFailed = signal(false);
  /** Money has moved since this goal was last seen. */
  protected readonly hasMoved = linkedSignal({ source: this.goal_id, computation: () => false });
  private last?: Promise<unknown>;

  protected readonly amounts = computed(() => {
    const goal = this.goal()!;
    return { saved: allSaving(goal), partner: partnerSaving(goal), progress: progressOf(goal) };
  });
  protected readonly isDeal = computed(() => this.goal()?.type_goal === GoalType.DEAL);
  protected readonly limit = computed(() => formatDate(this.goal()?.limit_date, 'DD/MM/YY'));

  constructor() {
    void this.analytics.trackScreen('MetaDetalle');
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    void this.load();
  }

  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    const isHere = this.moves.here();
    const answer = (this.last = this.pockets.getDetailGoal({ goal_id: this.goal_id()! }));
    // An earlier answer that comes late tells what was.
    const isWanted = () => isHere() && this.last === answer;
    try {
      const [goal] = (await answer).list;
      if (!isWanted()) return;
      this.goal.set(goal);
      this.hasMoved.set(false);
    } catch (failure) {
      if (isWanted()) this.hasFailed.set(!(failure instanceof SessionEnded));
      return;
    }
    void this.follow(this.goal());
  }

  /** What covers a goal that is over; two loads at once cover it once. */
  private readonly follow = oneAtATime(async (goal?: GoalRecord) => {
    const isOver = goal?.status === GoalStatus.REACHED || goal?.status === GoalStatus.EXPIRED;
    if (goal && !isOver) return;
    const end = goal ? await this.ends.show(goal, this.community()) : 'back';
    if (end === 'back') await this.leave();
    // Not awaited, so that this is over when it has come.
    if (end === 'pop') void this.load();
  });

  protected readonly openModalOptions = oneAtATime(async () => {
    const visit = await this.money.choose(this.goal()!, this.community());
    // Nobody may take the figures of before for those of now.
    if (visit?.move) this.goal.set(undefined);
    if (visit?.move === 'made') this.hasMoved.set(true);
    if (visit) await this.load();
  });

  protected explainPartner = () => this.texts.show('informacion-coahorro');

  protected editGoal(): void {
    const place = { community: this.community(), type_vault: this.type_vault() };
    if (this.goal())
      void this.moves.open(GOAL_FORM, { ...place, action: 'edit', goal: this.goal(), back: 'list' });
  }

  protected leave(): Promise<boolean> {
    const vault = this.community();
    return vault || this.back() === 'list' ? this.ways.toGoals(vault) : this.moves.goHome('back');
  }
}
