import type { Type } from '@angular/core';
import type { TapEvents } from '@core/device/tracker';
import type { Page } from '@core/navigation/page';
import { BREB } from '@core/navigation/pages/breb';
import { CARD } from '@core/navigation/pages/card';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { STORE } from '@core/navigation/pages/home';
import { GOALS, POCKETS } from '@core/navigation/pages/savings';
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
  /** To which it leads. */
  page: Page;
  /** What a tap on the pill is called. */
  events?: TapEvents;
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
    page: BREB,
    isForAdults: true,
  },
  {
    name: 'Tarjetas',
    url: `${ICONS}/Tarjeta-new.svg`,
    component: CardsSectionComponent,
    page: CARD,
    events: { analytics: 'Select_Card' },
  },
  {
    name: 'Tienda',
    url: 'assets/images/bazar/bazar_logo.svg',
    component: BazarDashboardComponent,
    page: STORE,
    events: { analytics: 'Select_Store', engagement: 'Select Store', social: 'Select_Store' },
  },
  {
    name: 'Metas',
    url: `${ICONS}/icono_meta.svg`,
    component: GoalsSectionComponent,
    page: GOALS,
    events: { analytics: 'Select_Goal' },
  },
  {
    name: 'Cofres',
    url: `${ICONS}/Cofres icono.svg`,
    component: PocketsSectionComponent,
    page: POCKETS,
    events: { analytics: 'Select_Coffers' },
  },
  {
    name: 'Comunidades',
    url: `${ICONS}/Metas-ico-home.svg`,
    component: CommunitiesSectionComponent,
    page: COMMUNITIES,
    events: { analytics: 'Select_Communites' },
  },
];
