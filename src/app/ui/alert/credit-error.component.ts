import { Component, computed, inject, input } from '@angular/core';
import { OwnModalDirective } from '../page/own-modal.directive';

/** The error card of loans and partner communities. */
@Component({
  selector: 'app-modal-credit-error',
  hostDirectives: [OwnModalDirective],
  template: `
    <div
      role="alertdialog"
      class="rounded-sheet bg-surface p-6 text-center shadow-raised"
      [attr.aria-label]="text().title"
    >
      <h3 class="text-title text-danger">{{ text().title }}</h3>
      <p class="mt-2 text-body text-ink-soft">{{ text().message }}</p>
      <button type="button" class="mx-auto mt-3 btn btn-quiet" (click)="overlay.dismiss()">
        Volver a intentar
      </button>
    </div>
  `,
})
export class ModalCreditErrorComponent {
  protected readonly overlay = inject(OwnModalDirective);

  /** What the backend said; absent without an answer. */
  readonly error = input<string>();

  protected readonly text = computed(() => {
    const [first, ...rest] = (this.error() ?? 'Error desconocido').split('|');
    return rest.length ? { title: first, message: rest[0] } : { title: 'Hubo un problema', message: first };
  });
}
