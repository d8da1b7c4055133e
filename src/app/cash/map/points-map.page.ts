import { Component, inject, input, linkedSignal } from '@angular/core';
import { PointType } from '@core/backend/money/map.types';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Page, Takes } from '@core/navigation/page';
import { flag } from '@core/navigation/page-params';
import type { MapTypes } from '@core/navigation/pages/cash';
import { MapComponent } from '@flows/map/map.component';
import type { PointFilter } from '@flows/map/point-filter';
import { untilMapLoads } from '@flows/map/until-map-loads';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { TavloHeaderComponent } from '@ui/header/header.component';

/** Nothing is said of a type that is not named. */
const said = (text?: string) => (text === undefined ? undefined : flag(text));

/** All cash points, or those of some types. */
@Component({
  selector: 'app-mapbox',
  imports: [MapComponent, MenuBottomComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="MAPA" (back)="back()" />
    <app-map class="min-h-0 flex-1" [(pointFilter)]="pointFilter" (loadEnd)="loaded()" />
    <app-menu-bottom />
  `,
})
export class PointsMapPage implements Takes<Page<MapTypes>> {
  private readonly moves = inject(Moves);

  readonly QUIB = input(undefined, { transform: said });
  readonly CORRESPONSAL_QUIB = input(undefined, { transform: said });
  readonly ALIADO_NATURAL = input(undefined, { transform: said });
  readonly ALIADO_PERSONA_NATURAL = input(undefined, { transform: said });
  readonly QUIB_VISA = input(undefined, { transform: said });

  protected readonly pointFilter = linkedSignal((): PointFilter => {
    const names = Object.keys(PointType) as (keyof typeof PointType)[];
    const types = names.map((name) => [PointType[name], this[name]()] as const);
    return Object.fromEntries(types.filter(([, isOn]) => isOn !== undefined));
  });

  protected readonly back = () => this.moves.back();
  protected readonly loaded = untilMapLoads(this.back);

  constructor() {
    onPageBack(this.back);
  }
}
