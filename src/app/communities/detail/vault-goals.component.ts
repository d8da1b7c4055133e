import { Component, computed, inject, input } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { COMMUNITY_AWARDS } from '@core/navigation/pages/communities';
import { VAULT_GOALS } from '@core/navigation/pages/savings';
import { MoneyComponent } from '@ui/money/money.component';
import { kindOf } from './vault-kind';

/** The goals that lie in a pocket or community, and what the partner gave for saving. */
@Component({
  selector: 'app-vault-goals',
  imports: [MoneyComponent],
  template: `
    @if (vault().count_goals) {
      <button class="row w-full" (click)="showGoals()">
        <img src="assets/images/comunidades/diana-small.png" alt="" [class]="mark" />
        <span class="flex min-w-0 flex-1 flex-wrap justify-between gap-x-4 gap-y-1">
          <span>
            <b class="block text-label">Metas</b>
            <span class="block text-note text-ink-soft">
              {{ vault().count_goals }} {{ vault().count_goals === 1 ? 'Meta' : 'Metas' }}
            </span>
          </span>
          <span class="ml-auto text-end">
            <b class="block text-label" [appMoney]="vault().goal_balance ?? 0" [brief]="true"></b>
            <span class="block text-note text-ink-faint">Total ahorrado</span>
          </span>
        </span>
      </button>
    } @else {
      <div class="relative flex items-center gap-4 px-1 py-5">
        <div class="min-w-0 flex-1">
          <h3 class="text-title">Metas</h3>
          <p class="mt-1 text-note text-ink-soft">Ahorra para lo que siempre has soñado.</p>
          <button class="hit-card mt-3 btn min-h-11 w-auto px-5 py-2 btn-soft" (click)="showGoals()">
            CREAR META
          </button>
        </div>
        <img
          alt=""
          class="w-22 max-w-1/4 flex-none"
          [src]="'assets/images/comunidades/' + (kind().isPocket ? '5_MetaDeCofre.png' : 'diana.png')"
        />
      </div>
    }
    @if (!kind().isPocket) {
      <button class="row w-full" (click)="showAwards()">
        <img src="assets/images/comunidades/Premios.png" alt="" [class]="mark" />
        <span class="min-w-0 flex-1">
          <b class="block text-label">Premios</b>
          <span class="block text-note text-ink-soft">
            Acá encontrarás todos los premios, recompensas y promociones que hayas recibido por haber usado
            esta comunidad.
          </span>
        </span>
      </button>
    }
  `,
  host: { class: 'card block divide-y divide-line px-4' },
})
export class VaultGoalsComponent {
  private readonly moves = inject(Moves);

  readonly vault = input.required<VaultRecord>();

  protected readonly mark = 'size-12 flex-none rounded-full bg-brand-soft p-2';
  protected readonly kind = computed(() => kindOf(this.vault()));

  protected showGoals = () =>
    this.moves.open(VAULT_GOALS, {
      community: this.vault(),
      type_vault: this.kind().isPocket ? 'vault' : 'community',
      isBazar: this.kind().isStore,
    });
  protected showAwards = () => this.moves.open(COMMUNITY_AWARDS, { community: this.vault() });
}
