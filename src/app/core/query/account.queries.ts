import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { AccountType, AvailableBalance, UserDocument, UserInfo } from '../backend/account/account.types';
import { ApiContext } from '../backend/client/http-payload.interceptors';
import { asList, needed, unlessRefused } from '../backend/client/readers';
import type { Balance } from '../backend/money/money.types';
import type { PocketBalance } from '../backend/savings/pocket.types';
import type { AvatarInfo } from '../backend/savings/quib.types';
import { figure, type QueryDefinition, untilKnown } from './query';
import { type QueryKey, QueryKeys } from './query-keys';

/** Fetched once in a session. */
const once = { staleTime: Infinity };

/** What is known of the signed-in customer. */
@Injectable({ providedIn: 'root' })
export class AccountQueries {
  private readonly http = inject(HttpClient);

  userInfo = () =>
    this.query(QueryKeys.UserInfo, '/settings/getUser', needed<UserInfo>, {
      ...once,
      ...untilKnown,
    });
  userAccount = () =>
    this.query(
      QueryKeys.UserAccounts,
      '/quib/getAvatarInfo',
      (list) => asList<AvatarInfo>(list)[0] ?? null,
      once,
    );
  accountId = () =>
    this.query(QueryKeys.UserBalance, '/money/balance', ({ account_id }: Balance) => ({ account_id }), once);
  userId = () =>
    this.query(QueryKeys.UserUuid, '/money/balance', ({ account_id }: Balance) => account_id, once);
  userVaults = () =>
    this.query(QueryKeys.UserVaults, '/pockets/money/GetPocketsUsersBalances', asList<PocketBalance>, {
      refetchOnWindowFocus: true,
    });
  userTotalBalance = () => this.query(QueryKeys.UserTotalBalance, '/money/balance', needed<Balance>, figure);
  userAvailableBalance = () =>
    this.query(
      QueryKeys.UserAvailableBalance,
      '/pockets/money/availablebalance',
      needed<AvailableBalance>,
      figure,
    );
  userTypeAccount = () =>
    this.query(
      QueryKeys.UserTypeAccount,
      '/ordinaryRegister/typeAccounts',
      (answer: { type_account_ordinary?: boolean } | null): AccountType =>
        answer?.type_account_ordinary ? 'ordinary' : 'simplified',
      once,
    );
  userDocument = () => this.query(QueryKeys.UserDocument, '/users/get_document', needed<UserDocument>, once);

  private query<Answer, Value>(
    key: QueryKey,
    path: string,
    read: (answer: Answer) => Value,
    options?: Partial<QueryDefinition<Value>>,
  ): QueryDefinition<Value> {
    const queryFn = async () =>
      read(unlessRefused(await firstValueFrom(this.http.get<Answer>(path, { context: ApiContext }))));
    return { queryKey: [key], queryFn, ...options };
  }
}
