import { IdDocumentType } from '@core/backend/account/account.types';
import { ageProblem } from './age-problem';

const { CC, TI } = IdDocumentType;

afterEach(() => vi.useRealTimers());

it.each([
  ['a minor the day before the birthday', '2008-06-16', TI, undefined],
  ['an adult on the birthday', '2008-06-15', CC, undefined],
  ['an adult with the card of minors', '2008-06-15T00:00:00', TI, 'Error de validación'],
  ['a minor with the card of adults', '2008-06-16', CC, 'Error de validación'],
  ['a child', '2014-06-16', CC, 'Edad mínima requerida'],
  ['no date', 'sin fecha', CC, 'Error de validación'],
  ['nothing', undefined, CC, 'Error de validación'],
])('%s', (_case, birthDate, documentType, title) => {
  // 15 June in Bogotá, 16 June in Greenwich.
  vi.useFakeTimers({ now: new Date('2026-06-16T03:00:00Z') });
  expect(ageProblem(birthDate, documentType)?.split('|')[0]).toBe(title);
});
