import { Component, computed, inject, signal } from '@angular/core';
import { QuibProvider } from '@core/backend/savings/quib.provider';
import type { RedemptionRecord } from '@core/backend/savings/quib.types';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { QUIB } from '@core/navigation/pages/savings';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { injectQuery } from '@core/query/query';
import { SavingsQueries } from '@core/query/savings.queries';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { NumeroPipe } from '@ui/pipes/numero.pipe';
import { Redemption } from './redemption';
import { RewardRowComponent } from './reward-row.component';

/** What the points buy. */
@Component({
  selector: 'app-redem',
  imports: [ContentComponent, NumeroPipe, RewardRowComponent, SkeletonComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="REDIME TUS PUNTOS" (back)="handleBack()" />
    <app-content>
      <section
        class="night flex items-center justify-between gap-4 rounded-card bg-brand px-5 py-4 shadow-card"
      >
        <p class="text-figure money">{{ user()?.points ?? 0 | numero }} <small>pts</small></p>
        <p class="rounded-full bg-white/10 px-4 py-2 text-label whitespace-nowrap">
          Nvl {{ user()?.level ?? 0 | numero }}
        </p>
      </section>
      @if (redem(); as rewards) {
        <div class="mt-6 divide-y divide-line card px-4 empty:hidden">
          @for (reward of rewards; track reward.redemption_id) {
            <button
              class="row w-full disabled:grayscale"
              [disabled]="reward.blocked"
              (click)="select(reward)"
            >
              <app-reward-row [reward]="reward" />
            </button>
          }
        </div>
      } @else {
        <app-skeleton class="mt-6 card px-4" [rows]="4" />
      }
    </app-content>
  `,
})
export class RedemPage {
  private readonly quib = inject(QuibProvider);
  private readonly redemption = inject(Redemption);
  private readonly moves = inject(Moves);
  private readonly info = injectQuery(inject(SavingsQueries).quibInfo);

  protected readonly user = computed(() => this.info().data);
  /** Nothing until they are known. */
  protected readonly redem = signal<RedemptionRecord[] | undefined>(undefined);

  constructor() {
    void this.load();
    onPageBack(() => this.handleBack());
  }

  private load = async (): Promise<void> => this.redem.set(await this.quib.redemptions());

  protected readonly select = oneAtATime(async (reward: RedemptionRecord) => {
    await this.redemption.redeem(reward);
    await this.load();
  });

  protected handleBack = () => this.moves.back(QUIB);
}
