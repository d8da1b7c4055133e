import { inject, Injectable } from '@angular/core';
import { arriveFrom } from '@core/overlays/arrive-from';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';

/** The settings that come in from the left. */
@Injectable({ providedIn: 'root' })
export class SideMenu {
  private readonly modals = inject(ModalProvider);

  readonly open = oneAtATime(async () => {
    const { ModalSettingsPage: component } = await import('../../shell/side-menu/modal-settings.page');
    const modal = await this.modals.present({
      component,
      cssClass: 'modal-side-menu',
      backdropDismiss: false,
      ...arriveFrom('left'),
    });
    await modal.onDidDismiss();
  });
}
