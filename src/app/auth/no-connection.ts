import { isFailure } from '@core/backend/failure';
import type { AlertModalProps } from '@core/device/alert-modal.controller';

/** What to say when no answer arrived; nothing for any other failure. */
export const noConnection = (failure: unknown): AlertModalProps | undefined =>
  isFailure(failure) && !failure.status
    ? {
        title: '¡Oh no!',
        message: 'No encontramos una conexión a internet. Revisa tu conexión e intenta de nuevo.',
        actions: 'volver',
        type: 'error',
      }
    : undefined;
