import { Component, input } from '@angular/core';
import { type FieldTree, FormField } from '@angular/forms/signals';
import { TavloInputComponent } from '../input/input.component';
import { PlainTypingDirective } from '../input/plain-typing.directive';

/** An e-mail address and the customer's name for it, with the rules `plainName` and `bookedEmail`. */
@Component({
  selector: 'app-email-fields',
  imports: [FormField, PlainTypingDirective, TavloInputComponent],
  template: `
    <tavlo-input
      plainTyping
      maxlength="35"
      label="Nombre personalizado de este correo"
      placeholder="Nombre"
      whenWrong="No se permiten caracteres especiales y emojis."
      [formField]="nameEmail()"
    />
    <tavlo-input
      plainTyping
      class="mt-4"
      type="email"
      inputmode="email"
      maxlength="40"
      label="Correo electrónico"
      placeholder="Correo electrónico"
      [formField]="email()"
    />
  `,
  host: { class: 'block' },
})
export class EmailFieldsComponent {
  readonly nameEmail = input.required<FieldTree<string>>();
  readonly email = input.required<FieldTree<string>>();
}
