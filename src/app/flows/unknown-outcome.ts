import type { AlertModalProps } from '@core/device/alert-modal.controller';

/** For an order without an answer: it may have been carried out, so it is told as neither success nor failure. */
export const unknownOutcome = (advice: string): AlertModalProps => ({
  title: 'Aún no sabemos el resultado',
  message: `Perdimos la conexión antes de recibir la respuesta. ${advice}`,
  actions: 'Entendido',
});
