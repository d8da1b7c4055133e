import { inject, Injectable } from '@angular/core';
import { captureException } from '../../native/error-tracking';
import type { AvailableBalance } from '../account/account.types';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { BareFailure } from '../client/failure';
import { asList, pick, unlessRefused, withText } from '../client/readers';
import type {
  AchievedGoal,
  ActivityHistory,
  ActivityQuery,
  CommunityAward,
  CommunityFaqItem,
  CommunityGoalForm,
  GoalCategory,
  GoalExistence,
  GoalForm,
  GoalListItem,
  GoalMoney,
  GoalRecord,
  GoalSubcategory,
  MarketplaceOrder,
  PocketAvatar,
  PocketBalance,
  PocketMoney,
  PurchaseResult,
  VaultActivation,
  VaultId,
  VaultList,
  VaultRecord,
} from './pocket.types';

const GOAL = [
  'goal_id',
  'goal_description',
  'goal_category_id',
  'goal_value',
  'goal_limit_date',
  'pocket_id',
  'goal_subcategory_id',
] as const;
/** What a product of a marketplace adds. */
const DEAL = [
  'product_id',
  'goal_user_id',
  'limit_date_cosaving',
  'limit_date_deal',
  'order_id',
  'savings_value',
  'deal_value',
  'data_order',
] as const;

/** An answer without its list is a failure, not an empty list. */
function withList<Item>(answer: { list?: Item[] } | null): { list: Item[] } {
  if (!Array.isArray(answer?.list)) throw new BareFailure(200);
  return { ...answer, list: answer.list };
}

/** All that holds money apart from the main balance: pockets, communities, goals and their marketplace. */
@Injectable({ providedIn: 'root' })
export class PocketProvider {
  private readonly api = inject(ApiProvider);
  private readonly apiV2 = inject(ApiProviderV2);

  /** Every pocket and community of the customer. */
  getListCommunityActive = async (): Promise<VaultRecord[]> =>
    asList(unlessRefused(await this.api.POST('pockets/v1/getvaultstouser', {}, TOKEN)));
  getListComminityInactivePerUser = (query: {
    busqueda: string;
    page_number: number;
    items_per_page: number;
    user_id: string;
  }): Promise<VaultList> =>
    this.api.POST(
      'pockets/getvaultswithoutuser',
      pick(query, 'busqueda', 'page_number', 'items_per_page', 'user_id'),
      TOKEN,
    );
  getListComminityInactive = (query: {
    search_text: string | null;
    page_number: number;
    items_per_page: number;
    id_usuario_aliado: string | null;
  }): Promise<VaultList> =>
    this.api.POST(
      'pockets/getlistvaults',
      pick(query, 'search_text', 'page_number', 'items_per_page', 'id_usuario_aliado'),
      TOKEN,
    );
  getDetailsCommunity = async ({ vault_id, user_id }: { vault_id: VaultId; user_id: string | null }) =>
    unlessRefused(await this.api.POST<VaultRecord>('pockets/getvaultsdetail', { vault_id, user_id }, TOKEN));
  getDetalleDeCofre = this.getDetailsCommunity;
  getDefaultVaultId = (): Promise<{ vault_id: VaultId }> => this.api.ask('pockets/default_by_region', TOKEN);
  getListAwards = async ({ pocket_id }: { pocket_id: VaultId }): Promise<CommunityAward[]> =>
    asList(unlessRefused(await this.api.POST('pockets/getpromotions', { pocket_id }, TOKEN)));
  getFAQCofre = async ({ vault_id }: { vault_id: VaultId }): Promise<CommunityFaqItem[]> =>
    asList(unlessRefused(await this.api.POST('pockets/getlistFAQs', { vault_id }, TOKEN)));
  getHisorialActividades = (query: ActivityQuery): Promise<ActivityHistory> =>
    this.api.POST(
      'pockets/getuseractiviteshistoric',
      pick(query, 'user_id', 'page_number', 'items_per_page', 'busqueda', 'type_query'),
      TOKEN,
    );

  getListAvatars = async () => withList<PocketAvatar>(await this.api.ask('pockets/getlistavatars', TOKEN));
  /** Joins a community, or creates a pocket. */
  activarCofre = (vault: VaultActivation): Promise<unknown> =>
    this.api.POST('pockets/activevaultbyuser', vault, TOKEN);
  /** With `State_id` 2 the customer leaves. */
  abandonarCofre = ({ vault_id, State_id }: { vault_id: VaultId; State_id: number }): Promise<unknown> =>
    this.api.POST('pockets/unlinkUser', { vault_id, State_id }, TOKEN);

  getTerminosCofre = async ({ vault_id }: { vault_id: VaultId }) =>
    unlessRefused(
      await this.api.POST<{ term_conditions?: string | null }>(
        'pockets/gettermconditions',
        { vault_id },
        TOKEN,
      ),
    );
  /** 0 when the terms have changed and must be accepted again; an enciphered 0 arrives as a text. */
  getAcceptTerminos = async ({ user_id, vault_id }: { user_id: string; vault_id: VaultId }) =>
    parseInt(String(await this.api.POST('pockets/getstatustermcondition', { user_id, vault_id }, TOKEN)));
  acceptTermConditions = ({ vault_id, accept }: { vault_id: VaultId; accept: 0 | 1 }): Promise<unknown> =>
    this.api.POST('pockets/accepttermconditions', { vault_id, accept }, TOKEN);

  /** The main balance and the pockets as origins of a payment; nothing when they cannot be read. */
  getPocketsOrigin = () =>
    this.origins('getPocketsOrigin', () => this.api.ask('pockets/money/GetPocketsUsersBalances', TOKEN));
  /** Only those that may pay for an operation, when one is given. */
  getPocketsOriginV2 = ({ operation }: { operation?: number } = {}) =>
    this.origins('getPocketsOriginV2', () =>
      this.apiV2.get('pockets/money/GetPocketsUsersBalances', {
        withAuth: true,
        params: operation === undefined ? {} : { operation: String(operation) },
      }),
    );

  private async origins(where: string, read: () => Promise<unknown>): Promise<PocketBalance[] | undefined> {
    try {
      return asList(unlessRefused(await read()));
    } catch (failure) {
      captureException(failure, { where: `PocketProvider.${where}` });
      return undefined;
    }
  }

  /** The money outside pockets. */
  getAvailableBalance = (): Promise<AvailableBalance> =>
    this.api.ask('pockets/money/availablebalance', TOKEN);
  depositoCofre = ({ pocket_id, value }: PocketMoney): Promise<unknown> =>
    this.api.POST('pockets/money/depositmoney', { pocket_id, value }, TOKEN);
  retiroCofre = ({ pocket_id, value }: PocketMoney): Promise<unknown> =>
    this.api.POST('pockets/money/withdrawal', { pocket_id, value }, TOKEN);

  validateGoalExists = async (): Promise<GoalExistence> =>
    withText(await this.api.ask('pockets/validategoalexists', TOKEN), 'goal_status');
  /** The goals of a vault; those outside vaults for null. */
  getListGoalPerCommunity = async ({ pocket_id }: { pocket_id: VaultId | null }): Promise<GoalListItem[]> =>
    asList(await this.api.POST('pockets/getgoalsactivedsaved', { pocket_id }, TOKEN));
  getDetailGoal = ({ goal_id }: { goal_id: number | string }): Promise<{ list: GoalRecord[] }> =>
    this.api.POST('pockets/getgoaldetails', { goal_id }, TOKEN);
  /** A goal of the older kind, for the form that renews it. */
  getDetailsGoalExists = ({ goal_id }: { goal_id: number | string }): Promise<Partial<GoalRecord>> =>
    this.api.POST('pockets/getdetailsgoalexists', { goal_id }, TOKEN);
  getCategories = async () => withList<GoalCategory>(await this.api.ask('pockets/getcategorygoals', TOKEN));
  getSubcategories = ({ category_id }: Pick<GoalCategory, 'category_id'>) =>
    this.api.POST<{ list?: GoalSubcategory[] }>('pockets/getsubcategorygoals', { category_id }, TOKEN);
  createUpdateGoal = (goal: GoalForm): Promise<{ goal_id: number }> =>
    this.api.POST('pockets/createeditgoals', pick(goal, ...GOAL), TOKEN);
  createGoalCommunity = (goal: CommunityGoalForm): Promise<unknown> =>
    this.api.POST('pockets/createeditgoals', pick(goal, ...GOAL, ...DEAL), TOKEN);
  cancelGoal = ({ goal_id }: { goal_id: number }): Promise<unknown> =>
    this.api.POST('pockets/cancelgoal', { goal_id }, TOKEN);
  depositGoal = ({ goal_id, pocket_id, value }: GoalMoney): Promise<unknown> =>
    this.api.POST('pockets/money/depositmoneygoal', { goal_id, pocket_id, value }, TOKEN);
  withdrawalGoal = ({ goal_id, pocket_id, value }: GoalMoney): Promise<unknown> =>
    this.api.POST('pockets/money/withdrawalmoneygoal', { goal_id, pocket_id, value }, TOKEN);
  getEnjoyGoalList = (pocket_id: VaultId | null): Promise<{ list?: AchievedGoal[] }> =>
    this.api.POST('pockets/getgoalaccomplished', { pocket_id }, TOKEN);
  enjoyGoal = (goal: {
    goal_id: number;
    type_goal: number;
    pin: string | null;
    id_address: number | string | null;
  }): Promise<PurchaseResult> => this.api.POST('pockets/accomplishedgoal', goal, TOKEN);
  savePurchaseMarketplace = (order: MarketplaceOrder): Promise<PurchaseResult> =>
    this.api.POST(
      'pockets/save_purchases',
      pick(order, 'providerId', 'data_order', 'pin', 'pocket_id', 'total_price'),
      TOKEN,
    );

  getPocketByUserMerchants = (transaction: { transaction_id: string; transaction_type: string }) =>
    this.api.POST('pockets/getpocketsbyusermerchants', transaction, TOKEN);
}
