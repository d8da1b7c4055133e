import { Component, inject } from '@angular/core';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** What the charges of a late loan are. */
@Component({
  selector: 'app-modal-charges',
  hostDirectives: [OwnModalDirective],
  template: `
    <div class="rounded-sheet bg-surface p-6 shadow-raised">
      <button
        id="ModalChargesBtnClose"
        aria-label="Cerrar"
        class="float-end -mt-3 -mr-3 grid size-11 place-items-center"
        (click)="overlay.dismiss()"
      >
        <img src="assets/icon/crypto/close.svg" alt="" class="size-6" />
      </button>
      <h3 id="ModalChargesH3Title" class="text-title text-brand">¿Que son los cargos por cobranza?</h3>
      <p id="ModalChargesDescription" class="mt-2 text-ink-soft">
        Los cargos de cobranza son los originados por la gestión de cobro realizada, se trasladan a partir del
        dia 11 en mora, sobre cada producto que presente incumplimiento en el pago y corresponden a un
        porcentaje del valor adeudado hasta la fecha.
      </p>
    </div>
  `,
})
export class ModalChargesComponent {
  protected readonly overlay = inject(OwnModalDirective);
}
