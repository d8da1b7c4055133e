import { formatPhoneDate } from '@core/format/dates';

const DAY = 24 * 60 * 60_000;

/** Midnight of the day on the phone's calendar, as if the phone stood in Greenwich. */
const dayOf = (date: string | number) => Date.parse(formatPhoneDate(date, 'YYYY-MM-DD'));

/** After the day of the date until today, which both count by the phone's calendar; holidays as "2026-01-12". */
export function countBusinessDays(date: string, holidays: readonly string[] = []): number {
  const today = dayOf(Date.now());
  let count = 0;
  for (let day = dayOf(date) + DAY; day <= today; day += DAY) {
    const isWeekend = [0, 6].includes(new Date(day).getUTCDay());
    if (!isWeekend && !holidays.includes(new Date(day).toISOString().slice(0, 10))) count++;
  }
  return count;
}
