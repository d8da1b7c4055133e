import { Component, computed, signal } from '@angular/core';
import { email, form, FormField, required } from '@angular/forms/signals';
import { moneyText } from '@core/format/money';
import { TavloButtonComponent } from '../button/button.component';
import { TavloCodeInputComponent } from '../code-input/code-input.component';
import { TavloInputComponent } from '../input/input.component';
import { TavloInputEditableComponent } from '../input/input-editable.component';
import { ConfirmationPinComponent } from '../pad/confirmation-pin.component';
import { PadComponent } from '../pad/pad.component';
import { amountAfterKey } from '../pad/typed-digits';
import { KitSectionComponent } from './kit-section.component';

@Component({
  selector: 'app-kit-controls',
  imports: [
    PadComponent,
    ConfirmationPinComponent,
    FormField,
    TavloInputComponent,
    TavloInputEditableComponent,
    KitSectionComponent,
    TavloButtonComponent,
    TavloCodeInputComponent,
  ],
  host: { class: 'contents' },
  templateUrl: './kit-controls.component.html',
})
export class KitControlsComponent {
  protected readonly digits = signal('');
  protected readonly spelled = computed(() => moneyText(this.digits() || 0));
  protected readonly pin = signal('');
  protected readonly form = form(signal({ email: '' }), (path) => {
    required(path.email, { message: 'Ingresa tu correo electrónico' });
    email(path.email, { message: 'Correo electrónico invalido' });
  });

  protected press(key: string): void {
    this.digits.update((digits) => amountAfterKey(digits, key, 9));
  }
}
