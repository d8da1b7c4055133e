import dayjs, { type Dayjs } from 'dayjs/esm';
import es from 'dayjs/esm/locale/es';
import utc from 'dayjs/esm/plugin/utc';

dayjs.extend(utc);
/** The library knows this member, its types do not. */
const dayHalf = { meridiem: (hour: number) => (hour < 12 ? 'a. m.' : 'p. m.') };
dayjs.locale({ ...es, ...dayHalf });

export type DateInput = string | number | Date | Dayjs | null | undefined;

/** Behind the offset there may be the zone's name: "GMT-0500 (hora estándar de Colombia)". */
const HAS_ZONE = /:\d\d.*(Z|[+-]\d\d:?\d\d)( \(.*\))?$/i;

/**
 * What the clock and calendar in Colombia show, whatever the phone's own zone is; now when nothing is given.
 * A text without a zone is that clock already, and a date without a time that calendar day.
 * For days, months and years: `add` and `format` it, but take no timestamp from it.
 */
export function inBogota(date: DateInput = new Date()): Dayjs {
  if (dayjs.isDayjs(date)) return date;
  // Colombia knows no summer time.
  return typeof date === 'string' && !HAS_ZONE.test(date)
    ? dayjs.utc(date)
    : dayjs.utc(date).subtract(5, 'hour');
}

/** In a pattern of `environment.date` or another of dayjs; empty for what is no date. */
export function formatDate(date: DateInput, pattern: string): string {
  const day = inBogota(date ?? '');
  return day.isValid() ? day.format(pattern) : '';
}

/** The same on the phone's own clock, which may stand elsewhere. */
export function formatPhoneDate(date: DateInput, pattern: string): string {
  const moment = inBogota(date ?? '')
    .add(5, 'hour')
    .local();
  return moment.isValid() ? moment.format(pattern) : '';
}

/** The value of a date field: what the clock shows, without a zone mark. */
export const fieldDate = (date?: DateInput): string => inBogota(date).format('YYYY-MM-DDTHH:mm:ss');

/** The value of a date field as the backend gets it, with the zone. */
export const fieldMoment = (date: string): string => `${fieldDate(date)}-05:00`;

/** Whether the day lies within the bounds, both included, whatever the hour. */
export function isWithinDays(date: DateInput, min: DateInput, max: DateInput): boolean {
  const [day, first, last] = [date, min, max].map((value) => formatDate(value, 'YYYY-MM-DD'));
  return first <= day && day <= last;
}

/** Completed years. */
export const ageOf = (birthDate: DateInput): number => inBogota().diff(inBogota(birthDate), 'year');
