import { Component, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { COMMUNITIES, type COMMUNITY_AWARDS } from '@core/navigation/pages/communities';
import { wholeList } from '@core/query/paged-list';
import { CofresListaComponent } from '@flows/vaults/cofres-lista.component';
import caret from '@phosphor-icons/core/bold/caret-down-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';

/** What the customer has claimed for saving in a community. */
@Component({
  selector: 'app-community-awards',
  imports: [
    CofresListaComponent,
    ContentComponent,
    IconComponent,
    LongListComponent,
    RowDirective,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header title="PREMIOS" (back)="moves.back(communities)" />
    <app-content>
      <img src="assets/images/comunidades/cajas.png" alt="" class="mx-auto h-40 short:h-28" />
      <details open class="group mt-6">
        <summary class="row cursor-pointer list-none text-title">
          <span class="min-w-0 flex-1">Premios reclamados</span>
          <app-icon
            class="size-5 flex-none rotate-180 text-brand transition-transform group-open:rotate-0"
            [svg]="caret"
          />
        </summary>
        <app-long-list class="gap-4">
          <app-cofres-lista
            *row="let award of awards"
            estado="AHORRO_RECLAMADO"
            [promo]="award"
            [colorBar]="community()?.first_color || '#4d4d4d'"
          />
        </app-long-list>
        @if (awards.items()?.length === 0) {
          <p class="text-ink-soft">Todavía no has reclamado premios en esta comunidad.</p>
        }
      </details>
    </app-content>
  `,
})
export class CommunityAwardsPage implements Takes<typeof COMMUNITY_AWARDS> {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  protected readonly moves = inject(Moves);

  readonly community = input(undefined, { transform: json<VaultRecord> });

  protected readonly communities = COMMUNITIES;
  protected readonly caret = caret;
  protected readonly awards = wholeList('CommunityAwards.getListAwards', () =>
    this.pockets.getListAwards({ pocket_id: this.community()!.vault_id }),
  );
}
