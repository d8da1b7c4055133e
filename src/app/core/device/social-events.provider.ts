import { Injectable } from '@angular/core';
import { SocialEvents } from '../native/social-events';

@Injectable({ providedIn: 'root' })
export class SocialEventsProvider {
  /** Nobody waits for it: a lost event is no failure. */
  logEvent = (event: string, params?: Record<string, unknown>): Promise<void> =>
    SocialEvents.logEvent({ event, params }).catch(() => undefined);
}
