/** What a vault is: a pocket of the customer's own, or a kind of community. */
export const VaultType = {
  ALLY: 3,
  POCKET: 4,
  BAZAR: 5,
  CRYPTO: 6,
  CREDIT: 7,
  /** Money cannot be taken out of it. */
  WITHOUT_WITHDRAWAL: 8,
} as const;

/** Numbers; as text where a page has them from its address. */
export type VaultId = number | string;

/** The one object behind pockets and communities. It travels whole between pages; not every answer fills all of it. */
export interface VaultRecord {
  /** Also the `pocket_id` of money operations. */
  vault_id: VaultId;
  type_vault: number;
  /** `type_vault` in the lists of communities not yet joined. */
  vault_type?: number;
  name_vault: string;
  logo?: string;
  image_vault?: string | null;
  first_color?: string;
  second_color?: string;
  /** The colours in the details of a community not yet joined. */
  first_color_vault?: string;
  second_color_vault?: string;
  balance?: number;
  balance_total?: number;
  count_goals?: number;
  goal_balance?: number;
  /** 3 on a crypto partner's vault: the registration there is not active yet. */
  vault_status?: number;
  vault_status_desc?: string;
  general_description?: string;
  internal_description_vault?: string;
  main_features?: string;
  provider_id?: string | number;
  segments_id?: unknown;
  redirect_url?: string;
  survey_list?: SurveyRef[];
  message?: string;
  quota?: number;
  quota_available?: number;
  /** Only customers on the community's list may join; `user_exist_list` says whether this one is on it. */
  restrictive?: boolean;
  user_exist_list?: boolean;
  isconfama?: boolean;
  survey_id?: number;
  survey_user_status?: unknown;
}

export interface SurveyRef {
  survey_id: number;
  survey_title: string;
  short_description: string;
  survey_imagen: string;
  /** 1: still to be taken; 2 and 3: taken. */
  survey_status_user_id: number;
  tooltip?: string;
}

export interface VaultList {
  list_Vaults_items: VaultRecord[];
  total_vault: number;
}

/** One origin of a payment. */
export interface PocketBalance {
  /** Empty for the main balance. */
  pocket_id: VaultId | null;
  vault_id?: VaultId;
  vault_name: string;
  balance: number;
  logo: string;
}

export const GoalType = {
  ORDINARY: 1,
  /** Of a community's marketplace. */
  PRODUCT: 4,
  /** A product of which the partner may pay a part. */
  DEAL: 5,
} as const;

export const GoalStatus = { REACHED: 2, EXPIRED: 4 } as const;

export interface GoalRecord {
  goal_id: number;
  name_goal: string;
  value: number;
  balance: number;
  limit_date: string;
  goal_missing_days: number;
  daily_fill: number;
  category_id: number | string;
  category_name: string;
  subcategory_id: number | string;
  subcategory: string;
  /** The picture of the category. */
  hash: string;
  /** A `GoalStatus`; anything else is on its way. */
  status: number;
  /** A `GoalType`. */
  type_goal: number;
  /** The percentage that the partner pays. */
  savings_value: number | null;
  /** 1 a postal address, else an e-mail address. */
  type_address: number;
  balance_date: string;
}

export interface GoalListItem {
  goal_id: number;
  goal_name: string;
  category_name: string;
  Subcategory_name: string;
  category_image: string;
  goal_saving: number;
  goal_totalbalance: number;
  /** 1 current, 2 reached and kept. */
  goal_status: number;
}

export interface AchievedGoal {
  goal_id: number;
  name_goal: string;
  category_name: string;
  subcategory: string;
  balance_date: string;
  category_image: string;
  balance: number;
}

export const GoalExistenceStatus = {
  NEW: 'TIENE META NUEVA',
  OLD: 'TIENE META ANTIGUA',
  NONE: 'NO TIENE META',
} as const;

export interface GoalExistence {
  goal_status: string;
  goal_id?: number;
}

export interface GoalCategory {
  category_id: number;
  description: string;
  hash: string;
}

export interface GoalSubcategory {
  subcategory_id: number;
  description: string;
}

export interface GoalForm {
  goal_id: number | string | null;
  goal_description: string;
  goal_category_id: number | string;
  goal_value: number;
  goal_limit_date: string;
  pocket_id: VaultId | null;
  goal_subcategory_id: number | string;
}

/** A goal for a product of a community's marketplace. */
export interface CommunityGoalForm extends GoalForm {
  product_id: number | string;
  goal_user_id: string;
  limit_date_cosaving: string | null;
  limit_date_deal: string | null;
  order_id: number | string;
  savings_value: number | null;
  deal_value: number | null;
  data_order: string;
}

export interface GoalMoney {
  goal_id: number;
  pocket_id: VaultId | null;
  value: number;
}

export interface PocketMoney {
  pocket_id: VaultId;
  value: number;
}

export interface MarketplaceOrder {
  providerId: string | number;
  data_order: unknown;
  pin: string;
  pocket_id: VaultId | null;
  total_price: number;
}

export interface PurchaseResult {
  /** The operation number. */
  secuences?: string | number;
  corresponsal_name?: string;
}

export interface VaultActivation {
  /** Null creates a pocket, which needs a name and a picture. */
  vault_id: VaultId | null;
  accept_terms_data: boolean;
  accept_terms_vault: boolean;
  image_vault: string | null;
  name_vault: string | null;
}

export interface PocketAvatar {
  avatar: string;
  avatar_id: number;
  imagen_name: string;
}

export interface CommunityAward {
  value: number;
  date_transaction: string;
}

export interface CommunityFaqItem {
  category_id: number;
  category_name: string;
  Question: string;
  answer: string;
}

export interface ActivityQuery {
  user_id: string;
  page_number: number;
  items_per_page: number;
  busqueda: string | number | null;
  type_query: number;
}

export interface ActivityItem {
  date_transation: string;
  type_query: number;
  type_activite: string;
  value: number;
  name_vault: string;
  name_goal: string;
}

export interface ActivityHistory {
  list_transation_item: ActivityItem[];
  total_records: number;
}
