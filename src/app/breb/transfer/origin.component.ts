import { Component, computed, inject, input } from '@angular/core';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { AccountQueries } from '@core/query/account.queries';
import { injectQuery } from '@core/query/query';
import { RetryComponent } from '@ui/page/retry.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';

/** The main balance pays every transfer to a key: `origin = injectOrigin()` */
export function injectOrigin() {
  const vaults = injectQuery(inject(AccountQueries).userVaults);
  return {
    vault: computed((): PocketBalance | undefined => vaults().data?.find(({ pocket_id }) => !pocket_id)),
    isPending: computed(() => vaults().isPending),
    load: () => vaults().refetch(),
  };
}

/** Where the money comes from; what stands in it follows the name. */
@Component({
  selector: 'app-origin',
  imports: [RetryComponent, SkeletonComponent],
  template: `
    @if (of().vault(); as vault) {
      <div class="row">
        <img
          [src]="vault.logo"
          [alt]="vault.vault_name"
          class="size-11 flex-none rounded-full object-cover"
        />
        <span class="min-w-0 flex-1">
          @if (label()) {
            <span class="block text-caption text-ink-faint">{{ label() }}</span>
          }
          <b class="block text-label">{{ vault.vault_name }}</b>
          <span class="block text-note text-ink-soft"><ng-content /></span>
        </span>
      </div>
    } @else if (of().isPending()) {
      <app-skeleton [rows]="1" />
    } @else {
      <div class="row">
        <app-retry text="No pudimos consultar tu saldo." (retry)="of().load()" />
      </div>
    }
  `,
  host: { class: 'block' },
})
export class OriginComponent {
  readonly of = input.required<ReturnType<typeof injectOrigin>>();
  readonly label = input('');
}
