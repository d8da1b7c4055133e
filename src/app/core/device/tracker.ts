import { inject, Injectable } from '@angular/core';
import { AnalyticsProvider } from './analytics.provider';
import { EngagementService } from './engagement.service';
import { SocialEventsProvider } from './social-events.provider';

/** What a tap is called where taps are counted. */
export interface TapEvents {
  analytics?: string;
  engagement?: string;
  social?: string;
  screen?: string;
  /** Go with `analytics` and `engagement`. */
  properties?: Record<string, unknown>;
}

/** Tells every service that counts; nobody waits for it. */
@Injectable({ providedIn: 'root' })
export class Tracker {
  private readonly analytics = inject(AnalyticsProvider);
  private readonly engagement = inject(EngagementService);
  private readonly social = inject(SocialEventsProvider);

  track({ analytics, engagement, social, screen, properties }: TapEvents): void {
    if (analytics) void this.analytics.logEvent(analytics, properties);
    if (engagement) this.engagement.recordEventWithNameAndProps(engagement, properties);
    if (social) void this.social.logEvent(social);
    if (screen) void this.analytics.trackScreen(screen);
  }
}
