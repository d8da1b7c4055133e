import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { type GoalRecord, GoalStatus, GoalType, type VaultRecord } from '@core/backend/savings/pocket.types';
import { FacadeDevice } from '@core/device/facade-device';
import { formatDate } from '@core/format/dates';
import { AlertService } from '@core/messages/alert.service';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { HISTORY } from '@core/navigation/pages/home';
import { GOAL_FORM, type GoalPlace, type VAULT_GOAL_DETAIL } from '@core/navigation/pages/savings';
import { arriveFrom } from '@core/overlays/arrive-from';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import type { ViewWillEnter, ViewWillLeave } from '@ionic/angular';
import question from '@phosphor-icons/core/bold/question-bold.svg' with { loader: 'text' };
import timer from '@phosphor-icons/core/bold/timer-bold.svg' with { loader: 'text' };
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import { SeparadorPipe } from '@ui/pipes/separador.pipe';
import { allSaving, missingIn, partnerSaving, progressOf } from '../goal-amounts';
import { GoalWays } from '../goal-ways';
import { ReachedGoals } from '../reached/reached-goals';
import { CircleProgressComponent } from './circle-progress.component';
import { GoalExpiredComponent } from './goal-expired.component';
import { type GoalOptionAction, GoalOptionsComponent } from './goal-options.component';
import { GoalPutTakeMoneyPage } from './goal-put-take-money.page';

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
    SeparadorPipe,
    TavloHeaderComponent,
    VaultColoursDirective,
  ],
  templateUrl: './goal-detail.page.html',
})
export class GoalDetailCommunityPage
  implements Takes<typeof VAULT_GOAL_DETAIL>, ViewWillEnter, ViewWillLeave
{
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertService);
  private readonly reached = inject(ReachedGoals);
  private readonly ways = inject(GoalWays);
  private readonly moves = inject(Moves);

  readonly goal_id = input.required<string>();
  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly type_vault = input<GoalPlace['type_vault']>();
  readonly back = input<'list'>();

  protected readonly icons = { question, timer };
  protected readonly goal = linkedSignal<string, GoalRecord | undefined>({
    source: this.goal_id,
    computation: () => undefined,
  });
  protected readonly hasFailed = signal(false);
  private isShown = false;

  protected readonly amounts = computed(() => {
    const goal = this.goal()!;
    return { saved: allSaving(goal), partner: partnerSaving(goal), progress: progressOf(goal) };
  });
  protected readonly isDeal = computed(() => this.goal()?.type_goal === GoalType.DEAL);
  protected readonly limit = computed(() => formatDate(this.goal()?.limit_date, 'DD/MM/YY'));

  constructor() {
    void this.device.analytics.trackScreen('MetaDetalle');
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    this.isShown = true;
    void this.load();
  }

  ionViewWillLeave(): void {
    this.isShown = false;
  }

  /** What is known stays on screen until it has come again. */
  protected async load(): Promise<void> {
    const goal_id = this.goal_id();
    this.hasFailed.set(false);
    try {
      const [goal] = (await this.pockets.getDetailGoal({ goal_id })).list;
      if (!this.isShown || goal_id !== this.goal_id()) return;
      this.goal.set(goal);
    } catch (failure) {
      this.hasFailed.set(!(failure instanceof SessionEnded));
      return;
    }
    await this.follow(this.goal());
  }

  /** What covers a goal that is no longer on its way; two loads at once cover it once. */
  private readonly follow = oneAtATime(async (goal?: GoalRecord) => {
    if (!goal) await this.leave();
    else if (goal.status === GoalStatus.EXPIRED) await this.showModalExpired(goal);
    else if (goal.status === GoalStatus.REACHED) await this.showModalAccomplished(goal);
  });

  private async showModalExpired(goal: GoalRecord): Promise<void> {
    const modal = await this.device.modalProvider.present({
      component: GoalExpiredComponent,
      componentProps: { goal, community: this.community(), type_vault: this.type_vault() },
    });
    const { data, role } = await modal.onWillDismiss<{ action: string }>();
    // A link or the end of the session leaves no role.
    if (!data && role) await this.leave();
    if (data?.action === 'pop') void this.load();
  }

  private async showModalAccomplished(goal: GoalRecord): Promise<void> {
    const end = await this.reached.show(goal, this.community());
    if (end === 'back') await this.leave();
    if (end === 'pop') void this.load();
  }

  protected readonly openModalOptions = oneAtATime(async () => {
    const goal = this.goal()!;
    const sheet = await this.device.modalProvider.present({
      component: GoalOptionsComponent,
      componentProps: { goal },
      cssClass: 'sheet',
      htmlAttributes: { 'aria-label': goal.name_goal },
      ...arriveFrom('bottom'),
    });
    const { data } = await sheet.onWillDismiss<{ action: GoalOptionAction }>();
    if (data?.action === 'HISTORIAL') await this.showHistory(goal);
    else if (data) await this.moveMoney(data.action, goal);
  });

  private showHistory(goal: GoalRecord): Promise<boolean> {
    const where = this.community() ? { isGoalVault: true } : { isGoal: true };
    return this.moves.open(HISTORY, { ...where, goal, seleccionadoBotonActividad: true });
  }

  private async moveMoney(action: GoalOptionAction, goal: GoalRecord): Promise<void> {
    const modal = await this.device.modalProvider.present({
      component: GoalPutTakeMoneyPage,
      componentProps: { action, goal, community: this.community(), value_to_goal: missingIn(goal) },
    });
    await modal.onWillDismiss();
    await this.load();
  }

  protected explainPartner = () => this.alerts.presentAlert('informacion-coahorro');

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
