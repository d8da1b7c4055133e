import type { GoalRecord, VaultId, VaultRecord } from '../../backend/savings/pocket.types';
import { homePage } from '../page';

export const QUIB = homePage('quib');
export const INVITE = homePage('shared-social');
/** What the points of the piggy buy. */
export const REWARDS = homePage('quib/quib-redem');

export const POCKETS = homePage('pocket-list');
/** For who has no pocket yet; "home" when they have just left the last one. */
export const FIRST_POCKET = homePage<{ back?: 'back' | 'home' }>('pocket-first');
/** One of ours, or a photo of the customer's own, which has neither address nor id. */
export interface PocketImageChoice {
  avatar: string;
  avatar_id: number;
  /** The name of the picture, or the photo as Base64. */
  imagen_name: string;
  checked: boolean;
}
export const NEW_POCKET = homePage('pocket-crear');
export const POCKET_PICTURE = homePage<{ vault_name: string }>('pocket-seleccion-imagen');
export const POCKET_CONFIRMATION = homePage<{
  vault_name: string;
  selected_avatar: PocketImageChoice;
  /** Whether the picture is a photo. */
  type: boolean;
}>('pocket-seleccion-imagen-confirmacion');

/** The pocket or community that a goal lies in; others have neither. */
export interface GoalPlace {
  community?: VaultRecord;
  type_vault?: 'community' | 'vault';
}

export const GOALS = homePage('goal-list');
/** What a goal is, for who has none, or one of the older kind. */
export const FIRST_GOAL = homePage<{ goal_id: number | string; action: 'create' | 'update' }>('goal');
export const GOAL_DETAIL = homePage<
  GoalPlace & { goal_id: number | string; action: 'detail'; back?: 'list' }
>('goal/goal-detail');
/** The same page, also for goals in pockets and communities. */
export const VAULT_GOAL_DETAIL = homePage<GoalPlace & { goal_id: number | string; back?: 'list' }>(
  'goal-detail-community',
);

/** "expired" gives a goal a new date, "update" makes one of today's out of an older one. */
export type GoalFormAction = 'create' | 'edit' | 'expired' | 'update';
interface GoalFormGiven extends GoalPlace {
  action: GoalFormAction;
  /** What is changed; of an older goal only the id is known. */
  goal?: GoalRecord;
  goal_id?: number | string;
  back?: 'list';
}
export const GOAL_FORM = homePage<GoalFormGiven>('goal-create-edit-community');
/** The same page, from the introduction. */
export const FIRST_GOAL_FORM = homePage<GoalFormGiven>('goal/goal-create');

export const VAULT_GOALS = homePage<
  GoalPlace & {
    /** The look of a store. */
    isBazar?: boolean;
  }
>('goal-list-community');
export const GOAL_HISTORY = homePage<{ community?: VaultRecord }>('goal-list-community/goal-history');
/** What the customer and the partner pay of a product. */
export const GOAL_COSTS = homePage<{ community?: VaultRecord; goal: GoalRecord; id_address: VaultId }>(
  'goal-list-community/goal-costs',
);
