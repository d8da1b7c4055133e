import { Component, input, output } from '@angular/core';

/** What is known of a new customer, to be confirmed; only the e-mail address can still be changed. */
@Component({
  selector: 'app-person-data',
  template: `
    <dl class="mt-6 divide-y divide-line card px-5">
      @for (row of rows(); track row.label) {
        <div class="py-3">
          <dt class="text-caption" [class]="row.value ? 'text-ink-faint' : 'font-semibold text-danger'">
            {{ row.label }}
          </dt>
          <dd class="text-label">{{ row.value }}</dd>
        </div>
      }
      <div class="relative py-3">
        <dt class="text-caption text-ink-faint">Correo electrónico</dt>
        <dd class="text-label">
          <span class="block pe-18">{{ email() }}</span>
          <button
            type="button"
            class="absolute inset-y-0 -right-3 btn btn-quiet underline underline-offset-2"
            (click)="edit.emit()"
          >
            Editar
          </button>
        </dd>
      </div>
    </dl>
  `,
})
export class PersonDataComponent {
  /** In red where the value is missing. */
  readonly rows = input.required<{ label: string; value?: string }[]>();
  readonly email = input.required<string>();
  readonly edit = output();
}
