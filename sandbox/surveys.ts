import { type Call, type Operations, refuse, signedIn } from './operations.ts';

interface Question {
  question: string;
  /** Typed answers have one, without a text. */
  answers?: string[];
  field_type_id?: number;
  question_type_id?: number;
  required?: boolean;
  min?: number;
  max?: number;
  regx?: string;
  title_module?: string;
}

const [CHOICE, TEXT, NUMBER, MAIL, DATE, TICK, ONE_OF] = [3, 5, 6, 7, 8, 1, 2];

const OFFICE = [
  {
    question: '¿Eres una <b>Persona Expuesta Políticamente</b>?',
    answers: ['Sí', 'No'],
    question_type_id: 2,
  },
  {
    question: '¿Eres <b>familiar cercano</b> de una Persona Expuesta Políticamente?',
    answers: ['Sí', 'No'],
    question_type_id: 2,
  },
];

const PROGRAMME: Question[] = [
  {
    question: '¿Qué vendes en tu negocio?',
    field_type_id: TEXT,
    min: 3,
    max: 60,
    required: true,
  },
  {
    question: '¿Cuántas personas trabajan contigo?',
    answers: ['Ninguna', 'De 1 a 3', 'Más de 3'],
    field_type_id: ONE_OF,
    required: true,
  },
];

const WORK: Question[] = [
  {
    question: '¿Cuál es tu ocupación?',
    answers: ['Empleado', 'Independiente', 'Estudiante', 'Pensionado'],
    field_type_id: CHOICE,
    required: true,
  },
  {
    question: '¿De dónde vienen tus ingresos?',
    answers: ['Salario', 'Ventas', 'Arriendos', 'Ayuda de mi familia'],
    field_type_id: CHOICE,
    question_type_id: 2,
    required: true,
  },
  { question: '¿Cuánto recibes al mes?', field_type_id: NUMBER, min: 6, max: 9, required: true },
  { question: '¿Desde cuándo trabajas allí?', field_type_id: DATE },
];

const REFERENCE: Question[] = [
  {
    question: '¿Tienes préstamos con otras entidades?',
    answers: ['Sí', 'No'],
    field_type_id: ONE_OF,
    required: true,
  },
  { question: 'Nombre de alguien que te conozca', field_type_id: TEXT, min: 3, max: 50, required: true },
  { question: 'Su celular', field_type_id: NUMBER, regx: 'phone', min: 10, max: 10, required: true },
  { question: 'Su correo', field_type_id: MAIL },
  { question: 'Quiero recibir consejos para pagar a tiempo', field_type_id: TICK },
];

/** The modules of each questionnaire, by its type. */
const SURVEYS: Record<number, Question[][]> = { 3: [OFFICE], 5: [PROGRAMME], 6: [WORK, REFERENCE] };

const rowsOf = (type: number, module: number) =>
  SURVEYS[type]?.[module]?.map(({ answers = [null], ...question }, at) => {
    const question_id = type * 100 + module * 20 + at + 1;
    return {
      question_type_id: 1,
      field_type_id: CHOICE,
      error_required: 'Campo requerido*',
      ...question,
      question_id,
      question_order: at + 1,
      required: question.required ? 1 : 0,
      answers: answers.map((answer, index) => ({
        answer_id: question_id * 10 + index,
        answer,
        answer_type: index + 1,
      })),
      ...(!at && { count_modules: SURVEYS[type]!.length }),
    };
  }) ?? [];

/** All questions of a questionnaire. */
export const questionsOf = (type: number) =>
  SURVEYS[type]?.flatMap((_, module) => rowsOf(type, module)) ?? [];

interface Answer {
  answer_id: number;
  /** What was typed, or the text of what was chosen. */
  answer?: unknown;
}

export const strangeAnswer = () =>
  refuse(422, 'UNPROCESSABLE', 'Hay un problema|Una respuesta falta o no es de esta encuesta.');

/** Refuses answers to other questions, those that a question does not offer, and the lack of a required one. */
function checkAnswers(given: Answer[]): void {
  if (!given.length) throw strangeAnswer();
  const rest = new Set(given);
  for (const { answers, required, min = 0, max = Infinity } of questionsOf(
    Math.floor(given[0]!.answer_id / 1000),
  )) {
    const own = given.filter((one) => answers.some(({ answer_id }) => answer_id === one.answer_id));
    for (const one of own) rest.delete(one);
    const texts = own.flatMap(({ answer }) => (answer ? [String(answer)] : []));
    const isAllowed = (text: string) =>
      answers[0]!.answer
        ? answers.some(({ answer }) => answer === text)
        : text.length >= min && text.length <= max;
    if ((required && !texts.length) || !texts.every(isAllowed)) throw strangeAnswer();
  }
  if (rest.size) throw strangeAnswer();
}

/** Questions that the backend asks, and whose answers several features save. */
export const surveyOperations: Operations = {
  'POST survey/getQuestionSurvey': ({ body }: Call<{ survey_type_id: number; index_module?: number }>) =>
    rowsOf(body.survey_type_id, body.index_module ?? 0),
  ...signedIn({
    'POST survey/save_answers': (me, { body }: Call<{ answer: Answer[] }>, { communities }) => {
      const programme = communities.find((one) => one.preregistration === body.answer[0]?.answer_id);
      if (programme) me.preregistrations.push(programme.preregistration!);
      else checkAnswers(body.answer);
      return {};
    },
  }),
};
