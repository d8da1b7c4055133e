import { inject, Injectable } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { type GoalListItem, type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import type { GoalPlace } from '@core/navigation/pages/savings';
import { HomeQueries } from '@core/query/home.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { SavingsQueries } from '@core/query/savings.queries';

/** What the pages of a vault's goals are given. */
export const placeIn = (vault: VaultRecord): GoalPlace => ({
  community: vault,
  type_vault: vault.type_vault === VaultType.ALLY ? 'community' : 'vault',
});

/** Goals themselves do not say in which pocket or community they lie. */
@Injectable({ providedIn: 'root' })
export class GoalPlaces {
  private readonly queries = inject(QUERY_CLIENT);
  private readonly home = inject(HomeQueries);
  private readonly savings = inject(SavingsQueries);

  /** Empty for one outside of them; a failure where that cannot be learnt. */
  async find(wanted: number): Promise<GoalPlace> {
    const vaults = await this.queries.fetchQuery(this.home.vaults());
    const lists = vaults.map(({ vault_id }) => this.queries.fetchQuery(this.savings.goals(vault_id)));
    const goals = await Promise.all(lists.map((list) => list.catch(noneUnlessEnded)));
    const vault = vaults.find((_, at) => goals[at]!.some(({ goal_id }) => goal_id === wanted));
    if (vault) return placeIn(vault);
    // It may lie in one that could not be read.
    await Promise.all(lists);
    return {};
  }
}

function noneUnlessEnded(failure: unknown): GoalListItem[] {
  if (failure instanceof SessionEnded) throw failure;
  return [];
}
