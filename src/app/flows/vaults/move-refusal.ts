import { inject, Injectable } from '@angular/core';
import { failureText } from '@core/backend/client/failure';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { IdleProvider } from '@core/session/idle.provider';
import { knownReason } from '../orders/transaction-error-messages';

/** Why money did not go into a pocket, community or goal, or out of it. The customer can change the amount. */
@Injectable({ providedIn: 'root' })
export class MoveRefusal {
  private readonly alerts = inject(AlertModalController);
  private readonly idle = inject(IdleProvider);

  tell = (failure: unknown): Promise<unknown> => {
    const words = failureText(failure, 'Hubo un problema', knownReason(failure)?.message);
    return (
      this.idle.expireIfRefused(failure) ??
      this.alerts.confirm({ ...words, type: 'error', actions: 'Volver a intentarlo' })
    );
  };
}
