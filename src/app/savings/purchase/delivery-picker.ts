import { inject, Injectable } from '@angular/core';
import type { UserAddress } from '@core/backend/account/users.provider';
import { ModalProvider } from '@core/overlays/modal.provider';

/** Asks where something that was bought shall go. */
@Injectable({ providedIn: 'root' })
export class DeliveryPicker {
  private readonly modals = inject(ModalProvider);

  /** Nothing when the customer chose none: `const address = await this.delivery.choose('postal')` */
  async choose(kind: 'postal' | 'email'): Promise<UserAddress | undefined> {
    const { DeliveryPickerModal } = await import('./delivery-picker.modal');
    const modal = await this.modals.present({
      component: DeliveryPickerModal,
      componentProps: { kind },
      cssClass: 'modal-goal-address',
      isLocked: true,
    });
    const { data } = await modal.onWillDismiss<{ address?: UserAddress }>();
    return data?.address;
  }
}
