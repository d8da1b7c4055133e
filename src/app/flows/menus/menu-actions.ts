import { inject, Injectable } from '@angular/core';
import { Tracker } from '@core/device/tracker';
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
  private readonly tracker = inject(Tracker);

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

  track({ transaction, ...events }: MenuEvents): void {
    if (transaction)
      this.tracker.track({ engagement: 'Select transactions', properties: { Type: transaction } });
    this.tracker.track(events);
  }
}
