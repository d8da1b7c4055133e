import { backendError, type RequestFailure } from '@core/backend/failure';
import type { AlertModalProps } from '@core/device/alert-modal.controller';
import { noConnection } from '../no-connection';

/** The number belongs to a customer already; it is shown as typed. */
export const takenNumber = (countryCode: string | null, phone: string): AlertModalProps => ({
  type: 'error',
  title: 'Número inválido',
  message: `El número ##+${countryCode} ${phone}## ya está asociado a una cuenta Tavlo.`,
  actions: 'volver',
});

export const TRY_LATER: AlertModalProps = {
  type: 'error',
  title: 'Hubo un error',
  message: 'Por favor vuelve a intentarlo mas tarde.',
  actions: 'Volver a intentarlo',
};

/** Why no code was sent. */
export function smsFailure(failure: unknown, countryCode: string | null, phone: string): AlertModalProps {
  const offline = noConnection(failure);
  if (offline) return offline;
  if ((failure as Partial<RequestFailure>).status === 406) {
    return {
      type: 'error',
      title: 'Error',
      message: 'Has realizado 3 intentos, espera una hora e intenta nuevamente.',
      actions: 'Volver',
    };
  }
  return backendError(failure).code === 'INVALID_FIELD'
    ? { ...takenNumber(countryCode, phone), title: 'Error' }
    : TRY_LATER;
}
