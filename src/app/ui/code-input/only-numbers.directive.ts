import { Directive, input } from '@angular/core';

/**
 * On a text field, or on a control that holds one: text without any digit is refused. With `onlyNumbers="typed"`
 * that holds for keys alone, and the rules of the form say what is wrong with what was pasted.
 */
@Directive({ selector: '[onlyNumbers], [tavloOnlyNumbers]', host: { '(beforeinput)': 'check($event)' } })
export class OnlyNumbersDirective {
  readonly onlyNumbers = input<'' | 'typed'>('');

  protected check(event: InputEvent): void {
    if (this.onlyNumbers() === 'typed' && event.inputType.startsWith('insertFrom')) return;
    if (event.data !== null && !/\d/.test(event.data)) event.preventDefault();
  }
}
