import { join, type Operations } from '../../operations.ts';
import { applicationOperations } from './application.ts';
import { servicingOperations } from './servicing.ts';

export const loanOperations: Operations = join(servicingOperations, applicationOperations);
