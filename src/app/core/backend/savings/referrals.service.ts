import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { withText } from '../client/readers';

interface ReferralLink {
  /** The text to share. */
  message: string;
  url: string;
  reward_value: number;
}

/** Invitations and their rewards. */
@Injectable({ providedIn: 'root' })
export class ReferralsService {
  private readonly api = inject(ApiProvider);

  getLinkReferral = async () =>
    withText(await this.api.ask<ReferralLink>('prizes/referal/getReferalLink', TOKEN), 'message');
  getReferalCode = async () =>
    withText(await this.api.ask<{ code: string }>('prizes/referal/getReferalCode', TOKEN), 'code');
  createReward = (reward: { code: string }) =>
    this.api.POST<unknown>('prizes/referal/createReward', reward, TOKEN);
  checkCode = (code: string) => this.api.POST<{ valid: boolean }>('prizes/referal/checkCode', { code });
}
