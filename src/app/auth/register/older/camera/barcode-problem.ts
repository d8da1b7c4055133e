import type { BarcodeAnswer, DocumentValidation } from '@core/backend/sign-up/sign-up.types';
import type { AlertDialogOptions } from '@core/messages/alerts/alert-options';

const again = (header: string, message: string): AlertDialogOptions => ({
  header,
  message,
  cssClass: 'error-alert',
  buttons: ['Volver a Intentar'],
});

const UNREADABLE = again(
  'Error',
  'Se presentó un error en tu registro. Por favor asegúrate de capturar el código de barras de tu tarjeta lo más nítido posible. ¡Disculpa la molestia!',
);
export const OTHER_PERSON = again(
  'Error',
  'Los datos de tu tarjeta de identidad no corresponden con los que ingresaste anteriormente. Por favor regresa y corrige los datos o verifica tu tarjeta de identidad.',
);
const NO_ANSWER = again(
  'Hay un problema',
  'Hubo un problema con la foto que tomaste. Por favor intenta de nuevo.',
);

/** Why the barcode does not prove what was typed; nothing when it does. */
export function barcodeProblem(
  typed: DocumentValidation,
  barcode?: BarcodeAnswer,
): AlertDialogOptions | undefined {
  if (Number(barcode?.errorCode) === 1770 || barcode?.status === 'error') return UNREADABLE;
  if (!barcode?.data) return NO_ANSWER;
  const { birthDay, documentId } = barcode.data;
  return birthDay === typed.birth_date && String(documentId) === String(typed.document_number)
    ? undefined
    : OTHER_PERSON;
}
