import { inject, Injectable } from '@angular/core';
import type { ModalOptions } from '@ionic/angular';
import { ModalController } from '@ionic/angular/modal-controller';
import { HardwareBack } from '../navigation/hardware-back';

@Injectable({ providedIn: 'root' })
export class ModalProvider {
  private readonly modals = inject(ModalController);
  private readonly hardwareBack = inject(HardwareBack);
  private hasCreated = false;

  /** Not shown yet: the caller presents it and reads the result from its dismissal. */
  async createModal(options: ModalOptions): Promise<HTMLIonModalElement> {
    this.hasCreated = true;
    const modal = await this.modals.create(options);
    if (options.backdropDismiss === false) this.hardwareBack.holdWhileShown(modal);
    return modal;
  }

  /** The modal on screen; what it leaves behind is read from its dismissal. */
  async present(options: ModalOptions): Promise<HTMLIonModalElement> {
    const modal = await this.createModal(options);
    await modal.present();
    return modal;
  }

  /** Takes down the top-most modal; nothing before this service has opened one. */
  async dismissModal(data?: unknown): Promise<void> {
    if (this.hasCreated) await (await this.modals.getTop())?.dismiss(data);
  }
}
