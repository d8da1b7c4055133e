import { homePage } from '../page';

export const QUIB = homePage('quib');
export const INVITE = homePage('shared-social');
export const GOALS = homePage('goal-list');
export const GOAL = homePage<{ goal_id: number | string; action: 'create' | 'edit' }>('goal');
export const POCKETS = homePage('pocket-list');
/** For who has no pocket yet. */
export const FIRST_POCKET = homePage('pocket-first');
