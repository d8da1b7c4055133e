import type { AlertDialogOptions } from '@core/messages/alerts/alert-options';

/** The first operation of a month on which 4x1000 is charged. */
export const taxNotice = (
  onCancel: () => unknown,
  title = 'Has superado el monto máximo mensual para exención de GMF (4x1000)',
): AlertDialogOptions => ({
  cssClass: 'alert-gmf',
  isOwnMarkup: true,
  message: `
    <img src="assets/icon/warning.svg" alt="">
    <p id="ModalAlertPTitle" class="mt-3 strong">${title}</p>
    <p id="ModalAlertPDescription" class="mt-1">Este impuesto será cobrado en todas las transacciones que realices hasta terminar el mes calendario.</p>
  `,
  buttons: [
    // Without the role "cancel", whose handler also runs on a tap beside the notice.
    {
      text: 'CANCELAR TRANSACCIÓN',
      id: 'ModalAlertBtnCancel',
      handler: () => void onCancel(),
    },
    { text: 'CONTINUAR DE TODOS MODOS', id: 'ModalAlertBtnContinue', role: 'ok' },
  ],
});
