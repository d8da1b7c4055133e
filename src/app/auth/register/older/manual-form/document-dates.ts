import { IdDocumentType } from '@core/backend/account/account.types';
import { fieldDate, inBogota } from '@core/format/dates';
import type { DayBounds } from '@ui/datetime/day-bounds';

interface DocumentDates {
  document_id: number | '';
  birth_date: string;
  document_expiration_date: string;
}

/**
 * The days that a card may have been issued on and its owner born on, each as far as the other allows:
 * an adult was 18 when the card was issued; a minor was 7 then and is under 18 today.
 */
export function documentDays({
  document_id,
  birth_date: birth,
  document_expiration_date: expedition,
}: DocumentDates): { birth: DayBounds; expedition: DayBounds } {
  const now = inBogota();
  const isMinor = document_id === IdDocumentType.TI;
  const age = document_id ? (document_id === IdDocumentType.CC ? 18 : 7) : 0;
  const firstBirth = isMinor ? now.subtract(18, 'year').add(1, 'day') : now.subtract(100, 'year');
  const firstExpedition = birth || isMinor ? inBogota(birth || firstBirth).add(age, 'year') : firstBirth;
  return {
    birth: {
      min: fieldDate(firstBirth),
      max: fieldDate(inBogota(expedition || now).subtract(age, 'year')),
    },
    expedition: { min: fieldDate(firstExpedition), max: fieldDate(now) },
  };
}
