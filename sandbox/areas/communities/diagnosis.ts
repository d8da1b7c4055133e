/*
 * Asks a customer about their money, module by module, and gives advice once all modules are
 * complete. Question and answer ids are computed from positions in MODULES, and the question
 * operation turns them back into positions. It stores each answer in me.diagnosis and follows
 * nextOf to the next question. Completeness is not stored for a module but worked out again by
 * isComplete from the answers, and only the moment when all were complete is kept, as done.
 */
import { type Call, refuse, signedIn } from '../../operations.ts';
import { DAY } from '../../time.ts';
import type { Customer, World } from '../../world.ts';

/** What a customer has answered of their community's questions about money. */
export interface Diagnosis {
  /** The chosen answer, by the question. */
  answers: Record<number, number>;
  /** When all modules were complete; they can be answered again 90 days later. */
  done?: number;
}

/** Yes or no, where no other answers are given; a no may lead past the next question. */
type Question = [text: string, answers?: string[], afterNo?: number];

interface Module {
  title: string;
  /** One of the drawings. */
  picture: string;
  colour: string;
  points: number;
  description: string;
  questions: Question[];
  advice: string;
}

const SURVEY = 4;
const YES_OR_NO = ['Sí', 'No'];

/**
 * Ids come from the order of modules, questions and answers, so moving one would give stored
 * answers another meaning.
 */
const MODULES: Module[] = [
  {
    title: 'Presupuesto',
    picture: 'report',
    colour: '#004b40',
    points: 1500,
    description: 'Cuánto entra y cuánto sale.|Qué haces con lo que te queda.',
    questions: [
      ['¿Anotas en qué gastas tu dinero?'],
      [
        '¿Qué haces cuando te queda dinero a fin de mes?',
        ['Lo ahorro', 'Me doy un gusto con los míos', 'Casi nunca me queda dinero a fin de mes'],
      ],
      ['¿Sabes cuánto necesitas para vivir un mes?'],
    ],
    advice: 'Anota durante un mes todo lo que gastas. Verás dónde se va tu dinero sin que lo notes.',
  },
  {
    title: 'Deudas',
    picture: 'document',
    colour: '#8a4b00',
    points: 800,
    description: 'Lo que debes y a quién.|Cómo lo pagas.',
    questions: [
      ['¿Tienes deudas en este momento?', YES_OR_NO, 2],
      [
        '¿Cuánto de lo que ganas se va en pagarlas?',
        ['Menos de la tercera parte', 'Casi la mitad', 'Más de la mitad'],
      ],
      ['¿Comparas antes de pedir un préstamo?'],
    ],
    advice: 'Paga primero la deuda con el interés más alto y no tomes otra hasta que termines.',
  },
  {
    title: 'Ahorro',
    picture: 'target',
    colour: '#5b3fa0',
    points: 1200,
    description: 'Para qué ahorras.',
    questions: [['¿Tienes ahorros para un imprevisto?'], ['¿Ahorras todos los meses?']],
    advice: 'Guarda cada mes un poco en un cofre aparte, hasta que te alcance para tres meses.',
  },
];

export const DIAGNOSIS_PICTURES = MODULES.map(({ picture }) => picture);

const moduleId = (at: number) => 10 * (at + 1);
/**
 * Module 1, question 2 is 202, and its answer 1 is 2021. This leaves room for 100 questions in a
 * module and ten answers to a question; more would make ids collide.
 */
const questionId = (module: number, at: number) => 100 * (module + 1) + at;
const answerId = (question: number, at: number) => 10 * question + at;
const pictureOf = ({ picture }: Module) => `/outside/diagnostico/${picture}.svg`;

/** By the number of the answer; nothing after the last question. */
function nextOf(module: number, at: number, answer: number): number | undefined {
  const { questions } = MODULES[module]!;
  const [, , afterNo = at + 1] = questions[at]!;
  // Answer 1 is the no. In "Deudas", 2001 leads from question 200 to 202, while 2000 leads to 201.
  // Without an afterNo both ways are the same, so the second of three answers has no special
  // effect.
  const next = answer === answerId(questionId(module, at), 1) ? afterNo : at + 1;
  return next < questions.length ? next : undefined;
}

/** Follows the answers from the first question. */
function isComplete({ answers }: Diagnosis, module: number): boolean {
  // A question that was skipped is never looked at, so after a no in "Deudas" only 200 and 202 are
  // needed. If the customer later changes that no to a yes, the module is incomplete until 201 has
  // an answer. Each afterNo must point forward, or this loop might not end.
  for (let at: number | undefined = 0; at !== undefined;) {
    const answer = answers[questionId(module, at)];
    if (answer === undefined) return false;
    at = nextOf(module, at, answer);
  }
  return true;
}

function stepOf(module: number, at: number) {
  const { title, questions } = MODULES[module]!;
  // The default is the very array that question_type_id is compared with below. A separate list
  // with the same two words would count as type 2.
  const [question, answers = YES_OR_NO] = questions[at]!;
  const question_id = questionId(module, at);
  return {
    question: {
      question_id,
      question,
      title_module: title,
      module_progress: `${at + 1}/${questions.length}`,
      question_type_id: answers === YES_OR_NO ? 1 : 2,
    },
    answer_list: answers.map((answer, index) => ({
      answer_id: answerId(question_id, index),
      answer,
    })),
  };
}

/** As the page of the community shows it. */
export const surveyOf = ({ diagnosis }: Customer) => ({
  survey_id: SURVEY,
  survey_title: 'Diagnóstico financiero',
  short_description: 'Conoce cómo están tus finanzas en 5 minutos.',
  survey_imagen: '/outside/diagnostico/report.svg',
  survey_status_user_id: diagnosis.done ? 2 : 1,
  tooltip:
    'Con el diagnóstico financiero conoces tus hábitos. <br><br> No se trata de calificar si estás bien o mal, <b>solo de encontrar oportunidades</b>.',
});

interface Asked {
  survey_id: number;
}

interface Answered {
  question_id: number;
  answer_id: number | null;
}

/** What is asked about the diagnosis as a whole. */
const ofSurvey =
  <Answer>(answer: (me: Customer, world: World) => Answer) =>
  (me: Customer, { body }: Call<Asked>, world: World): Answer => {
    // Checked before the wrapped function runs, so the operations made with ofSurvey need no check
    // of their own.
    if (body.survey_id !== SURVEY)
      throw refuse(409, 'NOT_FOUND', 'Hubo un problema|Esta encuesta ya no existe.');
    return answer(me, world);
  };

export const diagnosisOperations = signedIn({
  'POST survey/getsurvey': ofSurvey((me) => ({
    ...surveyOf(me),
    survey_description:
      'Responde unas preguntas sobre tu dinero, módulo por módulo.|Gana puntos con cada módulo.|Recibe recomendaciones hechas para ti.',
  })),
  'POST survey/getmodules': ofSurvey(({ diagnosis }, { now }) => ({
    completed_modules: !!diagnosis.done,
    list_modules: MODULES.map((module, at) => ({
      module_id: moduleId(at),
      module_title: module.title,
      title_long: `Hablemos de ${module.title.toLowerCase()}`,
      module_description: module.description,
      imagen_module: pictureOf(module),
      total_question: module.questions.length,
      points: module.points,
      module_progress: isComplete(diagnosis, at) ? 1 : 0,
      question_id: questionId(at, 0),
      days_left: `${diagnosis.done ? 90 - Math.floor((now() - diagnosis.done) / DAY) : 0} days`,
      background_color: module.colour,
      letter_color: '#ffffff',
      line_color: '#ffffff66',
      points_color: '#ffffff',
    })),
  })),
  /** Without an answer it only asks. */
  'POST survey/question': ({ diagnosis }, { body }: Call<Answered>, { now }) => {
    const { question_id, answer_id } = body;
    // Undoes questionId: 202 gives module 1 and position 2. An id outside the list finds no
    // question and is refused below.
    const [module, at] = [Math.floor(question_id / 100) - 1, question_id % 100];
    const asked = MODULES[module]?.questions[at] && stepOf(module, at);
    // The answer must belong to this very question, so only ids that nextOf can follow are ever
    // stored.
    if (!asked || (answer_id !== null && !asked.answer_list.some((one) => one.answer_id === answer_id)))
      throw refuse(409, 'NOT_FOUND', 'Hubo un problema|Esta pregunta ya no existe.');
    if (answer_id === null) return asked;
    diagnosis.answers[question_id] = answer_id;
    const next = nextOf(module, at, answer_id);
    if (next !== undefined) return stepOf(module, next);
    // Reached only at the end of a module, and the modules may be finished in any order. The first
    // time of completion is kept; answering again does not move it.
    if (MODULES.every((_, index) => isComplete(diagnosis, index))) diagnosis.done ??= now();
    return { question: null, answer_list: [] };
  },
  'POST survey/getresults': ofSurvey(({ diagnosis }) => ({
    module_list: diagnosis.done
      ? MODULES.map((module, at) => ({
          module_id: moduleId(at),
          icon_module: pictureOf(module),
          module_title: module.title,
          module_description: module.advice,
        }))
      : null,
  })),
});
