import { Directive, inject, input } from '@angular/core';
import { isPhoneComplete, typedPhone } from '@core/format/typed-phone';
import { writeInGroups } from '../input/in-groups';
import { TavloInputComponent } from '../input/input.component';

/**
 * A phone number, grouped while it is typed as its region does: `<tavlo-input [phoneNumberInput]="region()" />`.
 * The form checks it with `phoneNumber` of core/forms.
 */
@Directive({
  selector: 'tavlo-input[phoneNumberInput], tavlo-input[tavloPhoneNumberInput]',
  host: { '(beforeinput)': 'check($event)' },
})
export class PhoneNumberInputDirective {
  private readonly field = inject(TavloInputComponent);

  readonly phoneNumberInput = input('CO', { transform: (region?: string) => region || 'CO' });

  constructor() {
    // The region may change.
    writeInGroups(this.field, (typed) => typedPhone(typed, this.phoneNumberInput()));
  }

  /** Refuses text without digits, and more digits than a number has. */
  protected check(event: InputEvent): void {
    if (event.data === null) return;
    const { selectionStart, selectionEnd } = event.target as HTMLInputElement;
    const isFull =
      selectionStart === selectionEnd && isPhoneComplete(this.field.value(), this.phoneNumberInput());
    if (isFull || !/\d/.test(event.data)) event.preventDefault();
  }
}
