import { join, type Operations } from '../../operations.ts';
import { keyOperations } from './keys.ts';
import { keyTransfers } from './transfers.ts';

export const brebOperations: Operations = join(keyOperations, keyTransfers);
