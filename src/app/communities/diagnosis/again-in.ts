import { CLOSE } from '@core/messages/alert.service';
import type { AlertDialogOptions } from '@core/messages/alerts/alert-options';

/** Calendar months that begin until then, and the days: "2 meses / 45 dias". */
export function waitingTime(daysLeft: string, today = new Date()): string {
  const days = parseInt(daysLeft, 10);
  const text = daysLeft.includes('days') ? daysLeft.replace('days', 'dias') : daysLeft.replace('day', 'dia');
  const then = new Date(today.getFullYear(), today.getMonth(), today.getDate() + days);
  const months = 12 * (then.getFullYear() - today.getFullYear()) + then.getMonth() - today.getMonth();
  if (months > 1) return `${months} meses / ${text}`;
  return months === 1 ? `1 mes /${text}` : text;
}

/** Says when the diagnosis can be taken once more. */
export const againIn = (daysLeft: string): AlertDialogOptions => ({
  header: 'Módulo completo',
  cssClass: 'modulo-completo',
  message: `¡Felicitaciones!<br><br>Completaste tu diagnóstico financiero y ya puedes ver tu resultado <br><br> Podrás hacerlo de nuevo en <br> ${waitingTime(daysLeft)}`,
  buttons: [CLOSE],
});
