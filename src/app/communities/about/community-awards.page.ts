import { Component, inject, input, type OnInit, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { CommunityAward, VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { COMMUNITIES, type COMMUNITY_AWARDS } from '@core/navigation/pages/communities';
import { CofresListaComponent } from '@flows/vaults/cofres-lista.component';
import caret from '@phosphor-icons/core/bold/caret-down-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';

/** What the customer has claimed for saving in a community. */
@Component({
  selector: 'app-community-awards',
  imports: [
    CofresListaComponent,
    ContentComponent,
    FailureStateComponent,
    IconComponent,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header title="PREMIOS" (back)="moves.back(list)" />
    <app-content>
      <img src="assets/images/comunidades/cajas.png" alt="" class="mx-auto h-40 short:h-28" />
      <details open class="group mt-6">
        <summary class="row cursor-pointer list-none text-title">
          <span class="min-w-0 flex-1">Premios reclamados</span>
          <app-icon
            class="size-5 flex-none -rotate-180 text-brand transition-transform group-open:rotate-0"
            [svg]="caret"
          />
        </summary>
        @if (hasFailed()) {
          <app-failure-state text="No pudimos cargar tus premios." (retry)="load()" />
        } @else {
          <div class="space-y-4">
            @for (award of awards(); track $index) {
              <app-cofres-lista
                estado="AHORRO_RECLAMADO"
                [promo]="award"
                [colorBar]="community()?.first_color || '#4d4d4d'"
              />
            } @empty {
              @if (awards()) {
                <p class="text-ink-soft">Todavía no has reclamado premios en esta comunidad.</p>
              } @else {
                <i role="status" aria-label="Cargando" class="block h-28 bone rounded-card"></i>
              }
            }
          </div>
        }
      </details>
    </app-content>
  `,
})
export class CommunityAwardsPage implements Takes<typeof COMMUNITY_AWARDS>, OnInit {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  protected readonly moves = inject(Moves);

  readonly community = input(undefined, { transform: json<VaultRecord> });

  protected readonly list = COMMUNITIES;
  protected readonly caret = caret;
  protected readonly awards = signal<CommunityAward[] | undefined>(undefined);
  protected readonly hasFailed = signal(false);

  ngOnInit(): void {
    if (this.community()) void this.load();
    else void this.moves.toRoot(COMMUNITIES, {}, 'back');
  }

  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    try {
      this.awards.set(await this.pockets.getListAwards({ pocket_id: this.community()!.vault_id }));
    } catch (failure) {
      this.hasFailed.set(!(failure instanceof SessionEnded));
    }
  }
}
