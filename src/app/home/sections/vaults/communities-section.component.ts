import { Component, computed, inject } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery } from '@core/query/query';
import { isCommunity, Vaults } from '@flows/vaults/vaults';
import { MoneyComponent } from '@ui/money/money.component';
import { SectionOfferComponent } from '../section-offer.component';
import { SectionWaitComponent } from '../section-wait.component';

/** The communities of partners that the customer has joined, and room for more. */
@Component({
  selector: 'app-communities-section',
  imports: [MoneyComponent, SectionOfferComponent, SectionWaitComponent],
  templateUrl: './communities-section.component.html',
})
export class CommunitiesSectionComponent {
  private readonly vaults = inject(Vaults);
  private readonly moves = inject(Moves);

  protected readonly query = injectQuery(inject(HomeQueries).vaults);
  protected readonly communities = computed(() => this.query().data?.filter(isCommunity));
  /** Three places, of which some may still be taken. */
  protected readonly free = computed(() => [0, 1, 2].slice(this.communities()?.length));
  protected readonly ids = ['HomeDivCommunityFirst', 'HomeDivCommunitySecond', 'HomeDivCommunityThird'];

  protected goCommunity = (community: VaultRecord) => this.vaults.open(community, true);
  protected showCommunities = (given?: { addCommunity: boolean }) => this.moves.open(COMMUNITIES, given);
}
