/*
 * Holds the state behind the samples of form controls: option lists, a signal form with its rules,
 * and the digits and PIN typed on pads. A pad key goes through `press`, which works out the next
 * digits from the current ones, and the spelled amount follows by itself. The form has its own
 * model signal and shares nothing with the pads.
 */
import { Component, computed, signal } from '@angular/core';
import { email, form, FormField, required } from '@angular/forms/signals';
import { moneyText } from '@core/format/money';
import { plainName } from '@core/forms/plain-name';
import { TavloButtonComponent } from '../button/button.component';
import { CheckboxComponent } from '../choice/checkbox.component';
import { ChoiceCardsComponent } from '../choice/choice-cards.component';
import { TavloCodeInputComponent } from '../code-input/code-input.component';
import { TavloDatetimeComponent } from '../datetime/datetime.component';
import { dayBounds } from '../datetime/day-bounds';
import { FieldFaultComponent } from '../field/field-fault.component';
import { TavloInputComponent } from '../input/input.component';
import { PlainTypingDirective } from '../input/plain-typing.directive';
import { ConfirmationPinComponent } from '../pad/confirmation-pin.component';
import { PadComponent } from '../pad/pad.component';
import { amountAfterKey } from '../pad/typed-digits';
import { MultiSelectComponent } from '../select/multi-select.component';
import type { SelectOption } from '../select/select-option';
import { TavloSelectComponent } from '../select/select.component';
import { KitSectionComponent } from './kit-section.component';

/**
 * The encoding is needed for the `#` of the colour, which would otherwise begin the fragment of
 * the address and cut the picture short: `#fbb040` becomes `%23fbb040`.
 */
const flag = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"><path d="M0 0h1v1H0z" fill="${colour}"/></svg>`)}`;

@Component({
  selector: 'app-kit-controls',
  imports: [
    CheckboxComponent,
    ChoiceCardsComponent,
    TavloDatetimeComponent,
    TavloSelectComponent,
    MultiSelectComponent,
    FieldFaultComponent,
    PadComponent,
    ConfirmationPinComponent,
    FormField,
    PlainTypingDirective,
    TavloInputComponent,
    KitSectionComponent,
    TavloButtonComponent,
    TavloCodeInputComponent,
  ],
  host: { class: 'contents' },
  templateUrl: './kit-controls.component.html',
})
export class KitControlsComponent {
  protected readonly digits = signal('');
  /**
   * Before the first key there are no digits, and the amount is spelled as that of 0.
   */
  protected readonly spelled = computed(() => moneyText(this.digits() || 0));
  protected readonly pin = signal('');
  /**
   * The form starts with `document: 1`, so its value matches the first option here.
   */
  protected readonly documents: SelectOption<number>[] = [
    { value: 1, title: 'Cédula de ciudadanía' },
    { value: 2, title: 'Tarjeta de identidad' },
  ];
  /**
   * The values are mere keys, not ages: `age: 1` in the form means the first card.
   */
  protected readonly ages: SelectOption<number>[] = [
    { value: 1, title: 'Soy mayor de edad', helper: '18 años o más' },
    { value: 2, title: 'Soy menor de edad', helper: '12 a 17 años' },
  ];
  protected readonly countries: SelectOption<string>[] = [
    { value: 'CO', title: 'Colombia', image: flag('#fbb040'), helper: '(+57)' },
    { value: 'PE', title: 'Perú', image: flag('#c3271c'), helper: '(+51)' },
  ];
  /**
   * `form` injects, which works here because field initializers run in an injection context. The
   * signal is the model itself: edits in the controls are written to it, and the rules below find
   * their fields by its property names.
   */
  protected readonly form = form(
    signal({ email: '', name: '', document: 1, country: '', birthDate: '1996-03-14', age: 1, terms: true }),
    (path) => {
      required(path.email, { message: 'Ingresa tu correo electrónico' });
      plainName(path.name, 35);
      // Only the end is bounded. The initial 1996-03-14 lies before it, and 2008-03-10 itself
      // would still be accepted.
      dayBounds(path.birthDate, () => ({ max: '2008-03-10' }));
      email(path.email, { message: 'Correo electrónico invalido' });
    },
  );

  protected press(key: string): void {
    // `update` hands over the digits left by the previous key, so quick presses build on one
    // another.
    this.digits.update((digits) => amountAfterKey(digits, key, 9));
  }
}
