import { Component, inject, input, linkedSignal } from '@angular/core';
import { AddressType, type UserAddress } from '@core/backend/account/users.provider';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { TROUBLE } from '@core/messages/trouble';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { num } from '@core/navigation/page-params';
import { ADDRESS_FORM } from '@core/navigation/pages/account';
import { CARD_ADDRESSES, REQUEST_CARD } from '@core/navigation/pages/card';
import { MAPS } from '@core/navigation/pages/cash';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { AddressBook } from '@core/query/address-book';
import { CardCosts, withVat } from '@flows/card/card-costs';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';

/** Brought home or taken from a kiosk: the two ways to a physical card. */
@Component({
  selector: 'app-request-visa',
  imports: [ContentComponent, MoneyComponent, TavloHeaderComponent],
  templateUrl: './request-visa.page.html',
})
export class RequestVisaPage
  implements Pick<Takes<typeof REQUEST_CARD>, 'amountCard' | 'ivaCard' | 'quibCost'>, ViewWillEnter
{
  private readonly book = inject(AddressBook);
  private readonly costs = inject(CardCosts);
  private readonly alerts = inject(AlertModalController);
  private readonly loading = inject(LoadingProvider);
  private readonly busy = inject(Busy);
  protected readonly moves = inject(Moves);

  readonly amountCard = input(undefined, { transform: num });
  readonly ivaCard = input(undefined, { transform: num });
  readonly quibCost = input(undefined, { transform: num });

  /** Tax included; read here when the page before did not know them. */
  protected readonly prices = linkedSignal((): { home?: number; kiosk?: number } => {
    const [amount, iva_percentage = 0] = [this.amountCard(), this.ivaCard()];
    return { home: amount && withVat({ iva_percentage }, amount), kiosk: this.quibCost() };
  });

  /** Absent until they are known. */
  private addresses?: UserAddress[];

  ionViewWillEnter(): void {
    void this.loading.during(() => Promise.all([this.loadAddresses(), this.loadPrices()]));
  }

  private async loadAddresses(): Promise<void> {
    // Whoever comes back may have changed them: the list asks for what does not come now.
    this.addresses = undefined;
    try {
      this.addresses = await this.book.getAll(AddressType.postal);
    } catch (failure) {
      captureException('RequestVisaPage.init', failure);
    }
  }

  private async loadPrices(): Promise<void> {
    if (this.amountCard() !== undefined) return;
    try {
      // Whoever comes back from the form of an address may have lost the connection there.
      const [home, kiosk] = await stayWhenLost(() => this.costs.of('PHYSICAL', 'PHYSICAL_QUIB'));
      this.prices.set({ home: withVat(home, home.cost_without_iva), kiosk: kiosk.delivery_fee });
    } catch (failure) {
      await this.alerts.fromError(failure, TROUBLE);
    }
  }

  /** Who has no address yet types one, and orders the card with it. */
  protected async askForDelivery(): Promise<void> {
    try {
      const [entry] = (await this.busy.run(() => stayWhenLost(() => this.costs.of('PHYSICAL')))) ?? [];
      if (!entry || !(await this.costs.isAffordable(entry))) return;
    } catch (failure) {
      return void (await this.alerts.fromError(failure, TROUBLE));
    }
    const { addresses } = this;
    if (addresses?.length !== 0) await this.moves.open(CARD_ADDRESSES, { addresses });
    else
      await this.moves.open(ADDRESS_FORM, {
        special: { flowType: 'create' },
        backUrl: `/${REQUEST_CARD.address}`,
        origin: 'visa',
        visaNewAddress: true,
      });
  }

  protected findKiosk = () =>
    this.moves.open(MAPS, {
      QUIB: false,
      CORRESPONSAL_QUIB: false,
      COMERCIO_ALIADO: false,
      ALIADO_PERSONA_NATURAL: false,
      QUIB_VISA: true,
      fromVisaModalRequest: false,
    });
}
