import { inject, Injectable } from '@angular/core';
import type { ModalOptions } from '@ionic/angular';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports
import { ModalController } from '@ionic/angular/modal-controller';
import { HardwareBack } from '../navigation/hardware-back';

interface OpenOptions extends ModalOptions {
  /** Only its own buttons close it: neither a tap outside nor the back button. */
  isLocked?: boolean;
}

/**
 * Opens every modal, and the component in it closes it with `OwnModalDirective`. The role "closed" tells
 * that the customer did; a link or the end of the session leaves none.
 */
@Injectable({ providedIn: 'root' })
export class ModalProvider {
  private readonly modals = inject(ModalController);
  private readonly hardwareBack = inject(HardwareBack);

  /** Not shown yet: the caller presents it and reads the result from its dismissal. */
  async createModal({ isLocked = false, ...options }: OpenOptions): Promise<HTMLIonModalElement> {
    const modal = await this.modals.create({ backdropDismiss: !isLocked, ...options });
    // What slides past the finger while it leaves is not for the second tap.
    void modal.onWillDismiss().then(() => modal.classList.add('*:pointer-events-none'));
    this.hardwareBack.holdWhileShown(modal, () => isLocked || modal.dismiss(undefined, 'closed'));
    return modal;
  }

  /** The modal on screen; what it leaves behind is read from its dismissal. */
  async present(options: OpenOptions): Promise<HTMLIonModalElement> {
    const modal = await this.createModal(options);
    await modal.present();
    return modal;
  }
}
