import type { Start } from '../../world.ts';

export type CommunitiesState = object;

export const communitiesState: Start<CommunitiesState> = () => ({});
