import { inject, Injectable } from '@angular/core';
import { PocketProvider } from '../backend/savings/pocket.provider';
import type { GoalListItem, VaultId } from '../backend/savings/pocket.types';
import { QuibProvider } from '../backend/savings/quib.provider';
import type { QuibUserInfo } from '../backend/savings/quib.types';
import type { QueryDefinition } from './query';
import { QueryKeys } from './query-keys';

/** What several screens show of the customer's savings. */
@Injectable({ providedIn: 'root' })
export class SavingsQueries {
  private readonly pockets = inject(PocketProvider);
  private readonly quib = inject(QuibProvider);

  /** Of a pocket or community; without one those outside of them. */
  goals = (pocket_id: VaultId | null = null): QueryDefinition<GoalListItem[]> => ({
    queryKey: [QueryKeys.Goals, pocket_id],
    queryFn: () => this.pockets.getListGoalPerCommunity({ pocket_id }),
  });
  /** The piggy's points and level. */
  quibInfo = (): QueryDefinition<QuibUserInfo> => ({
    queryKey: [QueryKeys.QuibInfo],
    queryFn: this.quib.getUserInfo,
  });
}
