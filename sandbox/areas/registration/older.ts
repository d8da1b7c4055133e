import type { Call, Operations } from '../../operations.ts';
import { checkFreeDocument, checkFreeEmail, need } from '../../personal-data.ts';

/** The older road: a photographed identity card of a minor, and questions about public office. */
export const olderRegistrationOperations: Operations = {
  'POST signup/barcode': ({ body }: Call<string>) =>
    Response.json(
      body.startsWith('data:image/')
        ? { status: 'ok', data: { birthDay: '2010-05-20', documentId: '1122000333' } }
        : { status: 'error', errorCode: '1770' },
    ),

  /** The only answer without a body. */
  'POST signup/verifyDocument': ({ body }: Call<{ document_number: string }>, world) => {
    need(body, 'document_id', 'document_number');
    checkFreeDocument(body.document_number, world);
    return new Response();
  },

  'POST signup/documentvalidator': ({ body }: Call<object>) => {
    need(body, 'document_number', 'birth_date');
    return {
      first_name: 'SOFIA',
      second_name: '',
      first_last_name: 'MU&#209;OZ',
      second_last_name: 'PE&#209;A',
    };
  },

  'POST signup/verifyEmail': ({ body }: Call<{ email: string }>, world) => {
    need(body, 'email');
    checkFreeEmail(body.email, world);
    return { status: true };
  },
};
