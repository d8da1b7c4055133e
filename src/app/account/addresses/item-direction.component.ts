import { Component, input, output } from '@angular/core';
import type { UserAddress } from '@core/backend/account/users.provider';
import { JoinedPipe } from '@ui/pipes/joined.pipe';
import { AddressItemComponent } from './address-item.component';

@Component({
  selector: 'app-item-direction',
  host: { class: 'block' },
  imports: [AddressItemComponent, JoinedPipe],
  template: `
    <app-address-item
      [main]="direction().main ? 'Dirección principal' : ''"
      [name]="direction().address_name"
      (editButtonTapped)="editButtonTapped.emit()"
      (deleteButtonTapped)="deleteButtonTapped.emit()"
    >
      <b class="text-label">{{ direction().address_name }}</b>
      <p>{{ direction().address }}</p>
      <p class="text-note text-ink-soft">
        {{ [direction().state_name, direction().city_name] | joined: ' / ' }}
      </p>
    </app-address-item>
  `,
})
export class ItemDirectionComponent {
  readonly direction = input.required<UserAddress>();
  readonly editButtonTapped = output();
  readonly deleteButtonTapped = output();
}
