import { type Operations, signedIn } from '../../operations.ts';

export const communityOperations: Operations = signedIn({});
