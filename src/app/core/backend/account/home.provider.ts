import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import type { HomeBackground, HomeMission, InboxItem, InboxStatusId, MonthlySaving } from './home.types';

/** The home page and the inbox. */
@Injectable({ providedIn: 'root' })
export class HomeProvider {
  private readonly api = inject(ApiProvider);

  getBackground = () => this.api.ask<HomeBackground>('home/getbackground', TOKEN);
  getMissions = async (mission_id: string): Promise<HomeMission | null> => {
    const mission = await this.api.POST<HomeMission | null>('home/missions/byid', { mission_id }, TOKEN);
    return mission?.title ? mission : null;
  };
  getMonthlySaving = () => this.api.ask<MonthlySaving>('home/stats/monthlysaving', TOKEN);

  getNotification = () => this.api.POST<{ items?: InboxItem[] } | null>('home/inboxes', {}, TOKEN);
  updateNotification = (change: { inbox_id: number; inbox_status_id: InboxStatusId }) =>
    this.api.POST<unknown>('home/inboxes/update', change, TOKEN);
  /** Whether the inbox has news. */
  newNotification = () => this.api.ask<{ are_inboxes: boolean } | null>('home/inboxes/check', TOKEN);
  createNotification = (notification: object) =>
    this.api.POST<unknown>('home/createnotifications', notification, TOKEN);
}
