import { Component, output, signal } from '@angular/core';
import { form } from '@angular/forms/signals';
import { AddressType } from '@core/backend/account/users.provider';
import { bookedEmail } from '@core/forms/email';
import { plainName } from '@core/forms/plain-name';
import type { AddressEntry } from '@core/query/address-book';
import { ContentComponent } from '../page/content.component';
import { FooterComponent } from '../page/footer.component';
import { EmailFieldsComponent } from './email-fields.component';

/** Takes an e-mail address to which something is sent, like `app-create-address`. */
@Component({
  selector: 'app-create-email',
  imports: [ContentComponent, EmailFieldsComponent, FooterComponent],
  template: `
    <app-content>
      <app-email-fields [nameEmail]="form.nameEmail" [email]="form.email" />
    </app-content>
    <app-footer>
      <button class="btn btn-main" [disabled]="form().invalid()" (click)="save.emit(address())">
        GUARDAR CORREO
      </button>
    </app-footer>
  `,
  host: { class: 'contents' },
})
export class CreateEmailComponent {
  readonly save = output<AddressEntry>();

  private readonly entry = signal({ nameEmail: '', email: '' });
  protected readonly form = form(this.entry, (path) => {
    plainName(path.nameEmail, 35);
    bookedEmail(path.email);
  });

  protected address = (): AddressEntry => ({
    pin: '',
    main: false,
    address: this.entry().email,
    address_type_id: AddressType.email,
    address_name: this.entry().nameEmail,
  });
}
