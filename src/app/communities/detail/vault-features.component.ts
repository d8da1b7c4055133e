import { Component, input } from '@angular/core';

/** What is special about a pocket or community, in its colours: it stands within `[vaultColours]`. */
@Component({
  selector: 'app-vault-features',
  template: `
    <h3 class="text-title">Principales características.</h3>
    <p class="mt-2 text-note whitespace-pre-line">{{ text() }}</p>
    <ng-content />
  `,
  host: {
    class:
      'block rounded-card bg-(--first,var(--color-brand)) p-5 text-(--second,var(--color-on-brand)) shadow-[0_3px_10px_color-mix(in_srgb,var(--first,var(--color-brand))_50%,transparent)]',
  },
})
export class VaultFeaturesComponent {
  readonly text = input<string>();
}
