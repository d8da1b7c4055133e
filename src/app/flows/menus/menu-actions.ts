import { inject, Injectable } from '@angular/core';
import { failureText } from '@core/backend/client/failure';
import { Tracker } from '@core/device/tracker';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { Openers } from '../openers';
import type { MenuEvents, MenuTarget } from './menu-entries';

/** What a tap in one of the menus does. */
@Injectable({ providedIn: 'root' })
export class MenuActions {
  private readonly openers = inject(Openers);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly tracker = inject(Tracker);

  async open(target: MenuTarget): Promise<void> {
    this.track(target.events);
    try {
      if ('open' in target) await target.open(this.openers);
      else if (target.isRoot) await this.moves.toRoot(target.page, target.given);
      else await this.moves.open(target.page, target.given);
    } catch (failure) {
      captureException('MenuActions.open', failure);
      await this.alerts.fromError(failure, failureText(failure, 'Se ha presentado un inconveniente'));
    }
  }

  track({ transaction, ...events }: MenuEvents): void {
    if (transaction)
      this.tracker.track({ engagement: 'Select transactions', properties: { Type: transaction } });
    this.tracker.track(events);
  }
}
