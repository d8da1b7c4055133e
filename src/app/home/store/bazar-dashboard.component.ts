import { Component, computed, inject, signal } from '@angular/core';
import type { BazarLanding } from '@core/backend/partners/bazar.provider';
import { Tracker } from '@core/device/tracker';
import { Moves } from '@core/navigation/moves';
import { STORE } from '@core/navigation/pages/home';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery } from '@core/query/query';
import arrow from '@phosphor-icons/core/bold/arrow-right-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { BazarService } from './bazar.service';
import { SoonComponent } from './soon.component';

/** The first services of the store, and the way to it; who sees it for the first time is told what it is. */
@Component({
  selector: 'app-bazar-dashboard',
  imports: [IconComponent, SoonComponent],
  templateUrl: './bazar-dashboard.component.html',
})
export class BazarDashboardComponent {
  private readonly bazar = inject(BazarService);
  private readonly moves = inject(Moves);
  private readonly tracker = inject(Tracker);

  /** Not known at once. */
  protected readonly isFirstTime = signal<boolean | undefined>(undefined);
  private readonly landings = inject(HomeQueries).landings;
  protected readonly query = injectQuery(() => ({
    ...this.landings(),
    enabled: this.isFirstTime() === false,
  }));
  protected readonly principalServices = computed(() => this.query().data?.slice(0, 2));
  protected readonly arrow = arrow;

  constructor() {
    void this.bazar.isFirstTime().then(this.isFirstTime.set);
  }

  protected async handleOpenFirstTime(): Promise<void> {
    const event = 'Select_Store_View_More';
    this.tracker.track({ analytics: event, engagement: event, social: event });
    await this.bazar.setBazarSeen();
    await this.moves.open(STORE);
    this.isFirstTime.set(false);
  }

  protected readonly handleSelectService = oneAtATime(async (service: BazarLanding) => {
    const { title } = service.list;
    await this.bazar.choose(service, {
      analytics: 'Select_Partner_Carousel',
      engagement: 'Select Partner Carousel',
      social: `Select_Partner_${title.replace(' ', '')}`,
      properties: { Type: title },
    });
    await this.query().refetch();
  });

  protected handleOpenBazar(): Promise<boolean> {
    const event = 'Select_Go_To_Store';
    this.tracker.track({ analytics: event, engagement: 'Select Go To Store', social: event });
    return this.moves.open(STORE);
  }
}
