import { homePage } from '../page';

export const QUIB = homePage('quib');
export const INVITE = homePage('shared-social');
export const GOALS = homePage('goal-list');
/** What a goal is, for who has none, or one of the older kind. */
export const GOAL = homePage<{ goal_id: number | string; action: 'create' | 'update' }>('goal');
export const GOAL_DETAIL = homePage<{ goal_id: number | string; action: 'detail'; back?: 'list' }>(
  'goal/goal-detail',
);
export const POCKETS = homePage('pocket-list');
/** For who has no pocket yet. */
export const FIRST_POCKET = homePage<{ back?: 'back' }>('pocket-first');
