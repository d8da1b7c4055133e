import { type Operations, signedIn } from '../../operations.ts';

export const loanOperations: Operations = signedIn({});
