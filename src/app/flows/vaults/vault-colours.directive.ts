import { Directive, input } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';

/**
 * The two colours of a pocket or community as `--first` and `--second`. Without one both are absent:
 * `<i [vaultColours]="vault()" class="bg-(--first,var(--color-sun))"></i>`, or the button `btn btn-vault`.
 */
@Directive({
  selector: '[vaultColours]',
  host: {
    '[style.--first]': 'vaultColours()?.first_color || null',
    '[style.--second]': 'vaultColours()?.second_color || null',
  },
})
export class VaultColoursDirective {
  readonly vaultColours = input.required<
    Pick<VaultRecord, 'first_color' | 'second_color'> | null | undefined
  >();
}
