/*
 * Checks how a question is judged and how answers are turned into rows to save. The questions come
 * from `questionControls`, the same function that the application has for them, and are then
 * adjusted for each case.
 */
import { type QuestionBase, questionControls } from '@core/backend/loans/questions';
import { answersOf, faultOf } from './dynamic-form';

/**
 * Gives the ids 70, 71 and 72 for "Uno", "Dos" and "Tres".
 */
const answers = ['Uno', 'Dos', 'Tres'].map((answer, at) => ({ answer_id: 70 + at, answer }));
const kinds = { password: 4, text: 5, number: 6, mail: 7, date: 8, tick: 1, radio: 2, select: 3 };

/**
 * `more` is spread last, so a case can override what `questionControls` made, such as `required`
 * or `value`.
 */
const asked = (kind: keyof typeof kinds, more: Partial<QuestionBase> = {}): QuestionBase => ({
  ...questionControls([
    {
      question_id: 1,
      question: '¿Qué?',
      question_type_id: 1,
      field_type_id: kinds[kind],
      required: 1,
      error_required: 'Falta',
      answers,
    },
  ])[0]!,
  ...more,
});

// Each row holds a name, a question and the expected fault, undefined for none. An empty optional
// field passes even with a minimum of 3, because emptiness is judged before length.
it.each<[string, QuestionBase, string | undefined]>([
  ['nothing typed', asked('text'), 'Falta'],
  ['nothing typed where nothing has to be', asked('text', { required: false, min: 3 }), undefined],
  [
    'too few digits',
    asked('number', { value: '12', min: 3 }),
    'Debe tener al menos 3 caracteres de longitud',
  ],
  ['enough digits', asked('number', { value: '123', min: 3 }), undefined],
  ['no choice among several', asked('select', { isMultiple: true, value: [] }), 'Falta'],
  ['a choice', asked('select', { value: 71 }), undefined],
  ['no tick, which is never demanded', asked('tick'), undefined],
  ['half an address', asked('mail', { value: 'ana@' }), 'Debe ingresar un correo electrónico valido'],
  ['an address', asked('mail', { value: 'ana@correo.co' }), undefined],
  ['no reason of its own', asked('radio', { error_required: null }), 'Este campo es requerido'],
])('judges %s', (_, question, fault) => expect(faultOf(question)).toBe(fault));

it('saves what was chosen by its words, and several choices each under its own id', () => {
  // Chosen against the order of the options, to show that the rows follow the order of choice.
  const several = asked('select', { isMultiple: true, value: [72, 70] });
  const modules = [
    { title: '', questions: [asked('select', { value: 71 }), several] },
    {
      title: '',
      questions: [asked('text', { value: 'Ana' }), asked('date'), asked('radio', { value: 'Dos' })],
    },
  ];
  // Alike in both ways of saving, as these are no select boxes: the value goes out as it is, and
  // the unanswered date still gets its row.
  const ends = [
    { answer_id: 70, answer: 'Ana' },
    { answer_id: 70, answer: undefined },
    { answer_id: 70, answer: 'Dos' },
  ];
  // The single choice 71 is saved as its words, "Dos", under the question's key 70 and not under
  // 71.
  const one = { answer_id: 70, answer: 'Dos' };
  expect(answersOf(modules, 'messy')).toEqual([
    one,
    { answer_id: 72, answer: 'Tres' },
    { answer_id: 70, answer: 'Uno' },
    ...ends,
  ]);
  // "ordered" saves the chosen options whole, with key and words, in one row under the question's
  // key.
  const both = [
    { key: 72, value: 'Tres' },
    { key: 70, value: 'Uno' },
  ];
  expect(answersOf(modules, 'ordered')).toEqual([one, { answer_id: 70, answer: both }, ...ends]);
});
