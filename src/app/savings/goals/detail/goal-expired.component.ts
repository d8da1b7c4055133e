import { Component, computed, inject, input } from '@angular/core';
import { type GoalRecord, GoalType, type VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { GOAL_FORM, type GoalPlace } from '@core/navigation/pages/savings';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { GoalChanges } from '../goal-changes';
import { GoalWays } from '../goal-ways';

const PRODUCT =
  'Este producto ya no se encuentra disponible en la tienda bajo las condiciones en las que estableciste tu meta (descuento / coahorro). Por favor confirma la eliminación de la meta, esto hará que el saldo que tengas vaya al saldo disponible de tu comunidad.';
const ORDINARY =
  'Puedes darle una nueva fecha y seguir ahorrando. Si la eliminas, recuperas todo el dinero que tiene.';

/** Covers a goal whose time is over: it gets a new date, or its money back. Closed with nothing the customer turns back. */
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
          class="mx-auto size-[min(11rem,26dvh)] animate-pop"
        />
        <h1 class="mt-6 text-h2 text-balance text-spark">PARECE QUE TU META LLEGÓ A SU LÍMITE DE TIEMPO</h1>
        <p class="mt-4 text-ink-soft">{{ text() }}</p>
      </div>
    </app-content>
    <app-footer>
      @if (goal().type_goal !== deal) {
        <button class="btn btn-spark" (click)="edit()">EDITAR META</button>
      }
      <button class="btn border border-line text-danger" (click)="askRemoval()">ELIMINAR META</button>
    </app-footer>
  `,
})
export class GoalExpiredComponent {
  private readonly changes = inject(GoalChanges);
  private readonly ways = inject(GoalWays);
  private readonly moves = inject(Moves);
  protected readonly overlay = inject(OwnModalDirective);

  readonly goal = input.required<GoalRecord>();
  readonly community = input<VaultRecord>();
  readonly type_vault = input<GoalPlace['type_vault']>();

  protected readonly deal = GoalType.DEAL;
  protected readonly text = computed(() =>
    this.goal().type_goal === GoalType.ORDINARY ? ORDINARY : PRODUCT,
  );

  protected async edit(): Promise<void> {
    const place = { community: this.community(), type_vault: this.type_vault() };
    await this.overlay.dismiss({ action: 'edit' });
    await this.moves.open(GOAL_FORM, { ...place, action: 'expired', goal: this.goal(), back: 'list' });
  }

  protected askRemoval(): void {
    const [goal, vault] = [this.goal(), this.community()];
    void this.changes.askRemoval(goal, 'eliminar-meta', {
      removed: async () => {
        await this.overlay.dismiss({ action: 'removed' });
        await this.ways.toNext(goal, vault);
      },
      look: () => this.overlay.dismiss({ action: 'pop' }),
    });
  }
}
