import { type Call, checkPin, type Operations, signedIn } from '../../operations.ts';

export const cardOperations: Operations = signedIn({
  'GET debitcards/list': ({ cards }) => cards,
  /** A wrong PIN leaves the session alone. */
  'POST debitcards/verifytavlopin': (me, { body }: Call<{ pin: string }>) => {
    checkPin(me, body.pin, 403);
    return true;
  },
});
