import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList, statusFlag, unlessRefused, withText } from '../client/readers';
import { stayWhenLost } from '../client/stay-when-lost';
import type {
  AvatarInfo,
  AvatarQuery,
  MissionRecord,
  QuibAccessory,
  QuibCategory,
  QuibUserInfo,
  RedemptionRecord,
} from './quib.types';

/** Quib, the piggy bank: its picture and clothes, missions and rewards, and the avatars of other customers. */
@Injectable({ providedIn: 'root' })
export class QuibProvider {
  private readonly api = inject(ApiProvider);

  getUserInfo = async (): Promise<QuibUserInfo> =>
    withText(await this.api.ask('quib/getUserInfo', TOKEN), 'avatar_url');
  getAvatarInfo = (query: AvatarQuery): Promise<AvatarInfo[]> =>
    this.api.POST('quib/getAvatarInfo', query, TOKEN);

  getQuibCategories = async () =>
    asList<QuibCategory>(await this.api.ask('quib/getQuibCategories', TOKEN)).sort(
      (one, other) => one.category_order - other.category_order,
    );
  getQuibAccessories = async (category_id: number): Promise<QuibAccessory[]> =>
    asList(unlessRefused(await this.api.POST('quib/getQuibAccessories', { category_id }, TOKEN)));
  /** The layers that wearing one accessory brings. */
  getQuibAccessoriesById = async (category_id: number, accessory_id: number): Promise<QuibAccessory[]> =>
    asList(
      unlessRefused(await this.api.POST('quib/getQuibAccessoriesById', { category_id, accessory_id }, TOKEN)),
    );
  /** The layers it wears. */
  getUserQuib = async (): Promise<QuibAccessory[]> =>
    asList(unlessRefused(await this.api.ask('quib/getUserQuib', TOKEN)));
  setUserQuib = async (accessories_list: QuibAccessory[], quib_png_64_bist: string) =>
    unlessRefused(await this.api.POST('quib/setUserQuib', { accessories_list, quib_png_64_bist }, TOKEN));

  /** The address of the picture, a new one each time, so that no old picture is shown from a cache. */
  async getUserQuibPng(): Promise<string> {
    const answer = await this.api.ask<{ quib_hash?: unknown } | null>('quib/getUserQuibPng', TOKEN);
    return typeof answer?.quib_hash === 'string' ? `${answer.quib_hash}?ran=${Math.random()}` : '';
  }

  getMissions = async (): Promise<MissionRecord[]> =>
    asList(await this.api.ask('quib/getUserMissions', TOKEN));
  getReloadMission = async (mission_id: MissionRecord['mission_id']) =>
    unlessRefused(await this.api.POST('quib/changeUserMission', { mission_id }, TOKEN));
  /** Nobody waits for it. */
  share = async () => statusFlag(await stayWhenLost(() => this.api.GET('quib/shareQuib', TOKEN)));

  redemptions = async (): Promise<RedemptionRecord[]> =>
    asList(await this.api.ask('quib/getUserRedemptions', TOKEN));
  redem = (
    redemption_id: RedemptionRecord['redemption_id'],
    redemption_type: RedemptionRecord['redemption_type'],
    pin: string,
  ): Promise<unknown> => this.api.POST('quib/setRedemptions', { redemption_id, redemption_type, pin }, TOKEN);
}
