/*
 * Opens the store and then, over it, the service whose landing is marked BANEXCOIN. The landings
 * come through the query client.
 */
import { inject, Injectable } from '@angular/core';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { Moves } from '@core/navigation/moves';
import { STORE } from '@core/navigation/pages/home';
import { Busy } from '@core/overlays/busy';
import { HomeQueries } from '@core/query/home.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { BazarService } from '../../home/store/bazar.service';

/** The crypto partner's service, over the store. */
@Injectable({ providedIn: 'root' })
export class BanexcoinDeepLinkStrategy implements DeepLinkStrategy {
  private readonly home = inject(HomeQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly bazar = inject(BazarService);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  async resolve(): Promise<void> {
    // The store comes first so that it lies below the service, and the customer has a page to
    // stand on while the landings are fetched.
    await this.moves.open(STORE);
    const landings = await this.busy.run(() => this.queries.fetchQuery(this.home.landings()));
    const landing = landings?.find(({ global_vars }) => global_vars === 'BANEXCOIN');
    // Without a matching landing nothing more is opened and the customer stays in the store.
    if (landing) await this.bazar.selectService(landing);
  }
}
