/*
 * Lists the rewards under the customer's points and level and starts the redemption of the one
 * tapped. Points and level come from the shared quibInfo query, the rewards from a list that this
 * page loads when it is created. A tap hands the reward to Redemption, which takes over until the
 * customer is through or turns back; then the list is loaded again. Blocked rewards stay visible
 * but their buttons are disabled.
 */
import { Component, computed, inject } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { RedemptionRecord } from '@core/backend/savings/quib.types';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { QUIB } from '@core/navigation/pages/savings';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Loaded } from '@core/query/loaded';
import { injectQuery, untilKnown } from '@core/query/query';
import { SavingsQueries } from '@core/query/savings.queries';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { NumeroPipe } from '@ui/pipes/numero.pipe';
import { Redemption } from './redemption';
import { RewardRowComponent } from './reward-row.component';

/** What the points buy. */
@Component({
  selector: 'app-redem',
  imports: [ContentComponent, NumeroPipe, RewardRowComponent, TavloHeaderComponent, WaitingComponent],
  template: `
    <tavlo-header title="REDIME TUS PUNTOS" (back)="handleBack()" />
    <app-content>
      <section
        class="night flex items-center justify-between gap-4 rounded-card bg-brand px-5 py-4 shadow-card"
      >
        @if (user(); as known) {
          <p class="text-figure money">{{ known.points | numero }} <small>pts</small></p>
          <p class="rounded-full bg-white/10 px-4 py-2 text-label whitespace-nowrap">
            Nvl {{ known.level | numero }}
          </p>
        } @else {
          <p class="text-note">Cargando tus puntos…</p>
        }
      </section>
      @if (redem.value(); as rewards) {
        <div class="mt-6 divide-y divide-line card px-4">
          @for (reward of rewards; track reward.redemption_id) {
            <button
              class="row w-full disabled:grayscale"
              [disabled]="reward.blocked"
              (click)="select(reward)"
            >
              <app-reward-row [reward]="reward" />
            </button>
          } @empty {
            <p class="py-5 text-center text-ink-soft">No tienes premios por el momento</p>
          }
        </div>
      } @else {
        <app-waiting class="mt-6" [for]="redem" />
      }
    </app-content>
  `,
})
export class RedemPage {
  private readonly quib = inject(FacadeApi).quibProvider;
  private readonly redemption = inject(Redemption);
  private readonly moves = inject(Moves);
  private readonly savings = inject(SavingsQueries);
  /**
   * The later spread wins, so where both objects name the same option, untilKnown replaces what
   * quibInfo says.
   */
  private readonly info = injectQuery(() => ({ ...this.savings.quibInfo(), ...untilKnown }));

  /**
   * Undefined until the query has data; the template then says that the points are loading instead
   * of showing a 0.
   */
  protected readonly user = computed(() => this.info().data);
  /**
   * An empty list is truthy in the template, so it reaches the text about having no rewards. Only
   * a value that is not there yet leads to the waiting component, which is given this same object.
   */
  protected readonly redem = new Loaded('RedemPage.redem', () => this.quib.redemptions());

  constructor() {
    void this.redem.load();
    onPageBack(() => this.handleBack());
  }

  /**
   * redeem also resolves when the customer turns back, so the list is loaded again in that case
   * too. Waiting for it first matters: a reward that was just paid may change what the backend
   * lists.
   */
  protected readonly select = oneAtATime(async (reward: RedemptionRecord) => {
    await this.redemption.redeem(reward);
    await this.redem.load();
  });

  /**
   * A field and not a method, but it is assigned before the constructor body runs, so the handler
   * registered there can use it.
   */
  protected handleBack = () => this.moves.back(QUIB);
}
