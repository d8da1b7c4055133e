import type { AlertModalProps } from '@core/device/alert-modal.controller';

export const TROUBLE: AlertModalProps = {
  title: 'Se ha presentado un inconveniente',
  message: 'No se ha completado la operación. Intenta más tarde.',
  actions: 'volver',
  type: 'error',
};

export const CODE_SENT_AGAIN: AlertModalProps = {
  title: 'Código Reenviado',
  message: 'Se ha enviado de nuevo tu código de verificación.',
  actions: 'volver',
};
