import { Component, input } from '@angular/core';

/** What is wrong, beneath a field whose label has to stay: `<app-field-fault [text]="fault()" />` */
@Component({
  selector: 'app-field-fault',
  template: `
    @if (text()) {
      <p class="mt-1 text-caption text-danger" role="alert">{{ text() }}</p>
    }
  `,
  host: { class: 'block' },
})
export class FieldFaultComponent {
  readonly text = input<string | null>();
}
