import { Component, inject } from '@angular/core';
import type { BazarLanding } from '@core/backend/partners/bazar.provider';
import { Moves } from '@core/navigation/moves';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery } from '@core/query/query';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { BazarItemComponent } from './bazar-item.component';
import { BazarService } from './bazar.service';

/** The services of partners that can be used from here. */
@Component({
  selector: 'app-home',
  imports: [
    BazarItemComponent,
    ContentComponent,
    EmptyStateComponent,
    FailureStateComponent,
    SkeletonComponent,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header title="TIENDA" (back)="moves.back()" />
    <app-content>
      <h2 class="text-h1 text-balance">Descubre lo que puedes hacer en la Tienda Tavlo</h2>
      <div class="mt-6 grid gap-3">
        @for (service of query().data; track service.bazar_landing_id) {
          <app-bazar-item
            class="animate-enter"
            [style.animation-delay.ms]="$index * 100"
            [service]="service"
            (selected)="handleSelectService($event)"
          />
        }
      </div>
      @if (query().isPending) {
        <app-skeleton class="card px-4" [rows]="5" />
      } @else if (query().isLoadingError) {
        <app-failure-state text="No pudimos cargar la tienda." (retry)="query().refetch()" />
      } @else if (!query().data?.length) {
        <app-empty-state
          picture="assets/images/bazar/store.png"
          text="Pronto encontrarás aquí los servicios de nuestros aliados."
        />
      }
    </app-content>
  `,
})
export class HomePage implements ViewWillEnter {
  protected readonly moves = inject(Moves);
  private readonly bazar = inject(BazarService);
  protected readonly query = injectQuery(inject(HomeQueries).landings);

  ionViewWillEnter(): void {
    void this.query().refetch({ cancelRefetch: false });
  }

  protected readonly handleSelectService = oneAtATime(async (service: BazarLanding) => {
    const { title } = service.list;
    await this.bazar.choose(service, {
      analytics: 'Select_Partner_Menu',
      engagement: 'Select Partner Menu',
      social: `Select_Partner_${title.replace(' ', '')}_Store`,
      properties: { Partner: title },
    });
    await this.query().refetch();
  });
}
