import { inject, Injectable } from '@angular/core';
import { captureException } from '../../native/error-tracking';
import type { AvailableBalance } from '../account/account.types';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { asList, needed, neededList, unlessRefused, withText } from '../client/readers';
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

const listIn = <Item>(answer: { list?: Item[] } | null): Item[] => asList(answer?.list);

/** An answer without its list is a failure, not an empty list. */
function withList<Item>(answer: { list?: Item[] } | null): { list: Item[] } {
  return { ...answer, list: neededList(answer?.list) };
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
  }): Promise<VaultList> => this.api.POST('pockets/getvaultswithoutuser', query, TOKEN);
  getListComminityInactive = (query: {
    search_text: string | null;
    page_number: number;
    items_per_page: number;
    id_usuario_aliado: string | null;
  }): Promise<VaultList> => this.api.POST('pockets/getlistvaults', query, TOKEN);
  /** With its id, which the pages behind need and the answer may leave out. */
  getDetailsCommunity = async (wanted: { vault_id: VaultId; user_id: string | null }) => {
    const details = unlessRefused(await this.api.POST<VaultRecord>('pockets/getvaultsdetail', wanted, TOKEN));
    return { ...needed(details), vault_id: wanted.vault_id };
  };
  getDetalleDeCofre = this.getDetailsCommunity;
  getDefaultVaultId = (): Promise<{ vault_id: VaultId }> => this.api.ask('pockets/default_by_region', TOKEN);
  getListAwards = async (vault: { pocket_id: VaultId }): Promise<CommunityAward[]> =>
    asList(unlessRefused(await this.api.POST('pockets/getpromotions', vault, TOKEN)));
  getFAQCofre = async ({ vault_id }: { vault_id: VaultId }): Promise<CommunityFaqItem[]> =>
    asList(unlessRefused(await this.api.POST('pockets/getlistFAQs', { vault_id }, TOKEN)));
  getHisorialActividades = async (query: ActivityQuery): Promise<ActivityHistory> =>
    unlessRefused(await this.api.POST('pockets/getuseractiviteshistoric', query, TOKEN));

  getListAvatars = async () => withList<PocketAvatar>(await this.api.ask('pockets/getlistavatars', TOKEN));
  /** Joins a community, or creates a pocket. */
  activarCofre = (vault: VaultActivation): Promise<unknown> =>
    this.api.POST('pockets/activevaultbyuser', vault, TOKEN);
  /** With `State_id` 2 the customer leaves. */
  abandonarCofre = (vault: { vault_id: VaultId; State_id: number }): Promise<unknown> =>
    this.api.POST('pockets/unlinkUser', vault, TOKEN);

  getTerminosCofre = async ({ vault_id }: VaultRecord): Promise<{ term_conditions?: string | null }> =>
    needed(unlessRefused(await this.api.POST('pockets/gettermconditions', { vault_id }, TOKEN)));
  /** 0 when the terms have changed and must be accepted again; an enciphered 0 arrives as a text. */
  getAcceptTerminos = async (member: { user_id: string; vault_id: VaultId }) =>
    parseInt(String(await this.api.POST('pockets/getstatustermcondition', member, TOKEN)));
  acceptTermConditions = (answer: { vault_id: VaultId; accept: 0 | 1 }): Promise<unknown> =>
    this.api.POST('pockets/accepttermconditions', answer, TOKEN);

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
      captureException(`PocketProvider.${where}`, failure);
      return undefined;
    }
  }

  /** The money outside pockets. */
  getAvailableBalance = (): Promise<AvailableBalance> =>
    this.api.ask('pockets/money/availablebalance', TOKEN);
  depositoCofre = (money: PocketMoney): Promise<unknown> =>
    this.api.POST('pockets/money/depositmoney', money, TOKEN);
  retiroCofre = (money: PocketMoney): Promise<unknown> =>
    this.api.POST('pockets/money/withdrawal', money, TOKEN);

  validateGoalExists = async (): Promise<GoalExistence> =>
    withText(await this.api.ask('pockets/validategoalexists', TOKEN), 'goal_status');
  /** The goals of a vault; those outside vaults for null. */
  getListGoalPerCommunity = async (vault: { pocket_id: VaultId | null }): Promise<GoalListItem[]> =>
    asList(unlessRefused(await this.api.POST('pockets/getgoalsactivedsaved', vault, TOKEN)));
  getDetailGoal = async (goal: { goal_id: number | string }) =>
    withList<GoalRecord>(await this.api.POST('pockets/getgoaldetails', goal, TOKEN));
  /** A goal of the older kind, for the form that renews it. */
  getDetailsGoalExists = (goal: { goal_id: number | string }): Promise<Partial<GoalRecord>> =>
    this.api.POST('pockets/getdetailsgoalexists', goal, TOKEN);
  getCategories = async () => listIn<GoalCategory>(await this.api.ask('pockets/getcategorygoals', TOKEN));
  getSubcategories = async (category: { category_id: number }) =>
    listIn<GoalSubcategory>(await this.api.POST('pockets/getsubcategorygoals', category, TOKEN));
  createUpdateGoal = (goal: GoalForm): Promise<{ goal_id: number } | null> =>
    this.api.POST('pockets/createeditgoals', goal, TOKEN);
  createGoalCommunity = (goal: CommunityGoalForm): Promise<unknown> =>
    this.api.POST('pockets/createeditgoals', goal, TOKEN);
  cancelGoal = (goal: { goal_id: number }): Promise<unknown> =>
    this.api.POST('pockets/cancelgoal', goal, TOKEN);
  depositGoal = (money: GoalMoney): Promise<unknown> =>
    this.api.POST('pockets/money/depositmoneygoal', money, TOKEN);
  withdrawalGoal = (money: GoalMoney): Promise<unknown> =>
    this.api.POST('pockets/money/withdrawalmoneygoal', money, TOKEN);
  getEnjoyGoalList = (pocket_id: VaultId | null): Promise<{ list?: AchievedGoal[] }> =>
    this.api.POST('pockets/getgoalaccomplished', { pocket_id }, TOKEN);
  enjoyGoal = (goal: {
    goal_id: number;
    type_goal: number;
    pin: string | null;
    id_address: number | string | null;
  }): Promise<PurchaseResult> => this.api.POST('pockets/accomplishedgoal', goal, TOKEN);
  savePurchaseMarketplace = (order: MarketplaceOrder): Promise<PurchaseResult> =>
    this.api.POST('pockets/save_purchases', order, TOKEN);

  getPocketByUserMerchants = (transaction: { transaction_id: string; transaction_type: string }) =>
    this.api.POST('pockets/getpocketsbyusermerchants', transaction, TOKEN);
}
