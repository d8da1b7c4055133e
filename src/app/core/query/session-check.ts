import { inject, Injectable } from '@angular/core';
import { isFailure } from '../backend/client/failure';
import { within } from '../time/within';
import { AccountQueries } from './account.queries';
import { QUERY_CLIENT } from './query';

/** Where a PIN is sent, a wrong one and an ended session are refused alike. */
@Injectable({ providedIn: 'root' })
export class SessionCheck {
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);

  /** Asks for the balance in the same session: if that is over, this ends it here too. */
  async after(failure: unknown): Promise<void> {
    if (!isFailure(failure) || ![401, 403].includes(failure.status)) return;
    const asked = this.queries.fetchQuery(this.account.userAvailableBalance()).catch(() => undefined);
    await within<unknown>(3000, asked, undefined);
  }
}
