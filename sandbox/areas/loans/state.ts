import type { Start } from '../../world.ts';

export type LoansState = object;

export const loansState: Start<LoansState> = () => ({});
