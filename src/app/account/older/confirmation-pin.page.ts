import { Component, computed, inject, input } from '@angular/core';
import type { NewAddress } from '@core/backend/account/users.provider';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertService } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import { json } from '@core/navigation/page-params';
import { PinScreenComponent } from '@ui/pad/pin-screen.component';
import { ADDRESS_KINDS, type AddressKind } from '../addresses/address-kinds';

interface AddressRequest {
  flowType: 'create' | 'edit' | 'delete';
  /** Complete but for the PIN. */
  request: NewAddress & { user_address_id: string };
}

/** Confirms a change of the main address on a page of its own. */
@Component({
  selector: 'app-confirmation-pin-direction, app-confirmation-pin-email',
  imports: [PinScreenComponent],
  template: `
    <app-pin-screen title="CONFIRMACIÓN" (back)="moves.back()" (closed)="moves.back()" (pin)="send($event)">
      {{ words() }}
    </app-pin-screen>
  `,
})
export class ConfirmationPinPage {
  private readonly users = inject(FacadeApi).usersProvider;
  private readonly changes = inject(Changes);
  private readonly texts = inject(AlertService);
  protected readonly moves = inject(Moves);

  readonly kind = input<AddressKind>(ADDRESS_KINDS.postal);
  readonly special = input(undefined, { transform: json<AddressRequest> });

  protected readonly words = computed(() => {
    const { save, remove } = this.kind().pin;
    return (this.special()?.flowType === 'delete' && remove) || save;
  });

  protected async send(pin: string): Promise<void> {
    const special = this.special();
    if (!special) return;
    const request = { ...special.request, pin };
    const done = await this.changes.make<unknown>(
      () => {
        if (special.flowType === 'create') return this.users.createAddress(request);
        if (special.flowType === 'edit') return this.users.updateAddress(request);
        return this.users.deleteAddress(request);
      },
      {
        where: 'ConfirmationPinPage.send',
        advice: 'Mira en la lista si el cambio se hizo antes de intentarlo de nuevo.',
        refused: this.kind() === ADDRESS_KINDS.postal ? this.texts.tellRetry : undefined,
      },
    );
    if (done) await this.moves.returnTo(this.kind().list);
  }
}
