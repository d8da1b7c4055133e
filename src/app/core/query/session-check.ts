import { inject, Injectable } from '@angular/core';
import { isFailure, SessionEnded } from '../backend/client/failure';
import { StorageProvider } from '../session/storage.provider';
import { within } from '../time/within';
import { AccountQueries } from './account.queries';
import { QUERY_CLIENT } from './query';

/** One call that is refused and a session that has ended look alike, also where a PIN is sent. */
@Injectable({ providedIn: 'root' })
export class SessionCheck {
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly storage = inject(StorageProvider);

  /**
   * What a refusal means: itself, or the end of the session. Asks for the balance in the same session: if that
   * is over, this ends it here too.
   */
  async meaningOf(failure: unknown): Promise<unknown> {
    const session = this.storage.token;
    if (!session || !isFailure(failure) || ![401, 403].includes(failure.status)) return failure;
    const asked = this.queries.fetchQuery(this.account.userAvailableBalance()).catch(() => undefined);
    await within<unknown>(3000, asked, undefined);
    return session === this.storage.token ? failure : new SessionEnded();
  }
}
