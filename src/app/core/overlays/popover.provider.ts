import { inject, Injectable } from '@angular/core';
import type { PopoverOptions } from '@ionic/angular';
import { PopoverController } from '@ionic/angular/popover-controller';
import { HardwareBack } from '../navigation/hardware-back';

@Injectable({ providedIn: 'root' })
export class PopoverProvider {
  private readonly popovers = inject(PopoverController);
  private readonly hardwareBack = inject(HardwareBack);

  /** Not shown yet: the caller presents it. */
  create = (options: PopoverOptions): Promise<HTMLIonPopoverElement> => this.popovers.create(options);

  async present(options: PopoverOptions): Promise<HTMLIonPopoverElement> {
    const popover = await this.create(options);
    this.hardwareBack.holdWhileShown(popover, () => popover.dismiss());
    await popover.present();
    return popover;
  }

  async dismiss(): Promise<void> {
    await (await this.popovers.getTop())?.dismiss();
  }
}
