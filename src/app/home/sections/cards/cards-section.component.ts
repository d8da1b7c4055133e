import { Component, computed, inject, linkedSignal } from '@angular/core';
import { pickCards } from '@core/backend/card/own-cards';
import { Tracker } from '@core/device/tracker';
import { whenOutOfSight } from '@core/device/when-out-of-sight';
import { Moves } from '@core/navigation/moves';
import { activationOf, CARD, cardHome } from '@core/navigation/pages/card';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { QueryKeys, refresh } from '@core/query/query-keys';
import { CardActions, type CardData } from '@flows/card/card-actions';
import { Openers } from '@flows/openers';
import { CardVisaComponent } from '../../card-tile/card-visa.component';
import { SectionWaitComponent } from '../section-wait.component';
import { type CardTile, cardTiles } from './card-tiles';

/** How the customer's debit cards stand, each with its next step. */
@Component({
  selector: 'app-cards-section',
  imports: [CardVisaComponent, SectionWaitComponent],
  template: `
    @if (tiles(); as tiles) {
      <div class="strip -mt-1">
        @for (tile of tiles; track tile.type) {
          <app-card-visa
            class="flex-none"
            [cardInfo]="tile"
            [lastItem]="$last"
            [onlyOne]="tiles.length === 1"
            (theAction)="act(tile)"
            (theSecondAction)="goVisaPage(tile)"
          />
        }
      </div>
    } @else {
      <app-section-wait [query]="query()" text="No pudimos cargar tus tarjetas." />
    }
  `,
})
export class CardsSectionComponent {
  private readonly actions = inject(CardActions);
  private readonly openers = inject(Openers);
  private readonly moves = inject(Moves);
  private readonly tracker = inject(Tracker);
  private readonly queries = inject(QUERY_CLIENT);

  protected readonly query = injectQuery(inject(HomeQueries).cards);
  /** Every reload hides it again. */
  private readonly revealed = linkedSignal<unknown, CardData | undefined>({
    source: () => this.query().fetchStatus,
    computation: () => undefined,
  });
  protected readonly tiles = computed(() => {
    const cards = this.query().data;
    return cards && cardTiles(cards, this.revealed());
  });
  private readonly own = computed(() => pickCards(this.query().data ?? []));

  constructor() {
    whenOutOfSight(this.revealed, () => this.revealed.set(undefined));
  }

  protected readonly act = oneAtATime(async (tile: CardTile): Promise<unknown> => {
    const { digital, physical } = this.own();
    // Every tile but the offer is about a card.
    const card = this.own()[tile.tab]!;
    switch (tile.wish) {
      case 'reveal':
        return this.revealed.set(await this.actions.reveal(card));
      case 'hide':
        return this.revealed.set(undefined);
      case 'unlock':
        return this.actions.unlock(card, () => refresh(this.queries, QueryKeys.HomeCards));
      case 'activate':
        return this.moves.toRoot(activationOf(card), { physicCard: card, digitalCard: digital ?? '' });
      case 'renew':
        return physical ? this.moves.toRoot(CARD, cardHome(this.own(), 'digital')) : this.openers.offerCard();
      case 'offer':
        return this.openers.offerCard();
      case 'open':
        return this.goVisaPage(tile);
    }
  });

  protected goVisaPage({ tab }: CardTile): Promise<boolean> {
    this.tracker.track({ analytics: `Select_${tab}_Card` });
    this.tracker.track({ engagement: 'Select card', properties: { Type: `Visa_${tab}` } });
    return this.moves.open(CARD, cardHome(this.own(), tab));
  }
}
