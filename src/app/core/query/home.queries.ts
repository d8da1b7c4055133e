import { inject, Injectable } from '@angular/core';
import { HomeProvider } from '../backend/account/home.provider';
import type { HomeBackground, HomeMission, MonthlySaving } from '../backend/account/home.types';
import type { CardRecord } from '../backend/card/card.types';
import { VisaProvider } from '../backend/card/visa.provider';
import { type BazarLanding, BazarProvider } from '../backend/partners/bazar.provider';
import { PocketProvider } from '../backend/savings/pocket.provider';
import type { VaultRecord } from '../backend/savings/pocket.types';
import { QuibProvider } from '../backend/savings/quib.provider';
import { figure, type QueryDefinition, untilKnown } from './query';
import { QueryKeys } from './query-keys';

const MISSION_ID = '22c9c66f-d75d-4066-ac83-2849722fc3cf';

/** What the home page shows. */
@Injectable({ providedIn: 'root' })
export class HomeQueries {
  private readonly home = inject(HomeProvider);
  private readonly quib = inject(QuibProvider);
  private readonly bazar = inject(BazarProvider);
  private readonly pockets = inject(PocketProvider);
  private readonly visa = inject(VisaProvider);

  background = (): QueryDefinition<HomeBackground> => ({
    queryKey: [QueryKeys.HomeBackground],
    queryFn: this.home.getBackground,
    ...untilKnown,
    placeholderData: () =>
      new Date().getHours() < 18
        ? { background_imagen: '/assets/images/dashboard_hero_light_bg.png', season: 'DAY' }
        : { background_imagen: '/assets/images/dashboard_hero_dark_bg.png', season: 'NIGHT' },
  });
  /** Null when the customer has none. */
  missions = (): QueryDefinition<HomeMission | null> => ({
    queryKey: [QueryKeys.HomeMissions],
    queryFn: () => this.home.getMissions(MISSION_ID),
    ...figure,
  });
  monthlySaving = (): QueryDefinition<MonthlySaving> => ({
    queryKey: [QueryKeys.HomeMonthlySaving],
    queryFn: this.home.getMonthlySaving,
    ...figure,
  });
  /** The address of the piggy's picture, or nothing. */
  quibImage = (): QueryDefinition<string> => ({
    queryKey: [QueryKeys.HomeQuibImage],
    queryFn: () => this.quib.getUserQuibPng(),
    ...untilKnown,
  });
  cards = (): QueryDefinition<CardRecord[]> => ({
    queryKey: [QueryKeys.HomeCards],
    queryFn: () => this.visa.listCards(),
  });
  /** What the partner store offers. */
  landings = (): QueryDefinition<BazarLanding[]> => ({
    queryKey: [QueryKeys.HomeStore],
    queryFn: this.bazar.getLandings,
  });
  /** Pockets and communities. */
  vaults = (): QueryDefinition<VaultRecord[]> => ({
    queryKey: [QueryKeys.HomeVaults],
    queryFn: () => this.pockets.getListCommunityActive(),
    ...figure,
  });
}
