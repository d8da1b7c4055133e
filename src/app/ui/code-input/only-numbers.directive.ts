import { Directive } from '@angular/core';

/** On a text field, or on a control that holds one: typed text without any digit is refused. */
@Directive({ selector: '[onlyNumbers], [tavloOnlyNumbers]', host: { '(beforeinput)': 'check($event)' } })
export class OnlyNumbersDirective {
  protected check(event: InputEvent): void {
    if (event.data !== null && !/\d/.test(event.data)) event.preventDefault();
  }
}
