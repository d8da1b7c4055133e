import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { needed, withText } from '../client/readers';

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
  /** Some are written as numbers. */
  getReferalCode = async () => {
    const answer = await this.api.ask<{ code?: string | number } | null>(
      'prizes/referal/getReferalCode',
      TOKEN,
    );
    return { code: needed(answer?.code) };
  };
  createReward = (reward: { code: string }) =>
    this.api.POST<unknown>('prizes/referal/createReward', reward, TOKEN);
  checkCode = (code: string) => this.api.POST<{ valid: boolean }>('prizes/referal/checkCode', { code });
}
