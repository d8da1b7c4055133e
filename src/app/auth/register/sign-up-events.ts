import { inject, Injectable } from '@angular/core';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { EngagementService } from '@core/device/engagement.service';
import type { Properties } from '@core/native/engagement';

/** The steps of a registration, each told to two services. */
@Injectable({ providedIn: 'root' })
export class SignUpEvents {
  private readonly analytics = inject(AnalyticsProvider);
  private readonly engagement = inject(EngagementService);

  /** "Enter code" becomes "Sign Up - Enter code" and "Sign_Up_Enter_code"; only the first gets the properties. */
  log(step: string, properties: Properties = {}, analyticsStep = step): void {
    this.engagement.recordEventWithNameAndProps(`Sign Up - ${step}`, properties);
    void this.analytics.logEvent(`Sign_Up_${analyticsStep.replaceAll(' ', '_')}`);
  }
}
