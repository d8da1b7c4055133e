import { Component, input, output } from '@angular/core';

/** A line in place of a small part that did not come: `<app-retry text="No pudimos buscar." (retry)="load()" />` */
@Component({
  selector: 'app-retry',
  template: `
    <p>
      {{ text() }}
      <button type="button" class="hit font-semibold text-brand underline" (click)="retry.emit()">
        Volver a intentar
      </button>
    </p>
  `,
  host: { class: 'block text-note text-ink-soft', role: 'alert' },
})
export class RetryComponent {
  readonly text = input.required<string>();
  readonly retry = output();
}
