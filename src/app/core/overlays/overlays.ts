import { inject, Injectable } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports
import { ModalController } from '@ionic/angular/modal-controller';
import { PopoverController } from '@ionic/angular/popover-controller';
import { Busy } from './busy';
import { ModalProvider } from './modal.provider';

interface Stack {
  getTop(): Promise<{ dismiss(data?: unknown): Promise<boolean> } | undefined>;
}

/** Whatever stands above the pages, taken down top-most first. */
@Injectable({ providedIn: 'root' })
export class Overlays {
  private readonly modals = inject(ModalController);
  private readonly others = [inject(AlertController), inject(PopoverController)];
  private readonly busy = inject(Busy);
  private readonly openings = inject(ModalProvider);

  /** Whether something lies over the page that the customer has opened there. */
  hasModal = async (): Promise<boolean> => !!(await this.modals.getTop());

  closeAllModals = (): Promise<void> => this.empty(this.modals);

  /** The modals, also those on their way up, and the questions above them, which leave first. */
  async uncover(data?: unknown): Promise<void> {
    await this.openings.arrived();
    for (const stack of [...this.others, this.modals]) await this.empty(stack, data).catch(() => undefined);
  }

  /** Also the loading overlay, with whatever is under way. */
  async closeAll(): Promise<void> {
    await this.busy.clear().catch(() => undefined);
    await this.uncover();
  }

  /** Ends at an overlay that refuses to close. */
  private async empty(stack: Stack, data?: unknown): Promise<void> {
    for (let top = await stack.getTop(); top; top = await stack.getTop()) {
      if (!(await top.dismiss(data))) return;
    }
  }
}
