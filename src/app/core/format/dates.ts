import { environment } from '@environment';
import dayjs, { type Dayjs } from 'dayjs/esm';
import es from 'dayjs/esm/locale/es';
import utc from 'dayjs/esm/plugin/utc';

dayjs.extend(utc);
/** The library knows this member, its types do not. No line ends within it. */
const dayHalf = { meridiem: (hour: number) => (hour < 12 ? 'a.\u00a0m.' : 'p.\u00a0m.') };
dayjs.locale({ ...es, ...dayHalf });

export type DateInput = string | number | Date | Dayjs | null | undefined;

/** Behind the offset there may be the zone's name: "GMT-0500 (hora estándar de Colombia)". */
const HAS_ZONE = /:\d\d.*(Z|[+-]\d\d:?\d\d)( \(.*\))?$/i;

/** An ISO date, or the platform's long text. In any other the engine would guess which number is the month. */
const IS_READABLE = /^(\d{4}[-/]\d|[A-Z][a-z]{2} [A-Z][a-z]{2} \d)/;

/** Midnight in universal time. */
const MIDNIGHT = /[T ]00:00(:00(\.0+)?)?(Z|\+00:?00)$/i;

/**
 * What the clock and calendar in Colombia show, whatever the phone's own zone is; now when nothing is given.
 * A text without a zone is that clock already, and a date without a time that calendar day.
 * For days, months and years: `add` and `format` it, but take no timestamp from it.
 */
export function inBogota(date: DateInput = new Date()): Dayjs {
  if (dayjs.isDayjs(date)) return date;
  if (typeof date === 'string') {
    if (!IS_READABLE.test(date)) return dayjs.utc(null);
    if (!HAS_ZONE.test(date)) return dayjs.utc(date);
  }
  // Colombia knows no summer time.
  return dayjs.utc(date).subtract(5, 'hour');
}

/** The same for a calendar day, as which midnight in universal time stands for itself. */
const dayInBogota = (date?: DateInput): Dayjs =>
  inBogota(typeof date === 'string' ? date.replace(MIDNIGHT, '') : date);

export const isDate = (date: DateInput): boolean => inBogota(date ?? '').isValid();

const write = (day: Dayjs, pattern: string, date: DateInput): string =>
  day.isValid() ? day.format(pattern) : typeof date === 'string' ? date : '';

const hasHour = (pattern: string): boolean => /h/i.test(pattern.replace(/\[.*?\]/g, ''));

/**
 * In a pattern of `environment.date` or another of dayjs, a moment where that has an hour, and a calendar day
 * otherwise. A text that is no date stands as it came.
 */
export const formatDate = (date: DateInput, pattern: string): string =>
  write((hasHour(pattern) ? inBogota : dayInBogota)(date ?? ''), pattern, date);

/** The month of a moment, under which lists put what happened then: "dic 2026". */
export const monthOf = (moment: DateInput): string =>
  write(inBogota(moment ?? ''), environment.date.general, moment);

/** The value of a date field: what the clock shows, without a zone mark. */
export const fieldDate = (date?: DateInput): string => dayInBogota(date).format('YYYY-MM-DDTHH:mm:ss');

/** The value of a date field as the backend gets it, with the zone. */
export const fieldMoment = (date: string): string => `${fieldDate(date)}-05:00`;

/** Whether the day lies within the bounds, both included, whatever the hour. */
export function isWithinDays(date: DateInput, min: DateInput, max: DateInput): boolean {
  const [day, first, last] = [date, min, max].map((value) => formatDate(value, 'YYYY-MM-DD'));
  return first <= day && day <= last;
}

/** Completed years. */
export const ageOf = (birthDate: DateInput): number => inBogota().diff(dayInBogota(birthDate), 'year');
