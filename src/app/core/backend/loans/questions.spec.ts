import { type DynamicQuestion, questionControls } from './questions';

const question = (fields: Partial<DynamicQuestion>): DynamicQuestion => ({
  question_id: 1,
  question: '¿Cuál?',
  answers: [{ answer_id: 7, answer: 'A' }],
  question_type_id: 0,
  question_order: 1,
  required: 1,
  field_type_id: 5,
  ...fields,
});
const three = [7, 8, 9].map((answer_id) => ({ answer_id, answer: `R${answer_id}` }));

it.each<[Partial<DynamicQuestion>, object]>([
  [{ field_type_id: 1 }, { controlType: 'checkbox', key: 7, options: [] }],
  [{ field_type_id: 1, answers: three, question_type_id: 1 }, { controlType: 'checkbox' }],
  [
    { field_type_id: 1, answers: three, question_type_id: 3 },
    { controlType: 'selectbox', isMultiple: true },
  ],
  [
    { field_type_id: 3, answers: three },
    { isMultiple: false, options: { length: 3 } },
  ],
  [
    { min: 5, max: 50 },
    { controlType: 'textbox', min: 5, max: 50 },
  ],
  [
    { min: 10, max: 10 },
    { min: 10, max: 10 },
  ],
  [
    { min: 10, max: 5 },
    { min: 10, max: null },
  ],
  [
    { min: 0, max: 0 },
    { min: null, max: null },
  ],
  [{ max: 50 }, { min: null, max: 50 }],
  [
    { field_type_id: 6, regx: 'phone', min: 7, max: 10 },
    { controlType: 'phonebox', min: 7, max: 10 },
  ],
  [
    { field_type_id: 6, min: 10, max: 5 },
    { controlType: 'numberbox', min: 10, max: null },
  ],
])('makes of %j a control with %j', (fields, control) => {
  expect(questionControls([question(fields)])).toMatchObject([control]);
});

it('orders the controls, and leaves out only what it cannot ask', () => {
  const controls = questionControls([
    question({ question: 'c', question_order: 2 }),
    question({ question: 'd', question_order: 2 }),
    question({ question: 'a', question_order: undefined }),
    question({ question: 'b', question_id: 2, answers: undefined }),
    question({ field_type_id: 9 }),
  ]);
  expect(controls.map(({ label, key }) => [label, key])).toEqual([
    ['a', 7],
    ['b', 2],
    ['c', 7],
    ['d', 7],
  ]);
});
