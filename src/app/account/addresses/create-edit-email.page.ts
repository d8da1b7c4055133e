import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { form, FormField } from '@angular/forms/signals';
import { AddressType } from '@core/backend/account/users.provider';
import { bookedEmail } from '@core/forms/email';
import { plainName } from '@core/forms/plain-name';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { type AddressFlow, type EMAIL_ADDRESS_FORM, EMAILS } from '@core/navigation/pages/account';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { EmailFieldsComponent } from '@ui/addresses/email-fields.component';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NoteComponent } from '@ui/page/note.component';
import { ADDRESS_KINDS } from './address-kinds';
import { AddressSaving } from './address-saving';

/** A new e-mail address of the book, or changes to one. */
@Component({
  selector: 'app-create-edit-email',
  imports: [
    CheckboxComponent,
    ContentComponent,
    EmailFieldsComponent,
    FooterComponent,
    FormField,
    NoteComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './create-edit-email.page.html',
})
export class CreateEditEmailPage implements Takes<typeof EMAIL_ADDRESS_FORM> {
  private readonly saving = inject(AddressSaving);
  protected readonly moves = inject(Moves);

  readonly special = input(undefined, { transform: json<AddressFlow> });

  private readonly flow = computed(() => this.special() ?? { flowType: 'create' as const });
  protected readonly isNew = computed(() => this.flow().flowType === 'create');
  private readonly entry = linkedSignal(() => {
    const flow = this.flow();
    if (flow.flowType === 'create') return { nameEmail: '', email: '', mainEmail: false };
    return {
      nameEmail: flow.address.address_name,
      email: flow.address.address,
      mainEmail: flow.address.main,
    };
  });
  protected readonly form = form(this.entry, (path) => {
    plainName(path.nameEmail, 35);
    bookedEmail(path.email);
  });

  protected readonly next = oneAtATime(async () => {
    const { nameEmail, email, mainEmail } = this.entry();
    const address = {
      pin: '',
      main: mainEmail,
      address: email,
      address_type_id: AddressType.email,
      address_name: nameEmail,
    };
    if (await this.saving.save(ADDRESS_KINDS.email, this.flow(), address)) await this.leave();
  });

  private leave = () => this.moves.returnTo(EMAILS);
}
