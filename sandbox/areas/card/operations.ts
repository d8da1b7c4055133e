import { type Operations, signedIn } from '../../operations.ts';

export const cardOperations: Operations = signedIn({
  'GET debitcards/list': ({ cards }) => cards,
});
