import { Directive, input } from '@angular/core';
import type { Field } from './field-control';

/** The element inside a field that takes the focus: `<input [fieldPart]="this" />`. */
@Directive({
  selector: 'input[fieldPart], button[fieldPart]',
  host: {
    class: 'min-w-0 flex-1 bg-transparent text-start disabled:opacity-100',
    '[attr.id]': 'fieldPart().id() || null',
    '[disabled]': 'fieldPart().disabled()',
    '[attr.aria-label]': 'fieldPart().label() || null',
    '[attr.aria-required]': 'fieldPart().required?.() || null',
    '[attr.aria-invalid]': 'fieldPart().wrong?.() || null',
    '[attr.aria-description]': 'fieldPart().message?.() || null',
  },
})
export class FieldPartDirective {
  readonly fieldPart = input.required<Field>();
}
