import { isOffline, NO_CONNECTION } from '@core/backend/client/failure';
import type {
  AlertModalController,
  AlertModalHandle,
  AlertModalProps,
} from '@core/messages/alert-modal.controller';

/** What to say when no answer arrived; nothing for any other failure. */
export const noConnection = (failure: unknown): AlertModalProps | undefined =>
  isOffline(failure)
    ? {
        title: '¡Oh no!',
        message: NO_CONNECTION,
        actions: 'volver',
        type: 'error',
      }
    : undefined;

/** The card of a failure, also of a missing connection. */
export function showFailure(alerts: AlertModalController, failure: unknown): Promise<AlertModalHandle> {
  const offline = noConnection(failure);
  return offline ? alerts.open(offline) : alerts.fromError(failure);
}
