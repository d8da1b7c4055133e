import { signal } from '@angular/core';
import { NothingSaid, SessionEnded } from '../backend/client/failure';
import { stayWhenLost } from '../backend/client/stay-when-lost';
import { captureException } from '../native/error-tracking';

/** What one page needs before it can show anything: `<app-waiting [for]="terms" />` stands in its place. */
export class Loaded<Value> {
  /** Absent until it is there. It stays while it is renewed, but goes when that fails, unless it `isLasting`. */
  readonly value = signal<Value | undefined>(undefined);
  readonly failure = signal<unknown>(undefined);
  private last?: Promise<Value | undefined>;

  /** `where` names a failure where errors are reported: "CommunityTermsPage.getTerms". */
  constructor(
    private readonly where: string,
    private readonly fetch: () => Promise<Value | undefined>,
    private readonly options: { isLasting?: boolean } = {},
  ) {}

  load = async (): Promise<void> => {
    this.failure.set(undefined);
    // Only the first read may end the session.
    const current = (this.last = this.last ? stayWhenLost(this.fetch) : this.fetch());
    try {
      const value = await (current as Promise<Value | null | undefined>);
      // An empty answer: without a word the page would wait for ever.
      if (value === null) throw new NothingSaid();
      if (this.last === current) this.value.set(value);
    } catch (failure) {
      if (this.last !== current || failure instanceof SessionEnded) return;
      if (!this.options.isLasting) this.value.set(undefined);
      this.failure.set(failure);
      captureException(this.where, failure);
    }
  };
}
