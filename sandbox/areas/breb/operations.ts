import { type Operations, signedIn } from '../../operations.ts';

export const brebOperations: Operations = signedIn({});
