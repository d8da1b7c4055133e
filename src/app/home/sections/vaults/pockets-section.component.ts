import { Component, computed, inject } from '@angular/core';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { FIRST_POCKET, POCKETS } from '@core/navigation/pages/savings';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery } from '@core/query/query';
import { Vaults } from '@flows/vaults/vaults';
import { MoneyComponent } from '@ui/money/money.component';
import { SectionOfferComponent } from '../section-offer.component';
import { SectionWaitComponent } from '../section-wait.component';
import { SeeMoreComponent } from '../see-more.component';

/** The customer's own pockets. */
@Component({
  selector: 'app-pockets-section',
  imports: [MoneyComponent, SectionOfferComponent, SectionWaitComponent, SeeMoreComponent],
  template: `
    @if (chests(); as chests) {
      @if (chests.length) {
        <div class="strip -mt-1">
          @for (chest of chests.slice(0, 2); track chest.vault_id) {
            <button
              id="HomeDivChestItem"
              class="flex shrink-0 grow basis-44 items-center gap-3 card p-4 text-start"
              (click)="goChest(chest)"
            >
              <img [src]="chest.logo" alt="" class="size-12 flex-none rounded-control object-cover" />
              <span class="flex-1">
                <span
                  id="HomeLabelChestItemName"
                  class="line-clamp-2 text-note text-ink-soft contain-inline-size"
                  >{{ chest.name_vault }}</span
                >
                <b
                  id="HomeLabelChestItemBalance"
                  class="text-label"
                  [appMoney]="chest.balance ?? 0"
                  [brief]="true"
                ></b>
              </span>
            </button>
          }
          <button see-more id="HomeDivChestItemMore" (click)="showChests()">Ver más</button>
        </div>
      } @else {
        <button
          section-offer
          id="HomeDivChestEmpty"
          picture="assets/images/cofres/cofreentero.png"
          link="Crea tu primer cofre"
          linkId="HomeAChestEmptyLink"
          (click)="goAboutChests()"
        >
          <span id="HomeLabelChestEmptyDescription">
            Crea un espacio donde puedes separar tus ahorros para cualquier propósito que se te ocurra.
          </span>
        </button>
      }
    } @else {
      <app-section-wait [query]="query()" text="No pudimos cargar tus cofres." />
    }
  `,
})
export class PocketsSectionComponent {
  private readonly vaults = inject(Vaults);
  private readonly moves = inject(Moves);

  protected readonly query = injectQuery(inject(HomeQueries).vaults);
  protected readonly chests = computed(() =>
    this.query().data?.filter(({ type_vault }) => type_vault === VaultType.POCKET),
  );

  protected goChest = (chest: VaultRecord) => this.vaults.open(chest, true);
  protected showChests = () => this.moves.open(POCKETS);
  protected goAboutChests = () => this.moves.open(FIRST_POCKET, { back: 'back' });
}
