import type { Operations } from '../../operations.ts';

/** The older road: a photographed identity card of a minor, and questions about public office. */
export const olderRegistrationOperations: Operations = {
  'POST signup/barcode': () =>
    Response.json({ status: 'ok', data: { birthDay: '2010-05-20', documentId: '1122000333' } }),

  /** The only answer without a body. */
  'POST signup/verifyDocument': () => new Response(),

  'POST signup/documentvalidator': () => ({
    first_name: 'SOFIA',
    second_name: '',
    first_last_name: 'MU&#209;OZ',
    second_last_name: 'PE&#209;A',
  }),

  'POST signup/verifyEmail': () => ({ status: true }),

  'POST survey/getQuestionSurvey': () =>
    [
      '¿Eres una <b>Persona Expuesta Políticamente</b>?',
      '¿Eres <b>familiar cercano</b> de una Persona Expuesta Políticamente?',
    ].map((question, index) => ({
      question_id: index + 1,
      question,
      question_type_id: 2,
      question_order: index + 1,
      answers: [
        { answer_id: 10 * index + 1, answer: 'Sí', answer_type: 1 },
        { answer_id: 10 * index + 2, answer: 'No', answer_type: 2 },
      ],
    })),
};
