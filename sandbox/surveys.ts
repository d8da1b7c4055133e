import { type Call, type Operations, refuse } from './operations.ts';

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

const ANSWERS = new Set(
  Object.entries(SURVEYS).flatMap(([type, modules]) =>
    modules.flatMap((_, module) =>
      rowsOf(Number(type), module).flatMap(({ answers }) => answers.map(({ answer_id }) => answer_id)),
    ),
  ),
);

/** Questions that the backend asks, and whose answers several features save. */
export const surveyOperations: Operations = {
  'POST survey/getQuestionSurvey': ({ body }: Call<{ survey_type_id: number; index_module?: number }>) =>
    rowsOf(body.survey_type_id, body.index_module ?? 0),
  'POST survey/save_answers': ({ body, token }: Call<{ answer: { answer_id: number }[] }>, world) => {
    const programme = world.communities.find((one) => one.preregistration === body.answer[0]?.answer_id);
    if (programme) {
      const me = world.customers.find(({ id }) => id === world.sessions[token ?? '']);
      me?.preregistrations.push(programme.preregistration!);
      return {};
    }
    if (!body.answer.length || body.answer.some(({ answer_id }) => !ANSWERS.has(answer_id)))
      throw refuse(422, 'UNPROCESSABLE', 'Hay un problema|Una respuesta no es de esta encuesta.');
    return {};
  },
};
