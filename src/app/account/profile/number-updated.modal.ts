import { Component, inject } from '@angular/core';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

@Component({
  selector: 'app-number-updated',
  hostDirectives: [OwnModalDirective],
  template: `
    <div class="rounded-sheet bg-surface px-6 pt-3 pb-8 text-center">
      <button
        aria-label="Cerrar"
        class="-mr-3 ml-auto grid size-11 place-items-center"
        (click)="overlay.dismiss()"
      >
        <img src="assets/icon/account/close-rounded.svg" alt="" />
      </button>
      <img src="assets/icon/account/confirm.svg" alt="" class="mx-auto h-32 animate-pop" />
      <h2 class="mt-4 text-title text-brand">NÚMERO DE CELULAR ACTUALIZADO</h2>
      <p class="mt-2 text-balance text-ink-soft">
        Recuerda que este será tu nuevo número para recibir transferencias dentro de Tavlo.
      </p>
    </div>
  `,
})
export class NumberUpdatedModal {
  protected readonly overlay = inject(OwnModalDirective);
}
