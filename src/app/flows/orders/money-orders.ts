import { inject, Injectable } from '@angular/core';
import { failureText } from '@core/backend/client/failure';
import { unlessRefused } from '@core/backend/client/readers';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { unknownResult } from '@core/messages/unknown-result';
import { App } from '@core/native/app';
import { captureException } from '@core/native/error-tracking';
import { DeepLinkService } from '@core/navigation/deep-link.service';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { openedBy } from '@core/overlays/opened-by';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { StorageProvider } from '@core/session/storage.provider';
import { type Order, OpenOrders } from './open-orders';
import { isRefused, knownReason } from './transaction-error-messages';

interface OrderSteps<Answer> {
  /** Names a failure where errors are reported: "CreditContractPage.handleNextButton". */
  where: string;
  send(): Promise<Answer>;
  /** Shows what an accepted order ends in, and resolves once the customer has closed it. */
  show(answer: Answer): Promise<unknown>;
  /** Tells a refusal in other words than the backend's; nothing leaves it to those. */
  refused?(failure: unknown): Promise<unknown> | undefined;
  /** What the customer should do when the result is not known. */
  advice?: string;
  /** Leads to where the customer sees what became of it then; the home when absent. */
  look?(): Promise<unknown> | undefined;
}

/** What the customer has read; the failure is a refusal. */
type OrderEnd = { isAccepted: true } | { isAccepted: false; failure: unknown };
type Outcome<Answer> = { answer: Answer } | { failure: unknown };

const SEND_AGAIN = 'Puedes repetir el mismo envío: si ya se hizo, no se cobrará de nuevo.';
const LOOK_FIRST = 'Revisa tus movimientos antes de intentarlo de nuevo.';

/**
 * Every order that moves money, or asks for it, is placed here. It is paid once, and told as accepted or
 * refused only when that is certain.
 */
@Injectable({ providedIn: 'root' })
export class MoneyOrders {
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly links = inject(DeepLinkService);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly storage = inject(StorageProvider);
  private readonly open = inject(OpenOrders);

  /** The session in which an order is on its way, until its end is read. */
  private session?: string | null;

  /**
   * What the customer has read at the end. Nothing when there is no more to do here: they turned back,
   * the result is not known, or the session has ended.
   */
  async place<Answer>(order: Order, steps: OrderSteps<Answer>): Promise<OrderEnd | undefined> {
    const session = this.storage.token;
    if (this.session === session) return undefined;
    this.session = session;
    const release = this.links.hold();
    try {
      return await this.carryOut(order, steps, () => session !== this.storage.token);
    } finally {
      if (this.session === session) this.session = undefined;
      release();
    }
  }

  private async carryOut<Answer>(
    order: Order,
    steps: OrderSteps<Answer>,
    isOver: () => boolean,
  ): Promise<OrderEnd | undefined> {
    const { send, show, refused, advice = order.terms ? SEND_AGAIN : LOOK_FIRST } = steps;
    if (!order.id && !(await this.open.identify(order))) return undefined;
    const outcome = await this.busy.run(() => this.send(order, send));
    // Whoever looks at the phone now may be somebody else.
    if (!outcome || isOver()) return undefined;

    if ('answer' in outcome) {
      // Who puts the phone away without closing the receipt has read it all the same.
      const paused = App.addListener('pause', () => void this.open.remove(order));
      await show(outcome.answer);
      void paused.then((listener) => listener.remove());
      if (isOver()) return undefined;
      await this.open.remove(order);
      return { isAccepted: true };
    }
    const { failure } = outcome;
    captureException(steps.where, failure, { order: order.what });
    if (isRefused(failure)) {
      const words = failureText(failure, 'Se ha presentado un inconveniente', knownReason(failure)?.message);
      const reason = await openedBy(
        () => refused?.(failure) ?? this.alerts.confirm({ ...words, type: 'error', actions: 'Volver' }),
      );
      await reason?.onDidDismiss();
      return isOver() ? undefined : { isAccepted: false, failure };
    }
    await this.alerts.confirm(unknownResult(advice));
    // Where a repeat costs nothing the customer stays, to send it.
    if (!order.terms && !isOver()) await (steps.look ? steps.look() : this.moves.goHome());
    return undefined;
  }

  private async send<Answer>(order: Order, send: () => Promise<Answer>): Promise<Outcome<Answer>> {
    const wasOpen = await this.open.add(order);
    const outcome = await outcomeOf(send);
    void moneyMoved(this.queries);
    if ('answer' in outcome) return outcome;

    const { failure } = outcome;
    // That a second try is refused does not tell what became of the first.
    if (isRefused(failure) && !wasOpen) await this.open.remove(order);
    return outcome;
  }
}

async function outcomeOf<Answer>(send: () => Promise<Answer>): Promise<Outcome<Answer>> {
  try {
    return { answer: unlessRefused(await send()) };
  } catch (failure) {
    return { failure };
  }
}
