import { Injectable } from '@angular/core';
import { environment } from '@environment';
import { Analytics } from '../native/analytics';
import { platformName } from '../native/platform';

/** What the sign-in request says about the installation. */
export interface AnalyticsIds {
  analyticsAppId?: string;
  instanceId?: string;
}

/** Nobody waits for an event or a screen: a lost one is no failure. */
@Injectable({ providedIn: 'root' })
export class AnalyticsProvider {
  logEvent = (name: string, params: Record<string, unknown> = {}): Promise<void> =>
    Analytics.logEvent({ name, params }).catch(() => undefined);

  async trackScreen(name: string): Promise<void> {
    if (platformName() === 'web') return;
    await Analytics.setCurrentScreen({ screenName: name, screenClassOverride: name }).catch(() => undefined);
  }

  async getAnalyticsIds(): Promise<AnalyticsIds> {
    const platform = platformName();
    if (platform === 'web') return {};
    const { appInstanceId } = await Analytics.getAppInstanceId();
    return { analyticsAppId: environment.firebaseAppIds[platform], instanceId: appInstanceId };
  }
}
