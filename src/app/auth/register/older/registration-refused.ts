import type { AlertModalProps } from '@core/messages/alert-modal.controller';
import { environment } from '@environment';

/** The registration ends here; only customer service can help. */
export const REGISTRATION_REFUSED: AlertModalProps = {
  type: 'error',
  title: 'Error',
  message: `No se pudo realizar el proceso de registro, para ayudarte por favor comunícate a ${environment.supportEmail}`,
  actions: 'ENTENDIDO',
};
