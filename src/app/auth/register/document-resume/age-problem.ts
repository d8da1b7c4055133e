import { IdDocumentType } from '@core/backend/account/account.types';
import { ageOf, isDate } from '@core/format/dates';

const DOUBTFUL = 'Error de validación|Verifica que todos los datos sean correctos e inténtalo de nuevo.';
const TOO_YOUNG =
  'Edad mínima requerida|El registro está disponible únicamente para personas de 12 años en adelante.';

/** Why nobody of that age registers with that document; nothing when all is well. */
export function ageProblem(birthDate?: string, documentType?: number): string | undefined {
  if (!isDate(birthDate)) return DOUBTFUL;
  const age = ageOf(birthDate);
  if (age < 12) return TOO_YOUNG;
  return (documentType === IdDocumentType.TI ? age < 18 : age >= 18) ? undefined : DOUBTFUL;
}
