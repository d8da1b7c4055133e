import { inject, Injectable } from '@angular/core';
import { failureText, isRefusal, SessionEnded } from '../backend/client/failure';
import { Busy } from '../overlays/busy';
import { AlertModalController } from './alert-modal.controller';
import { AlertService } from './alert.service';
import { unknownResult } from './unknown-result';

interface ChangeOptions {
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
  private readonly alerts = inject(AlertService);
  private readonly cards = inject(AlertModalController);

  /** The answer to a change that was made. Nothing otherwise: then the customer reads what became of it. */
  async make<Answer>(
    change: () => Promise<Answer>,
    { advice, refused = this.tellRefusal, look }: ChangeOptions,
  ): Promise<{ answer: Answer } | undefined> {
    try {
      return await this.busy.run(async () => ({ answer: await change() }));
    } catch (failure) {
      if (failure instanceof SessionEnded) return undefined;
      if (isRefusal(failure)) await refused(failure);
      else {
        await this.cards.confirm(unknownResult(advice));
        await look?.();
      }
      return undefined;
    }
  }

  private tellRefusal = (failure: unknown): Promise<void> => {
    const { title, message } = failureText(failure, 'Se ha presentado un inconveniente');
    return this.alerts.presentErrorAlertTryAgain(title, message);
  };
}
