import { type DateInput, formatDate, inBogota } from '@core/format/dates';
import { environment } from '@environment';

/** "hoy a las 08:20", "ayer a las 19:05", "lunes a las 07:42", and after three days " el 2/3/26 a las 07:42". */
export function feedDate(date: DateInput): string {
  const day = inBogota(date);
  const age = inBogota().startOf('day').diff(day.startOf('day'), 'day');
  if (age >= environment.date.maxShow) return formatDate(day, environment.date.last).trim();
  return `${['hoy', 'ayer'][age] ?? day.format('dddd')} a las ${day.format('HH:mm')}`;
}

const UNITS = [
  ['day', 86_400_000],
  ['hour', 3_600_000],
  ['minute', 60_000],
] as const;

/** "hace 2 horas", and after three days the date itself. */
export function newsDate(date: DateInput): string {
  const age = inBogota().diff(inBogota(date));
  const [unit, length] = UNITS.find(([, length]) => age >= length) ?? UNITS[2];
  const count = Math.max(Math.floor(age / length), 1);
  return unit === 'day' && count >= environment.date.maxShow
    ? feedDate(date)
    : new Intl.RelativeTimeFormat('es').format(-count, unit);
}
