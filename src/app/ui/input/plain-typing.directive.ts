import { Directive } from '@angular/core';

/** Only what is typed key by key: `<tavlo-input plainTyping maxlength="35" … />` */
@Directive({
  selector: 'tavlo-input[plainTyping]',
  host: {
    '(paste)': '$event.preventDefault()',
    '(dragstart)': '$event.preventDefault()',
    '(drop)': '$event.preventDefault()',
  },
})
export class PlainTypingDirective {}
