import { backendError, type FailureText, isRefusal } from '@core/backend/client/failure';
import { environment } from '@environment';

const WRONG_PIN = {
  title: 'PIN incorrecto',
  message: 'El PIN ingresado no es válido. Por favor intenta de nuevo para completar la transacción.',
};
const problem = (message: string) => ({ title: 'Hay un problema', message });

/** What the backend's codes mean for an operation with money. */
const TransactionErrorMessages: Partial<Record<string, FailureText>> = {
  NOT_ENOUGH_FOUNDS: problem('Tu cuenta no tiene el saldo suficiente para realizar esta transacción.'),
  INVALID_FIELD: WRONG_PIN,
  UNAUTHORIZED: WRONG_PIN,
  EXCEED_TOPS: problem(
    'Esta transferencia supera el tope que le tienes asignado. Si quieres cambiarlo, ingresa a Ajustes → Límites y topes.',
  ),
  EXCEED_DEBITS_CAPS: problem(
    'Esta transacción supera el límite de débitos mensuales de tu cuenta. Por favor revisa tus límites en Ajustes → Límites y topes para conocer cuánto puedes transferir este mes.',
  ),
  EXCEED_BALANCE_CAPS: problem(
    'Esta transacción supera el límite legal de saldo total de la cuenta del destinatario.',
  ),
  NOT_ACCEPTABLE: problem('Esta cuenta está cancelada o bloqueada.'),
  LOCK_ACCOUNT_PARENT: problem(
    `Hemos detectado que tu padre, madre, tutor o guardián ha desautorizado tu vinculación. Si crees que esto es un error, por favor pídele que se comunique con nosotros a ${environment.supportEmail} desde el correo de ellos que tú registraste.`,
  ),
  LOCK_BY_LISTS: problem(
    'Hemos detectado inconvenientes con tu proceso de vinculación que no te permiten realizar depósitos, estamos trabajando para resolver la situación. Una vez demos solución al caso nos comunicaremos contigo.',
  ),
  TRANSACTION_DOES_NOT_EXIST: problem('La transacción fue cancelada.'),
};

/** Told by its message alone, with any code and status. */
const LIMIT = 'ACCOUNT_LIMIT_AMOUNTPO_EXCEEDED';
export const LIMIT_EXCEEDED: FailureText = {
  title: 'Límite excedido',
  message:
    'Esta transacción supera los límites configurados en tu cuenta para esta operación. Revisa tus límites en Ajustes → Límites y topes.',
};

/** The words for a refusal whose reason is known; nothing for any other failure. */
export function knownReason(failure: unknown): FailureText | undefined {
  const { code = '', message } = backendError(failure);
  return message?.includes(LIMIT) ? LIMIT_EXCEEDED : TransactionErrorMessages[code];
}

/** Whether the order was certainly not carried out: a server that fails, but knows the reason, has refused it too. */
export const isRefused = (failure: unknown): boolean => isRefusal(failure) || !!knownReason(failure);
