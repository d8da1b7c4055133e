import { Component, Directive, inject } from '@angular/core';
import type { UserAddress } from '@core/backend/account/users.provider';
import { FacadeApi } from '@core/backend/facade-api';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { AlertService } from '@core/messages/alert.service';
import { cancel } from '@core/messages/alerts/alert-options';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import { AddressBook } from '@core/query/address-book';
import { Loaded } from '@core/query/loaded';
import type { ViewWillEnter } from '@ionic/angular';
import plus from '@phosphor-icons/core/bold/plus-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { PinKeyboard } from '@ui/pin-keyboard/pin-keyboard';
import { ADDRESS_KINDS, type AddressKind } from './address-kinds';
import { ItemDirectionComponent } from './item-direction.component';
import { ItemEmailComponent } from './item-email.component';

/** The addresses of one kind. */
@Directive()
abstract class AddressListPage implements ViewWillEnter {
  private readonly users = inject(FacadeApi).usersProvider;
  private readonly book = inject(AddressBook);
  private readonly analytics = inject(AnalyticsProvider);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(Changes);
  private readonly keyboard = inject(PinKeyboard);
  private readonly moves = inject(Moves);

  protected abstract readonly kind: AddressKind;

  protected readonly plus = plus;
  protected readonly addresses = new Loaded('AddressListPage.addresses', () =>
    this.book.getAll(this.kind.type),
  );

  /** Whoever comes back may have changed one. */
  ionViewWillEnter(): void {
    void this.renew();
  }

  protected leave = () => this.moves.back();

  protected add(): void {
    void this.analytics.logEvent(this.kind.events.add);
    void this.moves.open(this.kind.form, { special: { flowType: 'create' } });
  }

  protected edit = (address: UserAddress) =>
    this.moves.open(this.kind.form, { special: { flowType: 'edit', address } });

  protected askRemoval(address: UserAddress): Promise<void> {
    const { header, message, mainStays } = this.kind.removal;
    const refusal = address.main && mainStays;
    return this.texts.present({
      header,
      message: refusal || message,
      backdropDismiss: false,
      buttons: refusal
        ? [cancel('ACEPTAR')]
        : [cancel('VOLVER'), { text: 'ELIMINAR', handler: () => void this.remove(address) }],
    });
  }

  private async remove({ user_address_id, main }: UserAddress): Promise<void> {
    const { pin: words, events } = this.kind;
    const pin = main
      ? (await this.keyboard.askAccountPin({ info: words.remove, type: words.type }))?.pin
      : undefined;
    if (main && !pin) return;
    if (events.removing) void this.analytics.logEvent(events.removing);
    const removed = await this.changes.make(
      () => this.users.deleteAddress({ user_address_id, main, ...(pin && { pin }) }),
      { where: 'AddressListPage.remove', advice: 'Mira en la lista si la dirección sigue ahí.' },
    );
    if (removed && events.removed) void this.analytics.logEvent(events.removed);
    await this.renew();
  }

  /** Nothing stands there as it was: whoever changes that once more would take back the change before. */
  private renew(): Promise<void> {
    this.addresses.value.set(undefined);
    return this.addresses.load();
  }
}

const IMPORTS = [
  ContentComponent,
  EmptyStateComponent,
  FooterComponent,
  IconComponent,
  ItemDirectionComponent,
  ItemEmailComponent,
  TavloHeaderComponent,
  WaitingComponent,
];

@Component({ selector: 'app-list-direction', imports: IMPORTS, templateUrl: './address-list.page.html' })
export class ListDirectionPage extends AddressListPage {
  protected readonly kind: AddressKind = ADDRESS_KINDS.postal;
}

@Component({ selector: 'app-list-email', imports: IMPORTS, templateUrl: './address-list.page.html' })
export class ListEmailPage extends AddressListPage {
  protected readonly kind: AddressKind = ADDRESS_KINDS.email;
}
