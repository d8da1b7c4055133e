import { Injectable } from '@angular/core';
import { Engagement, type Properties } from '../native/engagement';

@Injectable({ providedIn: 'root' })
export class EngagementService {
  /** Nobody waits for it: a lost event is no failure. */
  recordEventWithNameAndProps = (name: string, properties: Properties = {}): void =>
    void Engagement.recordEvent({ name, properties }).catch(() => undefined);
}
