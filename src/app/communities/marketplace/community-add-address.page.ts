import { Component, inject, input } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import type { MARKETPLACE_ADDRESS, MarketplaceParams } from '@core/navigation/pages/communities';
import { CreateAddressComponent } from '@ui/addresses/create-address.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { Shipping } from './shipping';

/** Takes the address to which purchases in a marketplace go. */
@Component({
  selector: 'app-community-add-address',
  imports: [CreateAddressComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="DIRECCIÓN DE ENVÍO" (back)="moves.back()" />
    <app-create-address (save)="shipping.save($event, special())" />
  `,
})
export class CommunityAddAddressPage implements Takes<typeof MARKETPLACE_ADDRESS> {
  protected readonly shipping = inject(Shipping);
  protected readonly moves = inject(Moves);

  readonly special = input(undefined, { transform: json<MarketplaceParams> });
}
