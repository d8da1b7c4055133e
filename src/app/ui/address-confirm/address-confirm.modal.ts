import { Component, inject, input } from '@angular/core';
import { JoinedPipe } from '@ui/pipes/joined.pipe';
import { OwnModalDirective } from '../page/own-modal.directive';

interface PostalAddress {
  state_name: string;
  city_name: string;
  address: string;
  user_complement?: string | null;
  address_name: string;
}

/** Asks whether an address is right; dismissed with the action "confirm" or "edit". */
@Component({
  selector: 'app-address-confirm-modal',
  hostDirectives: [OwnModalDirective],
  imports: [JoinedPipe],
  template: `
    <div class="rounded-sheet bg-surface p-6 text-center">
      <h2 class="text-title text-brand">CONFIRMA TU DIRECCIÓN</h2>
      @if (address(); as address) {
        <div class="mt-4 space-y-1 text-ink-soft">
          <p>{{ [address.state_name, address.city_name] | joined: ', ' }}</p>
          <p class="text-label text-ink">{{ address.address }}</p>
          @if (address.user_complement) {
            <p>{{ address.user_complement }}</p>
          }
          <p>{{ address.address_name }}</p>
        </div>
      }
      <button id="ModalConfirmAddressBtnConfirm" class="mt-6 btn btn-main" (click)="onConfirm()">
        CONFIRMAR
      </button>
      <button id="ModalConfirmAddressBtnEdit" class="mx-auto mt-2 btn btn-quiet" (click)="onEdit()">
        Editar información
      </button>
    </div>
  `,
})
export class AddressConfirmModalComponent {
  private readonly overlay = inject(OwnModalDirective);

  readonly address = input<PostalAddress>();

  onConfirm = () => this.overlay.dismiss({ action: 'confirm' });
  onEdit = () => this.overlay.dismiss({ action: 'edit' });
}
