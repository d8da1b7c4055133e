import { inject, Injectable } from '@angular/core';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { EngagementService } from '@core/device/engagement.service';
import { SocialEventsProvider } from '@core/device/social-events.provider';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { Openers } from '../openers';
import type { MenuEvents, MenuTarget } from './menu-entries';

/** What a tap in one of the menus does. */
@Injectable({ providedIn: 'root' })
export class MenuActions {
  private readonly openers = inject(Openers);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly analytics = inject(AnalyticsProvider);
  private readonly engagement = inject(EngagementService);
  private readonly social = inject(SocialEventsProvider);

  async open({ events, open, page, given, isRoot }: MenuTarget): Promise<void> {
    this.track(events);
    try {
      if (open) await open(this.openers);
      else if (isRoot) await this.moves.toRoot(page, given);
      else await this.moves.open(page, given);
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  /** Nobody waits for it. */
  track({ analytics, transaction, engagement, social, screen }: MenuEvents): void {
    if (analytics) void this.analytics.logEvent(analytics);
    if (transaction)
      this.engagement.recordEventWithNameAndProps('Select transactions', { Type: transaction });
    if (engagement) this.engagement.recordEventWithNameAndProps(engagement);
    if (social) void this.social.logEvent(social);
    if (screen) void this.analytics.trackScreen(screen);
  }
}
