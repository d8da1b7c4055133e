import { Component, computed, inject, input } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { VAULT_HISTORY } from '@core/navigation/pages/home';
import { REQUEST_FOR_VAULT, SEND_FROM_VAULT } from '@core/navigation/pages/transfers';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import clock from '@phosphor-icons/core/regular/clock-counter-clockwise.svg' with { loader: 'text' };
import hand from '@phosphor-icons/core/regular/hand-coins.svg' with { loader: 'text' };
import plane from '@phosphor-icons/core/regular/paper-plane-tilt.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { kindOf } from './vault-kind';

/** Transfers with the money of a community, and what happened to the money of any vault. */
@Component({
  selector: 'app-vault-ways',
  imports: [IconComponent],
  template: `
    @for (way of ways(); track way.name) {
      <button
        class="flex flex-1 flex-col items-center gap-2 text-center text-caption font-semibold disabled:text-ink-off"
        [disabled]="way.isOff"
        (click)="way.open()"
      >
        <span
          class="grid size-13 place-items-center rounded-full"
          [class]="way.isOff ? 'bg-sunken' : 'bg-surface text-brand shadow-card'"
        >
          <app-icon [svg]="way.icon" />
        </span>
        {{ way.name }}
      </button>
    }
  `,
  host: { class: 'flex gap-2', role: 'navigation', 'aria-label': 'Movimientos' },
})
export class VaultWaysComponent {
  private readonly storage = inject(StorageProvider);
  private readonly moves = inject(Moves);

  readonly vault = input.required<VaultRecord>();

  protected readonly ways = computed(() => {
    const { isPocket, canWithdraw } = kindOf(this.vault());
    const history = { name: 'Ver historial', icon: clock, isOff: false, open: this.showHistory };
    if (isPocket) return [history];
    return [
      { name: 'Enviar', icon: plane, isOff: !canWithdraw, open: this.send },
      { name: 'Solicitar', icon: hand, isOff: !canWithdraw, open: this.request },
      history,
    ];
  });

  private send = async (): Promise<void> => {
    const { vault_id } = this.vault();
    await this.storage.set(StorageKeys.SendFrom, this.vault());
    await this.moves.open(SEND_FROM_VAULT, { action: 'send', pocket_id: vault_id });
  };

  private request = async (): Promise<void> => {
    const { vault_id } = this.vault();
    await this.storage.set(StorageKeys.RequestFor, this.vault());
    await this.moves.open(REQUEST_FOR_VAULT, { action: 'new-request', pocket_id: vault_id });
  };

  private showHistory = async (): Promise<void> => {
    const cofre = this.vault();
    await this.moves.open(VAULT_HISTORY, { isCofre: true, cofre, isChest: kindOf(cofre).isPocket });
  };
}
