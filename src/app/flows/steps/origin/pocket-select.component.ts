import { Component, inject, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import type { PocketBalance, VaultId } from '@core/backend/savings/pocket.types';
import { TapticEngine } from '@core/device/taptic-engine';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';

/** One of the customer's pockets, each with what it holds. */
@Component({
  selector: 'app-pocket-select',
  imports: [IconComponent, MoneyComponent, SkeletonComponent],
  host: { class: 'block', role: 'radiogroup', '[attr.aria-label]': 'label()' },
  template: `
    @for (pocket of pokets(); track pocket.pocket_id) {
      @let isDisabled = disabledFunc()(pocket);
      <label
        class="mb-3 flex animate-rise flex-wrap items-center justify-end gap-x-4 rounded-card p-4 ring-brand has-checked:ring-2 has-focus-visible:outline-3 has-focus-visible:outline-offset-4 has-focus-visible:outline-brand"
        [class]="isDisabled ? 'bg-sunken' : 'bg-surface shadow-card'"
        [style.animation-delay.ms]="$index * 50"
      >
        <img
          alt=""
          class="size-11 rounded-control object-contain"
          [class.opacity-50]="isDisabled"
          [src]="pocket.logo"
        />
        <span class="min-w-min flex-1">
          <span id="OriginSelectionPPocketName" class="block text-note text-ink-soft">
            {{ pocket.vault_name }}
          </span>
          <b
            id="OriginSelectionH3PocketBalance"
            class="block text-title"
            [class.text-ink-faint]="isDisabled"
            [appMoney]="pocket.balance"
          ></b>
        </span>
        <input
          type="radio"
          name="pocket"
          class="peer pointer-events-none absolute opacity-0"
          [disabled]="isDisabled"
          [checked]="pocket.pocket_id === value()"
          (change)="choose(pocket.pocket_id)"
          (blur)="touch.emit()"
        />
        <span
          class="grid size-6 place-items-center rounded-full border-2 border-line-strong text-transparent peer-checked:border-brand peer-checked:bg-brand peer-checked:text-spark peer-disabled:invisible"
        >
          <app-icon class="size-4" [svg]="check" />
        </span>
      </label>
    } @empty {
      <app-skeleton class="card px-4" [rows]="5" />
    }
  `,
})
export class PocketSelectComponent implements FormValueControl<VaultId | null | undefined> {
  private readonly haptics = inject(TapticEngine);

  readonly label = input('');
  readonly pokets = input<readonly PocketBalance[]>([]);
  readonly disabledFunc = input<(pocket: PocketBalance) => boolean>(() => false);
  /** The id of the chosen pocket: empty for the main balance, nothing before a choice. */
  readonly value = model<VaultId | null | undefined>();
  readonly touch = output();

  protected readonly check = check;

  protected choose(id: VaultId | null): void {
    this.value.set(id);
    void this.haptics.selection();
  }
}
