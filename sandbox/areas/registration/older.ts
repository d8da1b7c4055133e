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
};
