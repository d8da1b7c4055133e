import { Component, computed, inject } from '@angular/core';
import { VaultType } from '@core/backend/savings/pocket.types';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { NEW_POCKET } from '@core/navigation/pages/savings';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { CofresListaComponent } from '@flows/vaults/cofres-lista.component';
import { Vaults } from '@flows/vaults/vaults';
import type { ViewWillEnter } from '@ionic/angular';
import plus from '@phosphor-icons/core/bold/plus-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { TreasureComponent } from './treasure.component';

/** The pockets of the customer's own. */
@Component({
  selector: 'app-pocket-list',
  imports: [
    CofresListaComponent,
    ContentComponent,
    FailureStateComponent,
    IconComponent,
    MenuBottomComponent,
    TavloHeaderComponent,
    TreasureComponent,
  ],
  template: `
    <tavlo-header title="COFRES" (back)="leave()" />
    <app-content>
      <app-treasure />
      <button class="mt-6 flex w-full items-center gap-4 card p-4 text-start" (click)="create()">
        <img src="assets/images/comunidades/cofre-cerrado.png" alt="" class="size-16 flex-none" />
        <b class="min-w-0 flex-1 text-label">CREA TU PROPIO COFRE</b>
        <span class="grid size-9 flex-none place-items-center rounded-full bg-brand text-on-brand">
          <app-icon class="size-4" [svg]="plus" />
        </span>
      </button>
      @if (pockets(); as pockets) {
        @for (pocket of pockets; track pocket.vault_id) {
          <app-cofres-lista
            class="mt-4"
            estado="ACTIVAS"
            [dataActivo]="pocket"
            (verDetalle)="vaults.open(pocket)"
          />
        }
      } @else if (query().isError) {
        <app-failure-state class="mt-4" text="No pudimos cargar tus cofres." (retry)="query().refetch()" />
      } @else {
        <div role="status" aria-label="Cargando">
          @for (card of [1, 2]; track card) {
            <i class="mt-4 block h-44 bone rounded-card"></i>
          }
        </div>
      }
    </app-content>
    <app-menu-bottom />
  `,
})
export class PocketListPage implements ViewWillEnter {
  private readonly moves = inject(Moves);
  private readonly queries = inject(QUERY_CLIENT);
  protected readonly vaults = inject(Vaults);

  protected readonly plus = plus;
  protected readonly query = injectQuery(inject(HomeQueries).vaults);
  protected readonly pockets = computed(() =>
    this.query().data?.filter(({ type_vault }) => type_vault === VaultType.POCKET),
  );

  constructor() {
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    void invalidate(this.queries, QueryKeys.HomeVaults);
  }

  protected create = () => this.moves.open(NEW_POCKET);
  protected leave = () => this.moves.goHome('back');
}
