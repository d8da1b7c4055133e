import { CLOSE } from '@core/messages/alert.service';
import type { AlertDialogOptions } from '@core/messages/alerts/alert-options';

/** Calendar months that begin until then, and the days: "2 meses / 45 dias". Nothing when the days are not told. */
export function waitingTime(daysLeft: string | number, today = new Date()): string {
  const days = parseInt(String(daysLeft), 10);
  if (isNaN(days)) return '';
  const text = days === 1 ? '1 dia' : `${days} dias`;
  const then = new Date(today.getFullYear(), today.getMonth(), today.getDate() + days);
  const months = 12 * (then.getFullYear() - today.getFullYear()) + then.getMonth() - today.getMonth();
  if (months > 1) return `${months} meses / ${text}`;
  return months === 1 ? `1 mes /${text}` : text;
}

/** Says when the diagnosis can be taken once more. */
export function againIn(daysLeft: string | number): AlertDialogOptions {
  const time = waitingTime(daysLeft);
  const again = time && ` <br><br> Podrás hacerlo de nuevo en <br> ${time}`;
  return {
    header: 'Módulo completo',
    cssClass: 'modulo-completo',
    message: `¡Felicitaciones!<br><br>Completaste tu diagnóstico financiero y ya puedes ver tu resultado${again}`,
    buttons: [CLOSE],
  };
}
