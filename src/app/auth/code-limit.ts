import type { RequestFailure } from '@core/backend/client/failure';

/** What to say when a customer has had too many codes sent; nothing for any other failure. */
export const codeLimit = (failure: unknown): string | undefined =>
  (failure as Partial<RequestFailure>).status === 406
    ? 'Has realizado 3 intentos, espera una hora e intenta nuevamente.'
    : undefined;
