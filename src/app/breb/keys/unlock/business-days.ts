import { formatDate } from '@core/format/dates';

const DAY = 24 * 60 * 60_000;

/** Midnight of the day in Colombia, as if that lay in Greenwich. */
const dayOf = (date: string | number) => Date.parse(formatDate(date, 'YYYY-MM-DD'));

/** After the day of the date until today, wherever the phone is; holidays as "2026-01-12". */
export function countBusinessDays(date: string, holidays: readonly string[] = []): number {
  const today = dayOf(Date.now());
  let count = 0;
  for (let day = dayOf(date) + DAY; day <= today; day += DAY) {
    const isWeekend = [0, 6].includes(new Date(day).getUTCDay());
    if (!isWeekend && !holidays.includes(new Date(day).toISOString().slice(0, 10))) count++;
  }
  return count;
}
