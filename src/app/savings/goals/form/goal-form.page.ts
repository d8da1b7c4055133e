/*
 * Fills one form for new and existing goals, saves it and leads to the goal that results. The
 * `entry` signal holds what is typed: entering the page resets it, the form writes to it and
 * `save` reads it. An older goal arrives by id alone and is fetched before its values replace the
 * first ones. Saving and removing both go through `GoalChanges`, with the list of goals as the
 * place to look when no answer comes.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { form } from '@angular/forms/signals';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { GoalRecord, VaultRecord } from '@core/backend/savings/pocket.types';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { TROUBLE } from '@core/messages/trouble';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { id, json } from '@core/navigation/page-params';
import {
  GOAL_DETAIL,
  type GOAL_FORM,
  type GoalFormAction,
  type GoalPlace,
  VAULT_GOAL_DETAIL,
} from '@core/navigation/pages/savings';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { goalEntry, goalForm, goalRules } from '@flows/goals/goal-entry';
import { GoalFieldsComponent } from '@flows/goals/goal-fields.component';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { GoalChanges } from '../goal-changes';
import { GoalWays } from '../goal-ways';

const WORDS = {
  create: { title: 'MI META', heading: 'NUEVA META', button: 'CREAR META' },
  edit: { title: 'EDITAR META', heading: '', button: 'GUARDAR' },
  expired: { title: 'EDITAR META', heading: 'ACTUALIZAR META', button: 'GUARDAR' },
  update: { title: 'EDITAR META', heading: '', button: 'GUARDAR' },
};
/**
 * Partial on purpose: 'expired' and 'update' have no screen name, and the page then tracks
 * nothing.
 */
const SCREENS: Partial<Record<GoalFormAction, string>> = { create: 'MetaNueva', edit: 'MetaEditar' };

/** A new goal, or changes to one. */
@Component({
  selector: 'app-goal-create-edit-community',
  imports: [
    ContentComponent,
    FooterComponent,
    GoalFieldsComponent,
    TavloHeaderComponent,
    VaultColoursDirective,
  ],
  templateUrl: './goal-form.page.html',
})
export class GoalCreateEditCommunityPage implements Takes<typeof GOAL_FORM>, ViewWillEnter {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly changes = inject(GoalChanges);
  private readonly ways = inject(GoalWays);
  protected readonly moves = inject(Moves);

  readonly action = input<GoalFormAction>();
  readonly goal = input(undefined, { transform: json<GoalRecord> });
  readonly goal_id = input(undefined, { transform: id });
  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly type_vault = input<GoalPlace['type_vault']>();
  readonly back = input<'list'>();

  /**
   * Without an action the page is worded as an edit.
   */
  protected readonly words = computed(() => WORDS[this.action() ?? 'edit']);
  /**
   * Must stand before `form`, which takes this signal while the fields are being initialised.
   */
  private readonly entry = signal(goalEntry());
  /**
   * The type is given as a function because the inputs are not set yet at this moment. The rules
   * can then read it later and follow a change of goal.
   */
  protected readonly form = form(this.entry, (path) => goalRules(path, () => this.goal()?.type_goal));

  /**
   * Ionic calls this each time the page is about to show, also when it is returned to, so unsaved
   * typing is replaced by the values of the given goal.
   */
  async ionViewWillEnter(): Promise<void> {
    const action = this.action();
    const screen = action && SCREENS[action];
    if (screen) void this.device.analytics.trackScreen(screen);
    this.form().reset(goalEntry(action, this.goal()));
    // Comes after the first reset, so that the fetched goal has the last word over the fields.
    if (action === 'update') await this.loadOlder();
  }

  private async loadOlder(): Promise<void> {
    const { loadingProvider } = this.device;
    try {
      const goal = await loadingProvider.during(() =>
        this.pockets.getDetailsGoalExists({ goal_id: this.goal_id()! }),
      );
      this.form().reset(goalEntry('update', goal));
    } catch (failure) {
      // An ended session gets neither a message nor a move back from here.
      if (failure instanceof SessionEnded) return;
      // The inner await yields the alert, the outer one waits until it is closed. Only then does
      // the page go back, since without the goal there is nothing to edit.
      await (await this.alerts.fromError(failure, TROUBLE)).onDidClose();
      await this.moves.back();
    }
  }

  protected save = oneAtATime(async () => {
    const action = this.action()!;
    if (action === 'create') void this.device.socialEvents.logEvent('Goal created');
    // The two ids come after the spread, so they win over fields of the same name from `goalForm`.
    // A goal given whole with id 7 keeps 7; without it, a `goal_id` parameter of 12 is used; with
    // neither, null is sent, as for a new goal. `pocket_id` is null outside of vaults.
    const goal = {
      ...goalForm(this.entry(), this.goal()),
      goal_id: this.goal()?.goal_id ?? (this.goal_id() || null),
      pocket_id: this.community()?.vault_id ?? null,
    };
    const saved = await this.changes.make(() => this.pockets.createUpdateGoal(goal), this.toGoals);
    // The id in the answer comes first, since a new goal has none before it is saved. When the
    // answer names none, the id that was sent still finds an edited goal. After a refusal or a
    // missing answer `saved` is undefined and no goal is opened.
    if (saved) await this.show(saved.answer?.goal_id ?? goal.goal_id);
  });

  private async show(goal_id?: number | string | null): Promise<unknown> {
    // The backend did not say which one it is.
    if (!goal_id) return this.toGoals();
    // An older goal was opened by id, without a vault to describe, so its detail page gets just
    // the id and the action.
    if (this.action() === 'update') return this.moves.returnTo(GOAL_DETAIL, { goal_id, action: 'detail' });
    // Handed on so that the detail page knows the same vault and the same way back as this form.
    const place = { community: this.community(), type_vault: this.type_vault() };
    return this.moves.replace(VAULT_GOAL_DETAIL, { ...place, goal_id, back: this.back() });
  }

  /**
   * Relies on the `goal` input: what `loadOlder` fetches fills the fields but does not set it.
   */
  protected askRemoval(): void {
    const goal = this.goal()!;
    // Once the goal is gone the customer goes to where its money went, which depends on the vault;
    // without one, to the list.
    const removed = () => this.ways.afterEnd(goal, this.community());
    void this.changes.askRemoval(goal, 'eliminar-meta', { removed, look: this.toGoals });
  }

  private toGoals = () => this.ways.toGoals(this.community());
}
