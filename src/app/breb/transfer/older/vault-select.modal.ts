import { Component, inject, input } from '@angular/core';
import type { PocketBalance, VaultId } from '@core/backend/savings/pocket.types';
import { TapticEngine } from '@core/device/taptic-engine';
import { wholePesos } from '@core/format/money';
import { AccountQueries } from '@core/query/account.queries';
import { injectQuery } from '@core/query/query';
import lock from '@phosphor-icons/core/bold/lock-simple-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SheetComponent } from '@ui/page/sheet.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';

/** Long enough to see the choice. */
const SEEN = 210;

/** Which pocket pays a transfer; closes with it. Nothing opens it: no transfer to a key can name a pocket yet. */
@Component({
  selector: 'app-vault-select',
  hostDirectives: [OwnModalDirective],
  imports: [IconComponent, SheetComponent, SkeletonComponent],
  template: `
    <app-sheet>
      <h2 class="text-h2">¿De dónde sale el dinero?</h2>
      <p class="mt-1 text-ink-soft">Selecciona el origen de la transferencia</p>
      <div class="mt-4 divide-y divide-line" role="radiogroup" aria-label="Origen de la transferencia">
        @for (vault of vaults().data; track vault.pocket_id) {
          <label class="row" [class.text-ink-faint]="isShort(vault)">
            <img alt="" class="size-11 flex-none rounded-full object-cover" [src]="vault.logo" />
            <span class="min-w-0 flex-1">
              <b class="block text-label">{{ vault.vault_name }}</b>
              <span class="text-note">
                {{ pesos(vault) }}
                @if (isShort(vault)) {
                  · Saldo insuficiente
                }
              </span>
            </span>
            @if (isShort(vault)) {
              <app-icon class="size-5" [svg]="lock" />
            }
            <input
              type="radio"
              name="vault"
              class="size-5 accent-brand disabled:hidden"
              [checked]="(vault.pocket_id || null) === selected()"
              [disabled]="isShort(vault)"
              (change)="choose(vault)"
            />
          </label>
        } @empty {
          @if (vaults().isError) {
            <p class="row text-ink-soft" role="alert">No se pudieron cargar tus cofres</p>
          } @else {
            <app-skeleton [rows]="3" />
          }
        }
      </div>
    </app-sheet>
  `,
})
export class VaultSelectModal {
  private readonly overlay = inject(OwnModalDirective);
  private readonly taps = inject(TapticEngine);

  readonly amount = input(0);
  /** The id of the chosen one: none for the main balance. */
  readonly selected = input<VaultId | null>(null);

  protected readonly vaults = injectQuery(inject(AccountQueries).userVaults);
  protected readonly lock = lock;

  protected readonly pesos = ({ balance }: PocketBalance) => wholePesos(Math.floor(balance));
  protected readonly isShort = ({ balance }: PocketBalance) =>
    Math.floor(balance) < Math.max(this.amount(), 1);

  protected choose(vault: PocketBalance): void {
    void this.taps.impact('medium');
    setTimeout(() => void this.overlay.dismiss(vault), SEEN);
  }
}
