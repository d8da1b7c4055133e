import { Injectable } from '@angular/core';
import { Engagement } from '../native/engagement';
import { InstallReferrer } from '../native/install-referrer';
import { platformName } from '../native/platform';

const NO_INFO = 'no_info';

/** Where the installation came from. */
@Injectable({ providedIn: 'root' })
export class InstallReferrerProvider {
  async getInstallReferrer(): Promise<string> {
    if (platformName() === 'android') {
      const { referrer } = await InstallReferrer.getReferrer().catch(() => ({ referrer: '' }));
      return referrer || NO_INFO;
    }
    return new URLSearchParams(await Engagement.getCampaignDetails()).toString() || NO_INFO;
  }
}
