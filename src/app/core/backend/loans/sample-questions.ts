import { type DynamicQuestion, type QuestionBase, questionControls } from './questions';

type Kind = Pick<DynamicQuestion, 'field_type_id'> & Partial<DynamicQuestion>;

const SELECTION: Kind = { field_type_id: 3 };
const SELECTIONS: Kind = { field_type_id: 3, question_type_id: 2 };
const TEXT: Kind = { field_type_id: 5 };
const NUMBER: Kind = { field_type_id: 6, min: 2, max: 5 };
const PHONE: Kind = { field_type_id: 6, regx: 'phone', min: 7, max: 10 };
const EMAIL: Kind = { field_type_id: 7 };
const DATE: Kind = { field_type_id: 8 };
const CHECK: Kind = { field_type_id: 1, question_type_id: 1 };
const RADIO: Kind = { field_type_id: 2 };

const form = (...kinds: Kind[]): QuestionBase[] =>
  questionControls(
    kinds.map((kind, at) => ({
      question_id: at + 1,
      question: `Pregunta ${at + 1}`,
      answers: ['Sí', 'No'].map((answer, option) => ({ answer_id: 10 * (at + 1) + option, answer })),
      question_type_id: 0,
      question_order: at + 1,
      required: false,
      ...kind,
    })),
  );

/** Forms without a backend, to try the fields. */
export const getQuestions = () => form(SELECTION, SELECTIONS, TEXT, EMAIL, NUMBER, PHONE, DATE);
export const getQuestionsTwo = () => form(SELECTIONS, TEXT, NUMBER, DATE, CHECK, RADIO);
export const getQuestionsInputs = () => form(...Array<Kind>(5).fill({ ...TEXT, required: true }));
