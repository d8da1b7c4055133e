import { Component, inject, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { CorrespondentRecord } from '@core/backend/money/correspondents.provider';
import { MapEdges, type MapPoint } from '@core/backend/money/map.types';
import { GeolocationProvider, type Position } from '@core/device/geolocation.provider';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { Loaded } from '@core/query/loaded';
import { MapComponent } from '@flows/map/map.component';
import { untilMapLoads } from '@flows/map/until-map-loads';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { RetryComponent } from '@ui/page/retry.component';
import { WithdrawalSteps } from '../withdrawal/withdrawal-steps';

/** Where each correspondent pays out cash. */
@Component({
  selector: 'app-corresponsales',
  imports: [MapComponent, RetryComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="CORRESPONSALES" (back)="back()" />
    <section class="px-screen pt-4 pb-3">
      <h2 class="text-label">Filtrar por corresponsales aliados</h2>
      @if (correspondents.failure()) {
        <app-retry
          class="mt-1 pb-3"
          text="No pudimos cargar los corresponsales."
          (retry)="correspondents.load()"
        />
      }
      <div class="strip mt-2">
        @for (one of correspondents.value(); track one.third_party_id) {
          <button
            class="h-14 w-28 rounded-control bg-surface px-3 shadow-card ring-brand aria-pressed:ring-2"
            [attr.aria-pressed]="one.third_party_id === id()"
            (click)="choose(one)"
          >
            <img [src]="one.img_sec" [alt]="one.third_party_name" class="size-full object-contain" />
          </button>
        }
      </div>
    </section>
    <app-map class="min-h-0 flex-1" [showSearchBar]="false" [customPoint]="point()" (loadEnd)="loaded()" />
  `,
})
export class CorresponsalesPage implements OnInit {
  private readonly api = inject(FacadeApi);
  private readonly geolocation = inject(GeolocationProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly steps = inject(WithdrawalSteps);
  private readonly moves = inject(Moves);

  protected readonly correspondents = new Loaded(
    'CorresponsalesPage.correspondents',
    async () => (await this.api.Correspondents.getCorrespondents()).correspondents,
  );
  /** Of the one whose points are shown. */
  protected readonly id = signal<number | undefined>(undefined);
  protected readonly point = signal<MapPoint[]>([]);
  /** Nobody waits for it. */
  private location?: Position;

  protected readonly loaded = untilMapLoads(() => this.moves.back());

  ngOnInit(): void {
    void this.correspondents.load();
    void this.geolocation.getPositionOrDefault().then((position) => (this.location = position));
  }

  protected async choose({ third_party_id }: CorrespondentRecord): Promise<void> {
    const shown = this.id();
    this.id.set(third_party_id);
    try {
      const points = await this.busy.run(() =>
        this.api.mapsProvider.polygonWithThirdParty(MapEdges, this.location, third_party_id),
      );
      if (points) this.point.set(points);
    } catch (failure) {
      // The map still shows the points of the other one.
      this.id.set(shown);
      await this.alerts.fromError(failure);
    }
  }

  protected back(): void {
    this.steps.clear();
    void this.moves.back();
  }
}
