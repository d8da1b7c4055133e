import { Component, inject, input, signal } from '@angular/core';
import { pick } from '@core/backend/client/readers';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import type { MARKETPLACE_PIN, MarketplaceAddressParams } from '@core/navigation/pages/communities';
import { PinScreenComponent } from '@ui/pad/pin-screen.component';
import { Shipping } from './shipping';

/** Whose it is, the session says. */
const ADDRESS = [
  'main',
  'address',
  'address_type_id',
  'address_name',
  'user_complement',
  'city_id',
  'state_id',
] as const;

/** The PIN that makes an address the main one, to which purchases in a marketplace go. */
@Component({
  selector: 'app-community-confirm-pin',
  imports: [PinScreenComponent],
  template: `
    <app-pin-screen
      title="CONFIRMACIÓN"
      [isSending]="isSending()"
      (back)="moves.back()"
      (closed)="moves.back()"
      (pin)="save($event)"
    >
      {{
        special()?.flowType === 'delete'
          ? 'Ingresa tu PIN para confirmar que deseas eliminar tu dirección principal.'
          : 'Ingresa tu PIN para confirmar que está será tu nueva dirección principal'
      }}
    </app-pin-screen>
  `,
})
export class CommunityConfirmPinPage implements Takes<typeof MARKETPLACE_PIN> {
  private readonly shipping = inject(Shipping);
  protected readonly moves = inject(Moves);

  readonly special = input(undefined, { transform: json<MarketplaceAddressParams> });
  protected readonly isSending = signal(false);

  protected async save(pin: string): Promise<void> {
    const { flowType, request } = this.special() ?? {};
    if (flowType !== 'create' || !request || this.isSending()) return;
    this.isSending.set(true);
    await this.shipping.save({ ...pick(request, ...ADDRESS), pin }, this.special());
    this.isSending.set(false);
  }
}
