import { backendError } from '@core/backend/client/failure';
import type { AlertModalProps } from '@core/messages/alert-modal.controller';
import { codeLimit } from '../code-limit';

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

/** Why no code was sent, where an answer arrived. */
export function smsFailure(failure: unknown, countryCode: string | null, phone: string): AlertModalProps {
  const message = codeLimit(failure);
  if (message) return { type: 'error', title: 'Error', message, actions: 'Volver' };
  return backendError(failure).code === 'INVALID_FIELD'
    ? { ...takenNumber(countryCode, phone), title: 'Error' }
    : TRY_LATER;
}
