import { Directive, ElementRef, inject, input } from '@angular/core';
import type { Field } from './field-control';

/**
 * The element inside a field that takes the focus: `<input [fieldPart]="this" />`,
 * or a button that shows the value and opens where it is chosen.
 */
@Directive({
  selector: 'input[fieldPart], button[fieldPart]',
  host: {
    class: 'min-h-6 min-w-0 flex-1 bg-transparent text-start outline-none disabled:opacity-100',
    '[attr.id]': 'fieldPart().id() || null',
    '[disabled]': 'fieldPart().disabled()',
    '[attr.role]': 'opens ? "combobox" : null',
    '[attr.aria-haspopup]': 'opens ? "dialog" : null',
    '[attr.aria-expanded]': 'opens ? fieldPart().focused() : null',
    '[attr.aria-label]': 'fieldPart().label() || fieldPart().placeholder?.() || null',
    '[attr.aria-required]': 'fieldPart().required?.() || null',
    '[attr.aria-invalid]': 'fieldPart().wrong?.() || null',
    '[attr.aria-description]': 'fieldPart().message?.() || null',
  },
})
export class FieldPartDirective {
  readonly fieldPart = input.required<Field>();
  protected readonly opens = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement.localName === 'button';
}
