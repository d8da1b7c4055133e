import { inject, Injectable } from '@angular/core';
import { failureText, isRefusal, SessionEnded } from '@core/backend/client/failure';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';

interface OrderOptions {
  /** Tells a refusal in other words than the backend's. */
  refused?: (failure: unknown) => Promise<unknown>;
  /** What the customer should do when no answer came. */
  advice?: string;
  /** Sent again, it is not carried out twice: the customer stays where that can be done. */
  isRepeatable?: boolean;
}

/** Every order that moves money, or asks for it, is placed here. */
@Injectable({ providedIn: 'root' })
export class MoneyOrders {
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly queries = inject(QUERY_CLIENT);

  /** The answer to an accepted order. Nothing otherwise: then the customer has read what became of it. */
  async place<Answer>(
    order: () => Promise<Answer>,
    options: OrderOptions = {},
  ): Promise<{ answer: Answer } | undefined> {
    const outcome = await this.busy.run<{ answer: Answer } | { failure: unknown }>(async () => {
      try {
        return { answer: await order() };
      } catch (failure) {
        return { failure };
      } finally {
        void moneyMoved(this.queries);
      }
    });
    if (!outcome || 'answer' in outcome) return outcome;
    await this.explain(outcome.failure, options);
    return undefined;
  }

  private async explain(failure: unknown, options: OrderOptions): Promise<void> {
    const {
      refused,
      isRepeatable,
      advice = 'Revisa tus movimientos antes de intentarlo de nuevo.',
    } = options;
    if (failure instanceof SessionEnded) return;
    if (isRefusal(failure)) {
      const words = failureText(failure, 'Se ha presentado un inconveniente');
      await (refused?.(failure) ?? this.alerts.confirm({ ...words, type: 'error', actions: 'Volver' }));
      return;
    }
    // It may have been carried out, so this is neither success nor failure.
    await this.alerts.confirm({
      title: 'Aún no sabemos el resultado',
      message: `Perdimos la conexión antes de recibir la respuesta. ${advice}`,
      actions: 'Entendido',
    });
    if (!isRepeatable) await this.moves.goHome();
  }
}
