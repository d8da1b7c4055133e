interface QuestionAnswer {
  answer_id: number | string;
  answer: string | null;
  answer_type?: number;
  weight?: number;
}

/** A question as the backend asks it. */
export interface DynamicQuestion {
  question_id: number | string;
  question: string;
  /** What is typed or chosen is saved under the id of the first answer. */
  answers?: QuestionAnswer[] | null;
  question_type_id: number;
  question_order?: number | null;
  required: boolean | number;
  field_type_id: number;
  error_required?: string | null;
  /** In characters; 0 sets no bound. */
  min?: number | null;
  max?: number | null;
  regx?: string | null;
  title_module?: string;
  /** On the questions of the first module. */
  count_modules?: number;
}

type QuestionControl =
  'selectbox' | 'textbox' | 'datebox' | 'numberbox' | 'radiobox' | 'checkbox' | 'emailbox' | 'phonebox';

/** A question as the forms render it. */
export interface QuestionBase {
  controlType: QuestionControl;
  /** The id of the first answer, or that of a question without answers. */
  key: number | string;
  label: string;
  value?: unknown;
  type: string;
  order: number;
  required: boolean;
  isMultiple: boolean;
  error_required: string | null;
  options: { key: number | string; value: string | null }[];
  min: number | null;
  max: number | null;
}

export const formatToOptionsSelect = (answers: QuestionAnswer[]): QuestionBase['options'] =>
  answers.map(({ answer_id, answer }) => ({ key: answer_id, value: answer }));

/** Bounds that no text can keep would lock the form: then only the lower one holds. */
function bounds({ min, max }: DynamicQuestion): Pick<QuestionBase, 'min' | 'max'> {
  const least = Math.max(min ?? 0, 0);
  return { min: least || null, max: max && max > 0 && max >= least ? max : null };
}

type Control = Partial<QuestionBase> & Pick<QuestionBase, 'controlType'>;
type Answered = DynamicQuestion & { answers: QuestionAnswer[] };

/** What each `field_type_id` becomes. */
const CONTROLS: Record<number, (question: Answered) => Control> = {
  1: ({ answers, question_type_id }) =>
    answers.length === 1 || question_type_id === 1
      ? { controlType: 'checkbox' }
      : { controlType: 'selectbox', isMultiple: true, options: formatToOptionsSelect(answers) },
  2: ({ answers }) => ({ controlType: 'radiobox', type: 'radio', options: formatToOptionsSelect(answers) }),
  3: ({ answers, question_type_id }) => ({
    controlType: 'selectbox',
    isMultiple: question_type_id === 2,
    options: formatToOptionsSelect(answers),
  }),
  4: (question) => ({ controlType: 'textbox', type: 'password', value: '', ...bounds(question) }),
  5: (question) => ({ controlType: 'textbox', type: 'text', value: '', ...bounds(question) }),
  6: (question) =>
    question.regx === 'phone'
      ? { controlType: 'phonebox', type: 'tel', ...bounds(question) }
      : { controlType: 'numberbox', type: 'text', ...bounds(question) },
  7: () => ({ controlType: 'emailbox', type: 'email' }),
  8: () => ({ controlType: 'datebox', type: 'date' }),
};

const control = (options: Control): QuestionBase => ({
  key: '',
  label: '',
  type: '',
  order: 1,
  required: false,
  isMultiple: false,
  error_required: null,
  options: [],
  min: null,
  max: null,
  ...options,
});

/** The controls of a form in their order; questions of an unknown kind have none. */
export const questionControls = (questions: DynamicQuestion[]): QuestionBase[] =>
  questions
    .flatMap((question) => {
      const answers = question.answers ?? [];
      const kind = CONTROLS[question.field_type_id]?.({ ...question, answers });
      if (!kind) return [];
      const { question: label, question_order, required, error_required } = question;
      return control({
        key: answers[0]?.answer_id ?? question.question_id,
        label,
        order: question_order ?? 1,
        required: !!required,
        error_required: error_required ?? null,
        ...kind,
      });
    })
    .sort((one, other) => one.order - other.order);

/** One check box for each answer. */
export const formatToOptionsCheckbox = (answers: QuestionAnswer[]): QuestionBase[] =>
  answers.map(({ answer_id, answer, weight }, at) =>
    control({ controlType: 'checkbox', key: answer_id, label: answer ?? '', order: weight ?? at + 1 }),
  );
