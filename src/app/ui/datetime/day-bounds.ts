import {
  createMetadataKey,
  type LogicFn,
  MAX,
  metadata,
  MIN,
  type SchemaPath,
  validate,
} from '@angular/forms/signals';
import { fieldDate, inBogota, isWithinDays } from '@core/format/dates';

export interface DayBounds {
  min?: string;
  max?: string;
}

export type YearOrder = 'ASC' | 'DESC';

const FIRST_DAY = createMetadataKey<string | undefined>();
const LAST_DAY = createMetadataKey<string | undefined>();

/**
 * The days of a date field in a form, where a template may not bind `min` and `max`:
 * `dayBounds(path.birthDate, () => ({ max: … }))`. The calendar offers no others, and the form accepts none.
 */
export function dayBounds(path: SchemaPath<string>, bounds: LogicFn<string, DayBounds>): void {
  metadata(path, FIRST_DAY, (field) => bounds(field).min);
  metadata(path, LAST_DAY, (field) => bounds(field).max);
  metadata(path, MIN, () => FIRST_DAY);
  metadata(path, MAX, () => LAST_DAY);
  validate(path, (field) => {
    const { min = '0000', max = '9999' } = bounds(field);
    return !field.value() || isWithinDays(field.value(), min, max) ? undefined : { kind: 'dayBounds' };
  });
}

/** The day that an empty field opens with: today, or the bound at which the years begin. */
export function firstChoice(min: string, max: string, order: YearOrder): string {
  const today = fieldDate();
  if (isWithinDays(today, min, max)) return today;
  return order === 'ASC' ? min : max;
}

/** Ascending years for the calendar, which by itself offers them the other way round. */
export function yearsBetween(min: string, max: string): number[] {
  const first = inBogota(min).year();
  return Array.from({ length: inBogota(max).year() - first + 1 }, (_, count) => first + count);
}
