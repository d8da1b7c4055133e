import type { AlertModalProps } from './alert-modal.controller';

/** For a failure that says nothing to a customer: `alerts.fromError(failure, TROUBLE)` */
export const TROUBLE: AlertModalProps = {
  title: 'Se ha presentado un inconveniente',
  message: 'No se ha completado la operación. Intenta más tarde.',
  actions: 'volver',
  type: 'error',
};
