import type { Type } from '@angular/core';
import type { TapEvents } from '@core/device/tracker';
import { type QueryKey, QueryKeys } from '@core/query/query-keys';
import { BazarDashboardComponent } from '../store/bazar-dashboard.component';
import { BreBDashboardComponent } from './breb/bre-b-dashboard.component';
import { CardsSectionComponent } from './cards/cards-section.component';
import { GoalsSectionComponent } from './goals/goals-section.component';
import { CommunitiesSectionComponent } from './vaults/communities-section.component';
import { PocketsSectionComponent } from './vaults/pockets-section.component';

/** One pill of the home, and what stands below the pills while it is the chosen one. */
export interface HomeSection {
  /** The label, which is also the pill's element id. */
  name: string;
  /** The address of the icon, dark green. */
  url: string;
  /** The picture says the name already. */
  noLabel?: boolean;
  component: Type<unknown>;
  /** What a tap on the pill is called. */
  events?: TapEvents;
  /** A tap on the pill asks for it anew, also when that is chosen already. */
  shows?: QueryKey;
  /** Only for customers of age. */
  isForAdults?: boolean;
}

const ICONS = 'assets/icon/dashboard/slide-options';

/** In the order of the pills; the first one is chosen at the start. */
export const HOME_SECTIONS: readonly HomeSection[] = [
  {
    name: 'Bre-B',
    url: 'assets/images/bre-b/bre-b-minisite.png',
    noLabel: true,
    component: BreBDashboardComponent,
    isForAdults: true,
  },
  {
    name: 'Tarjetas',
    url: `${ICONS}/Tarjeta-new.svg`,
    component: CardsSectionComponent,
    events: { analytics: 'Select_Card' },
    shows: QueryKeys.HomeCards,
  },
  {
    name: 'Tienda',
    url: 'assets/images/bazar/bazar_logo.svg',
    component: BazarDashboardComponent,
    events: { analytics: 'Select_Store', engagement: 'Select Store', social: 'Select_Store' },
  },
  {
    name: 'Metas',
    url: `${ICONS}/icono_meta.svg`,
    component: GoalsSectionComponent,
    events: { analytics: 'Select_Goal' },
    shows: QueryKeys.Goals,
  },
  {
    name: 'Cofres',
    url: `${ICONS}/Cofres icono.svg`,
    component: PocketsSectionComponent,
    events: { analytics: 'Select_Coffers' },
    shows: QueryKeys.HomeVaults,
  },
  {
    name: 'Comunidades',
    url: `${ICONS}/Metas-ico-home.svg`,
    component: CommunitiesSectionComponent,
    events: { analytics: 'Select_Communites' },
    shows: QueryKeys.HomeVaults,
  },
];
