import type { RequestFailure } from '@core/backend/client/failure';
import type { AlertModalProps } from '@core/messages/alert-modal.controller';

export const TROUBLE: AlertModalProps = {
  title: 'Se ha presentado un inconveniente',
  message: 'No se ha completado la operación. Intenta más tarde.',
  actions: 'volver',
  type: 'error',
};

/** What to say when a customer has had too many codes sent; nothing for any other failure. */
export const codeLimit = (failure: unknown): string | undefined =>
  (failure as Partial<RequestFailure>).status === 406
    ? 'Has realizado 3 intentos, espera una hora e intenta nuevamente.'
    : undefined;

/** The long form, behind a help icon. */
export const PIN_RULES =
  'El PIN no puede tener tres dígitos consecutivos en orden (ej. 123, 456) ni tres consecutivos repetidos (111, 222). Te recomendamos no usar combinaciones que concuerden con tu fecha de nacimiento, cédula o celular.';
