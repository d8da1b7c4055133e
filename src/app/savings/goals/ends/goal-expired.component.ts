/*
 * Shows that a goal has run out of time and turns the customer's choice into a `GoalEnd` for
 * whoever opened the overlay. Editing closes it at once with 'renew'. Removal goes through
 * `GoalChanges`, which asks first and later calls back to close it with 'removed' or 'pop'.
 * Nothing is renewed here: the opener has to act on the end it receives.
 */
import { Component, computed, inject, input } from '@angular/core';
import { type GoalRecord, GoalType } from '@core/backend/savings/pocket.types';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { GoalChanges } from '../goal-changes';
import type { GoalEnd } from './goal-ends';

/**
 * Shown for every type of goal except `GoalType.ORDINARY`.
 */
const PRODUCT =
  'Este producto ya no se encuentra disponible en la tienda bajo las condiciones en las que estableciste tu meta (descuento / coahorro). Por favor confirma la eliminación de la meta, esto hará que el saldo que tengas vaya al saldo disponible de tu comunidad.';
const ORDINARY =
  'Puedes darle una nueva fecha y seguir ahorrando. Si la eliminas, recuperas todo el dinero que tiene.';

/** Covers a goal whose time is over: it gets a new date, or gives its money back. */
@Component({
  selector: 'app-goal-expired',
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent],
  hostDirectives: [OwnModalDirective],
  host: { class: 'night bg-brand [--color-canvas:var(--color-brand)]' },
  template: `
    <tavlo-header class="[--header-background:transparent] [--shadow:none]" (back)="overlay.dismiss()" />
    <app-content>
      <div class="text-center">
        <img
          src="assets/images/metas/9_IconoMetaVencida.png"
          alt=""
          class="mx-auto size-[min(11rem,26dvh)] animate-pop short:size-20"
        />
        <h1 class="mt-6 text-h2 text-balance text-spark short:mt-3">
          PARECE QUE TU META LLEGÓ A SU LÍMITE DE TIEMPO
        </h1>
        <p class="mt-4 text-ink-soft">{{ text() }}</p>
      </div>
    </app-content>
    <app-footer>
      @if (goal().type_goal !== deal) {
        <button class="btn btn-spark" (click)="close('renew')">EDITAR META</button>
      }
      <button class="btn border border-line text-danger" (click)="askRemoval()">ELIMINAR META</button>
    </app-footer>
  `,
})
export class GoalExpiredComponent {
  private readonly changes = inject(GoalChanges);
  protected readonly overlay = inject(OwnModalDirective);

  readonly goal = input.required<GoalRecord>();

  /**
   * Held as a field because the template can reach members of the class, but not an imported enum.
   */
  protected readonly deal = GoalType.DEAL;
  protected readonly text = computed(() =>
    this.goal().type_goal === GoalType.ORDINARY ? ORDINARY : PRODUCT,
  );

  /**
   * The overlay stays open while the question is asked. 'removed' follows only an answered
   * cancellation, 'pop' the case in which no answer came.
   */
  protected askRemoval = () =>
    this.changes.askRemoval(this.goal(), 'eliminar-meta', {
      // An arrow, so `close` is looked up when the callback runs, although that field is declared
      // below.
      removed: () => this.close('removed'),
      look: () => this.close('pop'),
    });

  /**
   * The back button of the header dismisses without an argument, so the opener must also cope with
   * a missing `end`.
   */
  protected close = (end: GoalEnd) => this.overlay.dismiss({ end });
}
