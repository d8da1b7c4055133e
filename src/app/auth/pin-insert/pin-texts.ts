import type { LockTime } from '@core/backend/sign-up/login.provider';

/** "5 minutos y 1 hora"; empty when nothing is locked. */
export function lockText({ hours_left, minutes_left }: LockTime): string {
  const count = (value: number, unit: string) => (value ? [`${value} ${unit}${value === 1 ? '' : 's'}`] : []);
  return [...count(minutes_left, 'minuto'), ...count(hours_left, 'hora')].join(' y ');
}

export function attemptText(attempts: number): string {
  if (attempts === 1) return 'Este es tu último intento';
  return attempts > 0 ? `Tienes ${attempts} intentos más` : 'Ya no tienes más intentos';
}
