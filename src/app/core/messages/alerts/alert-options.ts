import type { AlertButton, AlertInput, AlertOptions } from '@ionic/angular';
import { escapeMarkup, fillPlaceholders } from '../../format/markup';

/** Ionic's alert. Its message may hold markup, which is sanitised: always a plain string. */
export type AlertDialogOptions = AlertOptions & {
  message?: string;
  /** Nothing in the message comes from outside: its elements keep their ids. */
  isOwnMarkup?: true;
};

export const cancel = (text: string): AlertButton => ({ text, role: 'cancel' });

/** Four digits on the telephone keypad, not shown. */
export const pinInput = (input: AlertInput): AlertInput => ({
  type: 'password',
  ...input,
  attributes: { minlength: 4, maxlength: 4, inputmode: 'tel' },
});

/** Something failed; one button that closes. */
export const failure = (header: string, message?: string, button = 'Volver'): AlertDialogOptions => ({
  header,
  cssClass: 'error-alert',
  ...(message && { message }),
  buttons: [cancel(button)],
});

/** An explanation behind a question mark. */
export const explanation = (
  header: string,
  message: string,
  cssClass = 'alert-information-cofre-detalle',
): AlertDialogOptions => ({ header, cssClass, message });

/** The entry of a table under what the page gives, "%name%" filled in. */
export function filledAlert(
  entry: AlertDialogOptions | undefined,
  options: AlertDialogOptions = {},
  parameters: Record<string, unknown> = {},
): AlertDialogOptions {
  const given = Object.entries(options).filter(([, value]) => value !== undefined && value !== null);
  const record = Object.entries({ ...entry, ...Object.fromEntries(given) });
  return Object.fromEntries(
    record.map(([field, value]) => {
      // Only the message is markup.
      const write = field === 'message' ? escapeMarkup : String;
      return [field, typeof value === 'string' ? fillPlaceholders(value, parameters, write) : value];
    }),
  );
}
