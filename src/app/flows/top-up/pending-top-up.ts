import type { AlertModalProps } from '@core/messages/alert-modal.controller';

/** No second top-up while the bank has not answered about the first. */
export const PENDING_TOP_UP: AlertModalProps = {
  type: 'info',
  title: 'RECARGA PENDIENTE',
  message:
    'Tienes una recarga pendiente, podrás realizar una nueva recarga en cuanto ésta sea totalmente procesada.',
  actions: 'ENTENDIDO',
};
