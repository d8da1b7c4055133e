import type { QueryClient } from '@tanstack/query-core';

export const QueryKeys = {
  UserInfo: 'user-info',
  UserAccounts: 'user-accounts',
  UserBalance: 'user-balance',
  UserUuid: 'user-uuid',
  UserVaults: 'user-vaults',
  UserDocument: 'user-document',
  UserTotalBalance: 'user-total-balance',
  UserAvailableBalance: 'user-available-balance',
  UserTypeAccount: 'user-type-account',
  Goals: 'goals',
  QuibInfo: 'quib-info',
  Contacts: 'contacts',
  ContactByPhone: 'contact-by-phone',
  HomeFeed: 'home-feed',
  HomeBackground: 'home-background',
  HomeMissions: 'home-missions',
  HomeMonthlySaving: 'home-monthly-saving',
  HomeQuibImage: 'home-quib-image',
  HomeCards: 'home-cards',
  HomeVaults: 'home-vaults',
  HomeStore: 'home-store',
  Countries: 'countries',
} as const;

export type QueryKey = (typeof QueryKeys)[keyof typeof QueryKeys];

export const invalidate = (queries: QueryClient, ...keys: QueryKey[]): Promise<unknown> =>
  Promise.all(keys.map((key) => queries.invalidateQueries({ queryKey: [key] })));

/** Asks again for what is on screen; what is asked for already is not asked for twice. */
export const refresh = (queries: QueryClient, key: QueryKey): Promise<unknown> =>
  queries.refetchQueries({ queryKey: [key], type: 'active' }, { cancelRefetch: false });

const FIGURES: readonly unknown[] = [
  QueryKeys.UserAvailableBalance,
  QueryKeys.UserTotalBalance,
  QueryKeys.UserVaults,
  QueryKeys.Goals,
  QueryKeys.QuibInfo,
  QueryKeys.HomeFeed,
  QueryKeys.HomeMissions,
  QueryKeys.HomeMonthlySaving,
  QueryKeys.HomeCards,
  QueryKeys.HomeVaults,
];

/** After money has moved, or may have: no screen shows the figures of before, even if the new ones do not come. */
export const moneyMoved = (queries: QueryClient): Promise<void> => renew(queries, FIGURES);

/** Longer than a good connection takes: until then a figure does not flicker. */
const PATIENCE = 2000;

/** Asks again for all of these names; what does not come, or not soon, is not shown as it was. */
export async function renew(queries: QueryClient, names: readonly unknown[]): Promise<void> {
  const isMeant = ({ queryKey }: { queryKey: readonly unknown[] }) => names.includes(queryKey[0]);
  const slow = setTimeout(() => {
    for (const query of queries.getQueryCache().findAll({ predicate: isMeant, fetchStatus: 'fetching' }))
      if (query.state.isInvalidated) query.setState({ data: undefined, status: 'pending' });
  }, PATIENCE);
  await queries.invalidateQueries({ predicate: isMeant });
  // A page that opened meanwhile has asked anew.
  await queries.refetchQueries({ predicate: isMeant, fetchStatus: 'fetching' }, { cancelRefetch: false });
  clearTimeout(slow);
  for (const query of queries.getQueryCache().findAll({ predicate: isMeant, fetchStatus: 'idle' })) {
    if (query.state.status === 'error') query.setState({ data: undefined });
    else if (query.state.isInvalidated) query.reset();
  }
}
