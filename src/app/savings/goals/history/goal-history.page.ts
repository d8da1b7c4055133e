import { Component, inject, input, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { AchievedGoal, VaultRecord } from '@core/backend/savings/pocket.types';
import { FacadeDevice } from '@core/device/facade-device';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { type GOAL_HISTORY, GOALS, VAULT_GOALS } from '@core/navigation/pages/savings';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { ItemMetaCumplidaComponent } from './item-meta-cumplida.component';

/** What the customer has saved for and enjoyed. */
@Component({
  selector: 'app-goal-history',
  imports: [
    ContentComponent,
    EmptyStateComponent,
    FailureStateComponent,
    ItemMetaCumplidaComponent,
    SkeletonComponent,
    TavloHeaderComponent,
    VaultColoursDirective,
  ],
  template: `
    <tavlo-header title="METAS CUMPLIDAS" (back)="leave()" />
    <app-content>
      @if (goals(); as goals) {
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
      } @else if (hasFailed()) {
        <app-failure-state text="No pudimos cargar tus metas." (retry)="load()" />
      } @else {
        <app-skeleton class="card px-5" />
      }
    </app-content>
  `,
})
export class GoalHistoryPage implements Takes<typeof GOAL_HISTORY>, ViewWillEnter {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly moves = inject(Moves);

  readonly community = input(undefined, { transform: json<VaultRecord> });

  protected readonly goals = signal<AchievedGoal[] | undefined>(undefined);
  protected readonly hasFailed = signal(false);

  constructor() {
    void inject(FacadeDevice).analytics.trackScreen('MetaCumplida');
  }

  ionViewWillEnter(): void {
    void this.load();
  }

  /** What is known stays on screen until it has come again. */
  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    try {
      const { list } = await this.pockets.getEnjoyGoalList(this.community()?.vault_id ?? null);
      this.goals.set(list ?? []);
    } catch (failure) {
      this.hasFailed.set(!(failure instanceof SessionEnded));
    }
  }

  protected leave = () => this.moves.back(this.community() ? VAULT_GOALS : GOALS);
}
