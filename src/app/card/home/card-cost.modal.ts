/*
 * Shows the price of a further digital card and asks whether to go on. The modal orders nothing
 * itself: it only closes with true or false, and whoever opened it acts on the answer.
 */
import { Component, inject, input } from '@angular/core';
import { MoneyComponent } from '@ui/money/money.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** Warns that another digital card is not for free; dismissed with true by who wants it all the same. */
@Component({
  selector: 'app-card-cost',
  hostDirectives: [OwnModalDirective],
  imports: [MoneyComponent],
  template: `
    <div class="rounded-sheet bg-surface p-6 text-center">
      <h2 id="ModalCostH3Title" class="text-title text-balance text-brand">
        TU NUEVA SOLICITUD TIENE UN COSTO
      </h2>
      <p id="ModalCostPDescription" class="mt-3 text-ink-soft">
        En esta ocasión tu tarjeta Visa débito digital tiene un costo de
        <b class="text-ink"><span [appMoney]="price()" [brief]="true"></span> IVA incluido</b>.
      </p>
      <button type="button" id="ModalCostBtnActivate" class="mt-6 btn btn-main" (click)="close(true)">
        ACTIVAR DE TODOS MODOS
      </button>
      <button type="button" id="ModalCostBtnCancel" class="mx-auto mt-2 btn btn-quiet" (click)="close(false)">
        CANCELAR ACTIVACIÓN
      </button>
    </div>
  `,
})
export class CardCostModal {
  /**
   * The host directive sits on this same element, which is why it can be injected. Its method is
   * called from the template without the directive as "this".
   */
  protected readonly close = inject(OwnModalDirective).dismiss;
  readonly price = input.required<number>();
}
