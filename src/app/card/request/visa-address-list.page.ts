import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { AddressType, type UserAddress } from '@core/backend/account/users.provider';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { ADDRESS_FORM, type AddressFlow } from '@core/navigation/pages/account';
import { CARD_ADDRESSES, CARD_TERMS } from '@core/navigation/pages/card';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { AddressBook } from '@core/query/address-book';
import { Loaded } from '@core/query/loaded';
import type { ViewDidLeave, ViewWillEnter } from '@ionic/angular';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import plus from '@phosphor-icons/core/regular/plus-circle.svg' with { loader: 'text' };
import { AddressConfirmModalComponent } from '@ui/address-confirm/address-confirm.modal';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { JoinedPipe } from '@ui/pipes/joined.pipe';

const isSame = (one: UserAddress, other: UserAddress) => one.user_address_id === other.user_address_id;

/** The address to which a physical card is sent. */
@Component({
  selector: 'app-visa-address-list',
  imports: [
    ContentComponent,
    FooterComponent,
    IconComponent,
    JoinedPipe,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  templateUrl: './visa-address-list.page.html',
})
export class VisaAddressListPage implements Takes<typeof CARD_ADDRESSES>, ViewWillEnter, ViewDidLeave {
  private readonly book = inject(AddressBook);
  private readonly modals = inject(ModalProvider);
  protected readonly moves = inject(Moves);

  readonly addresses = input(undefined, { transform: json<UserAddress[]> });

  protected readonly icons = { check, plus };
  protected readonly list = new Loaded('visaAddress.initAddresses', () =>
    this.book.getAll(AddressType.postal),
  );
  /** Those that there were when the customer left. */
  private known?: UserAddress[];
  /** Whoever adds an address wants the card there; otherwise the last choice holds. */
  protected readonly selectedId = linkedSignal<UserAddress[] | undefined, string | undefined>({
    source: this.list.value,
    computation: (all, previous) => {
      if (!all) return previous?.value;
      const added = all.find((one) => this.known?.every((other) => !isSame(one, other)));
      const kept = all.find(({ user_address_id }) => user_address_id === previous?.value);
      return (added ?? kept ?? all[0])?.user_address_id;
    },
  });
  private readonly selected = computed(() =>
    this.list.value()?.find(({ user_address_id }) => user_address_id === this.selectedId()),
  );

  ionViewWillEnter(): void {
    const given = this.known ? undefined : this.addresses();
    this.list.value.set(given);
    if (!given?.length) void this.list.load();
  }

  /** Whoever comes back may have changed them. */
  ionViewDidLeave(): void {
    this.known = this.list.value() ?? this.known;
    this.list.value.set(undefined);
  }

  protected add = () => this.openForm({ flowType: 'create' });
  protected edit(address: UserAddress): Promise<boolean> {
    this.selectedId.set(address.user_address_id);
    return this.openForm({ flowType: 'edit', address });
  }

  protected readonly next = oneAtATime(async () => {
    const address = this.selected();
    if (!address) return;
    const modal = await this.modals.present({
      component: AddressConfirmModalComponent,
      componentProps: { address },
      cssClass: 'address-confirm-modal',
    });
    const { data } = await modal.onWillDismiss<{ action?: 'confirm' | 'edit' } | undefined>();
    if (data?.action === 'confirm') await this.moves.open(CARD_TERMS, { addressDelivery: address });
    if (data?.action === 'edit') await this.edit(address);
  });

  private openForm = (special: AddressFlow): Promise<boolean> =>
    this.moves.open(ADDRESS_FORM, { special, backUrl: `/${CARD_ADDRESSES.address}`, origin: 'visa' });
}
