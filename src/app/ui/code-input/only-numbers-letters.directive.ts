import { Directive } from '@angular/core';

/** On a text field, or on a control that holds one: typed text without a plain letter or digit is refused. */
@Directive({
  selector: '[onlyNumbersLetters], [tavloOnlyNumbersLetters]',
  host: { '(beforeinput)': 'check($event)' },
})
export class OnlyNumbersLettersDirective {
  protected check(event: InputEvent): void {
    if (event.data !== null && !/[a-z\d]/i.test(event.data)) event.preventDefault();
  }
}
