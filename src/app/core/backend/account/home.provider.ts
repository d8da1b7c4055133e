import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { unlessRefused } from '../client/readers';
import type { HomeBackground, HomeMission, InboxItem, InboxStatusId, MonthlySaving } from './home.types';

/** The home page and the inbox. */
@Injectable({ providedIn: 'root' })
export class HomeProvider {
  private readonly api = inject(ApiProvider);
  private readonly apiV2 = inject(ApiProviderV2);

  getBackground = () => this.api.ask<HomeBackground>('home/getbackground', TOKEN);
  getMissions = async (mission_id: string): Promise<HomeMission | null> => {
    const mission = await this.api.POST<HomeMission | null>('home/missions/byid', { mission_id }, TOKEN);
    return mission?.title ? mission : null;
  };
  getMonthlySaving = () => this.api.ask<MonthlySaving>('home/stats/monthlysaving', TOKEN);

  getNotification = () => this.api.POST<{ items?: InboxItem[] } | null>('home/inboxes', {}, TOKEN);
  /** No failure of it ends the session: what the entry asked for is done, and its receipt is being read. */
  updateNotification = async (change: { inbox_id: number; inbox_status_id: InboxStatusId }) =>
    unlessRefused(await this.apiV2.post('home/inboxes/update', change, { withAuth: true }));
  /** Whether the inbox has news. */
  newNotification = () => this.api.ask<{ are_inboxes: boolean } | null>('home/inboxes/check', TOKEN);
  createNotification = (notification: object) =>
    this.api.POST<unknown>('home/createnotifications', notification, TOKEN);
}
