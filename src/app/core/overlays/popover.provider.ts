import { inject, Injectable } from '@angular/core';
import type { PopoverOptions } from '@ionic/angular';
import { PopoverController } from '@ionic/angular/popover-controller';

@Injectable({ providedIn: 'root' })
export class PopoverProvider {
  private readonly popovers = inject(PopoverController);

  /** Not shown yet: the caller presents it. */
  create = (options: PopoverOptions): Promise<HTMLIonPopoverElement> => this.popovers.create(options);

  async present(options: PopoverOptions): Promise<HTMLIonPopoverElement> {
    const popover = await this.create(options);
    await popover.present();
    return popover;
  }

  async dismiss(): Promise<void> {
    await (await this.popovers.getTop())?.dismiss();
  }
}
