import { inject, Injectable } from '@angular/core';
import { isRefusal, SessionEnded } from '../backend/client/failure';
import { unlessRefused } from '../backend/client/readers';
import { captureException } from '../native/error-tracking';
import { DeepLinkService } from '../navigation/deep-link.service';
import { Busy } from '../overlays/busy';
import { openedBy } from '../overlays/opened-by';
import { QUERY_CLIENT } from '../query/query';
import { moneyMoved } from '../query/query-keys';
import { StorageProvider } from '../session/storage.provider';
import { AlertModalController } from './alert-modal.controller';
import { AlertService } from './alert.service';
import { unknownResult } from './unknown-result';

export interface ChangeOptions {
  /** Names a failure where errors are reported: "MyAccountPage.editGenre". */
  where: string;
  /** Where the customer sees whether it was made, when no answer came. */
  advice: string;
  /** Tells a refusal otherwise than in the backend's words. */
  refused?: (failure: unknown) => unknown;
  /** Leads there, once that is read. */
  look?: () => unknown;
}

/** Changes of what the backend knows of the customer, one at a time. */
@Injectable({ providedIn: 'root' })
export class Changes {
  private readonly busy = inject(Busy);
  private readonly links = inject(DeepLinkService);
  private readonly texts = inject(AlertService);
  private readonly alerts = inject(AlertModalController);
  private readonly storage = inject(StorageProvider);
  private readonly queries = inject(QUERY_CLIENT);

  /**
   * The answer to a change that was made. Nothing otherwise: then the customer reads what became of it, unless
   * the session has ended meanwhile. Whoever looks at the phone then may be somebody else.
   */
  async make<Answer>(
    change: () => Promise<Answer>,
    { where, advice, refused = (failure) => this.texts.tellFailure(failure), look }: ChangeOptions,
  ): Promise<{ answer: Answer } | undefined> {
    const session = this.storage.token;
    const isOver = () => session !== this.storage.token;
    const release = this.links.hold();
    let reason: Promise<unknown> | undefined;
    try {
      const made = await this.busy.run(async () => ({ answer: unlessRefused(await change()) }));
      return isOver() ? undefined : made;
    } catch (failure) {
      if (failure instanceof SessionEnded || isOver()) return undefined;
      captureException(where, failure);
      if (isRefusal(failure)) reason = (await openedBy(() => refused(failure)))?.onDidDismiss();
      else {
        // Whoever looks then must not find what was there before.
        void moneyMoved(this.queries);
        await this.alerts.confirm(unknownResult(advice));
        await look?.();
      }
      return undefined;
    } finally {
      // The page goes on, but a link waits until that is read.
      void Promise.resolve(reason).then(release);
    }
  }
}
