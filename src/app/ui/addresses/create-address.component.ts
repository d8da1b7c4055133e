import { Component, output, signal } from '@angular/core';
import { form, FormField, maxLength, minLength, required } from '@angular/forms/signals';
import type { PlaceId } from '@core/backend/account/locations.provider';
import { AddressType } from '@core/backend/account/users.provider';
import { plainName } from '@core/forms/plain-name';
import type { AddressEntry } from '@core/query/address-book';
import { TavloInputComponent } from '../input/input.component';
import { PlainTypingDirective } from '../input/plain-typing.directive';
import { ContentComponent } from '../page/content.component';
import { FooterComponent } from '../page/footer.component';
import { PlaceFieldsComponent } from './place-fields.component';

/** Takes an address to which something is sent: between the header of its page and the end of the screen. */
@Component({
  selector: 'app-create-address',
  imports: [
    ContentComponent,
    FooterComponent,
    FormField,
    PlaceFieldsComponent,
    PlainTypingDirective,
    TavloInputComponent,
  ],
  template: `
    <app-content>
      <tavlo-input
        plainTyping
        maxlength="35"
        label="Nombre personalizado de esta dirección"
        placeholder="Nombre"
        whenWrong="No se permiten caracteres especiales y emojis."
        [formField]="form.nameDirection"
      />
      <app-place-fields class="mt-4" [departament]="form.departament" [city]="form.city" />
      <tavlo-input
        plainTyping
        class="mt-4"
        maxlength="60"
        label="Dirección"
        placeholder="Dirección"
        [formField]="form.direction"
      />
      <tavlo-input
        plainTyping
        class="mt-4"
        maxlength="100"
        label="Información adicional"
        placeholder="Casa, torre, apartamento"
        [formField]="form.additionalInfo"
      />
    </app-content>
    <app-footer>
      <button class="btn btn-main" [disabled]="form().invalid()" (click)="save.emit(address())">
        GUARDAR DIRECCIÓN
      </button>
    </app-footer>
  `,
  host: { class: 'contents' },
})
export class CreateAddressComponent {
  readonly save = output<AddressEntry>();

  private readonly entry = signal({
    nameDirection: '',
    departament: '' as PlaceId,
    city: '' as PlaceId,
    direction: '',
    additionalInfo: '',
  });
  protected readonly form = form(this.entry, (path) => {
    plainName(path.nameDirection, 35);
    required(path.departament);
    required(path.city);
    required(path.direction);
    minLength(path.direction, 3);
    maxLength(path.direction, 60);
  });

  protected address(): AddressEntry {
    const { nameDirection, departament, city, direction, additionalInfo } = this.entry();
    return {
      pin: '',
      main: false,
      address: direction,
      address_type_id: AddressType.postal,
      address_name: nameDirection,
      user_complement: additionalInfo,
      city_id: city,
      state_id: departament,
    };
  }
}
