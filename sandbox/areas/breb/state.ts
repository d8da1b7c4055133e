import type { Start } from '../../world.ts';

export type BrebState = object;

export const brebState: Start<BrebState> = () => ({});
