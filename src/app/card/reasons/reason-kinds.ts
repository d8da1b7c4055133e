import type { VisaProvider } from '@core/backend/card/visa.provider';
import { environment } from '@environment';

/** In what cancelling and locking a card differ. */
export interface ReasonKind {
  title: string;
  verb: string;
  reasons(visa: VisaProvider): ReturnType<VisaProvider['getLockReasons']>;
  ids: { reasons: string; other: string; submit: string; confirm: string; close?: string };
  button: string;
  warning: { header: string; message: string };
  /** What analytics calls it when it is done. */
  event: string;
  /** For when nobody knows whether it was done. */
  advice: string;
}

export const CANCEL: ReasonKind = {
  title: 'CANCELAR TARJETA VISA',
  verb: 'Cancelar',
  reasons: (visa) => visa.getCancelReasons(),
  ids: {
    reasons: 'CancelRadioReason',
    other: 'CancelInputOtherReason',
    submit: 'CancelBtnCancel',
    confirm: 'AlertModalBtnCancel',
    close: 'AlertModalBtnClose',
  },
  button: 'CANCELAR',
  warning: {
    header: 'Cancelar tarjeta VISA',
    message: `<p>Al cancelar tu tarjeta Visa, esta quedará permanentemente desactivada y no volverá a servir para ninguna operación. Si lo deseas, puedes pedir una nueva tarjeta Visa, la cual te será emitida con nuevo número, fecha de vencimiento y código de seguridad. En caso de que sea una tarjeta física, recuerda que si pides una nueva deberás pagar los costos de envío si eliges esta opción.</p>
      <p class="mt-3">Recomendamos solo cancelar tu tarjeta Visa si esta fue extraviada o robada y quieres proteger tu cuenta. Si solo deseas dejar de usar tu tarjeta Visa por un tiempo, pero esta sigue en tu poder, recomendamos que la bloquees. Si tienes dudas adicionales, comunícate con ${environment.supportEmail}.</p>`,
  },
  event: 'Cancelled',
  advice: 'Mira en tu tarjeta si sigue activa antes de intentarlo de nuevo.',
};

export const LOCK: ReasonKind = {
  title: 'BLOQUEAR TARJETA VISA',
  verb: 'bloquear',
  reasons: (visa) => visa.getLockReasons(),
  ids: {
    reasons: 'LockRadioReason',
    other: 'LockInputOtherReason',
    submit: 'LockBtnLock',
    confirm: 'AlertModalBtnLock',
  },
  button: 'BLOQUEAR',
  warning: {
    header: 'Bloquear tarjeta VISA',
    message:
      '<p>Al bloquear tu tarjeta débito, no podrás realizar ninguna operación con ella hasta que la desbloquees. Recuerda que esto no es una cancelación, es solo un bloqueo. Si perdiste o te robaron tu tarjeta, recomendamos la canceles en lugar de bloquearla.</p>',
  },
  event: 'Blocked',
  advice: 'Mira en tu tarjeta si ya está bloqueada antes de intentarlo de nuevo.',
};
