/*
 * Lists the goals that were enjoyed, within one vault or outside of any. The list is loaded on
 * every entry to the page, and the template shows the waiting state until there is a value.
 * Leaving goes through `GoalWays`, back to the goals of the same vault or to the general list.
 */
import { Component, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import type { GOAL_HISTORY } from '@core/navigation/pages/savings';
import { Loaded } from '@core/query/loaded';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { GoalWays } from '../goal-ways';
import { ItemMetaCumplidaComponent } from './item-meta-cumplida.component';

/** What the customer has saved for and enjoyed. */
@Component({
  selector: 'app-goal-history',
  imports: [
    ContentComponent,
    EmptyStateComponent,
    ItemMetaCumplidaComponent,
    TavloHeaderComponent,
    VaultColoursDirective,
    WaitingComponent,
  ],
  template: `
    <tavlo-header title="METAS CUMPLIDAS" (back)="leave()" />
    <app-content>
      @if (goals.value(); as goals) {
        <div class="space-y-3" [vaultColours]="community()">
          @for (goal of goals; track goal.goal_id) {
            <app-item-meta-cumplida [goal]="goal" />
          } @empty {
            <app-empty-state
              picture="assets/images/goal/premio.png"
              text="Aquí verás las metas que cumplas."
            />
          }
        </div>
      } @else {
        <app-waiting [for]="goals" />
      }
    </app-content>
  `,
})
export class GoalHistoryPage implements Takes<typeof GOAL_HISTORY>, ViewWillEnter {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly ways = inject(GoalWays);

  /**
   * Left out for goals outside of vaults; the request, the colours and the way back all depend on
   * it.
   */
  readonly community = input(undefined, { transform: json<VaultRecord> });

  /**
   * Sends null as the vault id when there is no vault. A missing list becomes an empty one, which
   * counts as a value in the template: the customer then sees the empty state and does not go on
   * waiting.
   */
  protected readonly goals = new Loaded(
    'GoalHistoryPage.goals',
    async () => (await this.pockets.getEnjoyGoalList(this.community()?.vault_id ?? null)).list ?? [],
  );

  constructor() {
    // In the constructor, so the screen is tracked once for each page created, while the list
    // below is loaded at each entry.
    void inject(AnalyticsProvider).trackScreen('MetaCumplida');
  }

  /**
   * Ionic may keep the page alive while another one covers it; loading here brings in goals
   * enjoyed in the meantime.
   */
  ionViewWillEnter(): void {
    void this.goals.load();
  }

  /**
   * Reads the vault when called, since the input has no value yet while fields are initialised.
   */
  protected leave = () => this.ways.toGoals(this.community());
}
