import { Component, output } from '@angular/core';

/** The lender's offer, for who has no loan. */
@Component({
  selector: 'app-credit-card-empty',
  template: `
    <button class="flex w-full items-center gap-4 card p-4 text-start" (click)="action.emit()">
      <img src="assets/images/credit/logo-zudu-vt.svg" alt="Zudu" class="w-16 flex-none" />
      <span class="border-l border-line ps-4 text-note text-ink-soft">
        Obtén un préstamo de libre inversión a través de nuestro aliado Zudu, totalmente digital con
        desembolso inmediato.
        <b class="mt-1.5 block text-label text-brand underline underline-offset-4">Conoce más</b>
      </span>
    </button>
  `,
  host: { class: 'block' },
})
export class CreditCardEmptyComponent {
  readonly action = output();
}
