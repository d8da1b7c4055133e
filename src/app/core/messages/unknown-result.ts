import type { AlertModalProps } from './alert-modal.controller';

/** What may have been carried out is told neither as done nor as failed: `alerts.confirm(unknownResult('Revisa …'))` */
export const unknownResult = (advice: string): AlertModalProps => ({
  title: 'Aún no sabemos el resultado',
  message: `No alcanzamos a recibir la confirmación. ${advice}`,
  actions: 'Entendido',
});
