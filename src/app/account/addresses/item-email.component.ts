import { Component, input, output } from '@angular/core';
import type { UserAddress } from '@core/backend/account/users.provider';
import { AddressItemComponent } from './address-item.component';

@Component({
  selector: 'app-item-email',
  host: { class: 'block' },
  imports: [AddressItemComponent],
  template: `
    <app-address-item
      [main]="email().main ? 'Correo electrónico principal' : ''"
      [name]="email().address"
      (editButtonTapped)="editButtonTapped.emit()"
      (deleteButtonTapped)="deleteButtonTapped.emit()"
    >
      <b class="text-label">{{ email().address }}</b>
    </app-address-item>
  `,
})
export class ItemEmailComponent {
  readonly email = input.required<UserAddress>();
  readonly editButtonTapped = output();
  readonly deleteButtonTapped = output();
}
