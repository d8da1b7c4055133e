import { Component, computed, input } from '@angular/core';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';

/** The logo of a pocket or community on its colour; what follows lies over its lower edge. */
@Component({
  selector: 'app-vault-band',
  template: `
    @if (vault().logo; as logo) {
      <img
        alt=""
        [src]="logo"
        [class]="
          isPocket() ? 'size-22 rounded-card bg-brand-soft object-cover' : 'h-26 max-w-60 object-contain'
        "
      />
    }
  `,
  host: { class: 'grid h-36 place-items-center bg-(--first,var(--color-brand)) pb-8' },
})
export class VaultBandComponent {
  readonly vault = input.required<VaultRecord>();

  protected readonly isPocket = computed(() => this.vault().type_vault === VaultType.POCKET);
}
