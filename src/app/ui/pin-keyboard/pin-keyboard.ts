import { inject, Injectable } from '@angular/core';
import type { PinValidation } from '@core/backend/card/card.types';
import { ModalProvider } from '@core/overlays/modal.provider';

export interface PinKeyboardOptions {
  /** What the PIN is for; markup, in which values from outside are escaped. */
  info?: string;
  /** "visa" has the backend check the PIN; otherwise the request that carries it is its check. */
  type?: 'visa' | 'email' | 'address' | 'redem';
  /** Written as it comes: points for "redem", else pesos. */
  price?: number | string;
  color?: 'green' | 'red';
  /** Comes back with a checked PIN. */
  physicAddress?: object;
}

/** What the keyboard closes with; nothing when the customer closed it. */
export interface PinKeyboardResult {
  status: boolean;
  pinData?: PinValidation;
  physicAddress?: object;
}

/** The PIN for whatever is no transfer of money. */
@Injectable({ providedIn: 'root' })
export class PinKeyboard {
  private readonly modals = inject(ModalProvider);

  /** Nothing when there is no PIN to go on with: `const pin = await this.keyboard.askAccountPin({ info: '…' })` */
  async askAccountPin(options: PinKeyboardOptions = {}): Promise<PinValidation | undefined> {
    const { PinKeyboardComponent } = await import('./pin-keyboard.component');
    const modal = await this.modals.present({
      component: PinKeyboardComponent,
      componentProps: { ...options },
      cssClass: 'modal-pinkeyboard',
    });
    const { data } = await modal.onWillDismiss<PinKeyboardResult | undefined>();
    return data?.status === true ? data.pinData : undefined;
  }
}
