import { inject, Injectable } from '@angular/core';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { Openers } from '@flows/openers';

@Injectable({ providedIn: 'root' })
export class PseDeepLinkStrategy implements DeepLinkStrategy {
  private readonly openers = inject(Openers);
  private readonly alerts = inject(AlertModalController);

  async resolve(): Promise<void> {
    try {
      await this.openers.topUp();
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }
}
