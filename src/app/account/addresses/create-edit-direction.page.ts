import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { form, FormField } from '@angular/forms/signals';
import { AddressType } from '@core/backend/account/users.provider';
import { Moves } from '@core/navigation/moves';
import { page, type Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import { ADDRESSES, type ADDRESS_FORM, type AddressFlow } from '@core/navigation/pages/account';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import type { ViewDidLeave } from '@ionic/angular';
import { PlaceFieldsComponent } from '@ui/addresses/place-fields.component';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NoteComponent } from '@ui/page/note.component';
import { ADDRESS_KINDS } from './address-kinds';
import { AddressSaving } from './address-saving';
import { CardDelivery } from './card-delivery';
import { EMPTY, postalEntry, postalRules } from './postal-entry';

const WORDS = {
  create: { title: 'NUEVA DIRECCIÓN', button: 'AGREGAR' },
  edit: { title: 'EDITAR DIRECCIÓN', button: 'GUARDAR' },
  card: { title: 'SOLICITAR', button: 'CONTINUAR' },
};

/** A new postal address, or changes to one; also the address that a physical card is ordered to. */
@Component({
  selector: 'app-create-edit-direction',
  imports: [
    CheckboxComponent,
    ContentComponent,
    FooterComponent,
    FormField,
    NoteComponent,
    PlaceFieldsComponent,
    TavloHeaderComponent,
    TavloInputComponent,
  ],
  templateUrl: './create-edit-direction.page.html',
})
export class CreateEditDirectionPage implements Takes<typeof ADDRESS_FORM>, ViewDidLeave {
  private readonly saving = inject(AddressSaving);
  private readonly card = inject(CardDelivery);
  protected readonly moves = inject(Moves);

  readonly special = input(undefined, { transform: json<AddressFlow> });
  readonly backUrl = input<string>();
  readonly origin = input<'visa'>();
  readonly visaNewAddress = input(false, { transform: flag });

  private readonly flow = computed<AddressFlow>(() => this.special() ?? { flowType: 'create' });
  /** The customer wants to correct what would have been sent for a card. */
  private readonly isCorrecting = signal(false);
  protected readonly words = computed(() => {
    if (this.isCorrecting()) return WORDS.edit;
    return this.visaNewAddress() ? WORDS.card : WORDS[this.flow().flowType];
  });

  private readonly entry = linkedSignal(() => {
    const flow = this.flow();
    return flow.flowType === 'edit' ? postalEntry(flow.address) : EMPTY;
  });
  protected readonly form = form(this.entry, postalRules);

  /** Of a page that stays below another one nothing is sent again. */
  ionViewDidLeave(): void {
    this.form().reset(EMPTY);
    this.isCorrecting.set(false);
  }

  /** Whoever has left a field has passed those above it. */
  protected touchAbove(field: keyof typeof EMPTY): void {
    const fields = Object.keys(EMPTY) as (keyof typeof EMPTY)[];
    for (const above of fields.slice(0, fields.indexOf(field))) this.form[above]().markAsTouched();
  }

  protected next = oneAtATime(async () => {
    const { departament, city, direction, additionalInfo, nameDirection, mainAddress } = this.entry();
    const address = {
      pin: '',
      main: mainAddress,
      address: direction.trim(),
      address_type_id: AddressType.postal,
      address_name: nameDirection.trim(),
      user_complement: additionalInfo.trim(),
      city_id: city,
      state_id: departament,
    };
    const isForCard = this.visaNewAddress() && this.flow().flowType === 'create';
    if (isForCard) {
      const answer = await this.card.confirm(address);
      if (answer === 'edit') this.isCorrecting.set(true);
      if (answer !== 'confirm') return;
    }
    const saved = await this.saving.save(ADDRESS_KINDS.postal, this.flow(), address);
    if (saved) await (isForCard ? this.card.order(saved.user_address_id) : this.leave());
  });

  protected leave = (): Promise<boolean> =>
    this.moves.returnTo(this.backUrl() ? page(this.backUrl()!.replace(/^\//, '')) : ADDRESSES);
}
