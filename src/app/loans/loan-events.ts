import { inject, Injectable } from '@angular/core';
import { Tracker } from '@core/device/tracker';

/** The steps of an application, as the two services that count them know them: one by blanks, one by joined words. */
@Injectable({ providedIn: 'root' })
export class LoanEvents {
  private readonly tracker = inject(Tracker);

  track(engagement: string, properties: Record<string, unknown> = {}): void {
    this.tracker.track({ engagement, properties });
    this.tracker.track({ analytics: engagement.trim().replaceAll(' ', '_') });
  }
}
