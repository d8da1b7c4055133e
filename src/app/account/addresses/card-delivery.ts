import { inject, Injectable } from '@angular/core';
import { AddressType } from '@core/backend/account/users.provider';
import { SessionEnded } from '@core/backend/client/failure';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import { CARD_ADDRESSES, CARD_TERMS } from '@core/navigation/pages/card';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { AddressBook, type AddressEntry } from '@core/query/address-book';
import { AddressConfirmModalComponent } from '@ui/address-confirm/address-confirm.modal';

/** Orders a physical card to an address that is new in the book. */
@Injectable({ providedIn: 'root' })
export class CardDelivery {
  private readonly api = inject(FacadeApi);
  private readonly book = inject(AddressBook);
  private readonly modals = inject(ModalProvider);
  private readonly texts = inject(AlertService);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  /** Shows the address once more; nothing when the customer answers nothing. */
  async confirm(address: AddressEntry): Promise<'confirm' | 'edit' | undefined> {
    const { locationsProvider } = this.api;
    const [states, cities] = [
      await locationsProvider.getStates(),
      await locationsProvider.getCity(address.state_id!),
    ];
    const modal = await this.modals.present({
      component: AddressConfirmModalComponent,
      componentProps: {
        address: {
          ...address,
          state_name: states.find(({ id }) => id === address.state_id)?.name,
          city_name: cities.find(({ id }) => id === address.city_id)?.name,
        },
      },
      cssClass: 'address-confirm-modal',
    });
    const { data } = await modal.onWillDismiss<{ action?: 'confirm' | 'edit' }>();
    return data?.action;
  }

  /** The address stands already: whatever fails now, it is not typed again. */
  async order(user_address_id?: string): Promise<void> {
    try {
      const order = await this.busy.run(async () => {
        const [addresses, costs] = await Promise.all([
          this.book.getAll(AddressType.postal),
          stayWhenLost(() => this.api.visaProvider.getInfoCosts()),
        ]);
        return {
          addressDelivery: addresses.find((address) => address.user_address_id === user_address_id),
          cost: costs.find((cost) => cost.enum === 'PHYSICAL'),
        };
      });
      if (order?.addressDelivery && order.cost) {
        await this.moves.open(CARD_TERMS, {
          fromModal: false,
          addressDelivery: order.addressDelivery,
          canPay: order.cost.can_pay,
          deliveryFee: order.cost.delivery_fee,
          origin: `/${CARD_ADDRESSES.address}`,
        });
        return;
      }
    } catch (failure) {
      if (failure instanceof SessionEnded) return;
      await this.texts.show('error:fails');
    }
    await this.moves.returnTo(CARD_ADDRESSES);
  }
}
