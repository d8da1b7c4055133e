import type { QuestionBase } from '@core/backend/loans/questions';

type Key = QuestionBase['key'];

/** A step of a form that asks what the backend wants to know; the answers stand in its questions. */
export interface DynamicFormModule {
  /** Beneath the number of the step. */
  name?: string;
  title: string;
  questions: QuestionBase[];
}

/** A row of what `survey/save_answers` takes. */
export interface DynamicFormAnswer {
  answer_id: Key;
  answer: unknown;
}

/** "messy" gives every ticked option a row of its own, "ordered" keeps those of a question together. */
export type TypeOfSave = 'messy' | 'ordered';

const hasAnswer = (value: unknown): boolean =>
  value !== undefined && value !== null && value !== '' && !(Array.isArray(value) && !value.length);

/** As the browser judges an address that is typed into a field for it. */
const isEmail = (value: string): boolean =>
  Object.assign(document.createElement('input'), { type: 'email', value }).validity.valid;

/** What keeps the customer from going on; a tick is asked for, but never demanded. */
export function faultOf(question: QuestionBase): string | undefined {
  const { controlType, value, required, min, error_required } = question;
  if (!hasAnswer(value)) {
    return required && controlType !== 'checkbox' ? error_required || 'Este campo es requerido' : undefined;
  }
  if (controlType === 'emailbox')
    return isEmail(value as string) ? undefined : 'Debe ingresar un correo electrónico valido';
  if (min && ['textbox', 'numberbox', 'phonebox'].includes(controlType) && (value as string).length < min)
    return `Debe tener al menos ${min} ${min === 1 ? 'caracter' : 'caracteres'} de longitud`;
  return undefined;
}

function rows({ key, value, options, controlType, isMultiple }: QuestionBase, type: TypeOfSave) {
  if (controlType !== 'selectbox') return [{ answer_id: key, answer: value }];
  const chosen = [value ?? []].flat().flatMap((one) => options.filter((option) => option.key === one));
  if (!isMultiple) return [{ answer_id: key, answer: chosen[0]?.value }];
  return type === 'messy'
    ? chosen.map((option) => ({ answer_id: option.key, answer: option.value }))
    : [{ answer_id: key, answer: chosen }];
}

/** Everything that was answered, step by step. */
export const answersOf = (modules: DynamicFormModule[], type: TypeOfSave): DynamicFormAnswer[] =>
  modules.flatMap(({ questions }) => questions.flatMap((question) => rows(question, type)));
