import type { AlertModalProps } from '@core/messages/alert-modal.controller';

export const CODE_SENT_AGAIN: AlertModalProps = {
  title: 'Código Reenviado',
  message: 'Se ha enviado de nuevo tu código de verificación.',
  actions: 'volver',
};
