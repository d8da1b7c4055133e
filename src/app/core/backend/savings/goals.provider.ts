import { inject, Injectable } from '@angular/core';
import { StorageKeys, StorageProvider } from '../../session/storage.provider';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList, statusFlag } from '../client/readers';

interface CurrentGoal {
  goal_id: string;
  goal_value: number;
  current_balanse: number;
}

/** The older savings goals, one for each customer. */
@Injectable({ providedIn: 'root' })
export class GoalsProvider {
  private readonly api = inject(ApiProvider);
  private readonly storage = inject(StorageProvider);

  getGoal = () => this.api.ask<CurrentGoal>('pockets/getgoal', TOKEN);

  /** The device keeps the categories once it has them. */
  async getGoalCategories(): Promise<unknown[]> {
    const stored = await this.storage
      .get(StorageKeys.GoalCategories)
      .then(JSON.parse)
      .catch(() => []);
    if (asList(stored).length) return asList(stored);
    const categories = asList(await this.api.ask('goals/getGoalCategories'));
    await this.storage.set(StorageKeys.GoalCategories, categories);
    return categories;
  }
  getHistoricalGoal = (goal_id: string) =>
    this.api.POST<unknown>('goals/getHistoricalGoal', { goal_id }, TOKEN);
  getCurrentGoalValue = () => this.api.ask<unknown>('goals/getCurrentGoalValue', TOKEN);
  setGoal = async (goal: object) => statusFlag(await this.api.POST('goals/setGoal', goal, TOKEN));
  updateGoal = (goal: object) => this.api.POST<unknown>('goals/updateGoal', goal, TOKEN);
  getAccomplishedGoal = async () => asList(await this.api.GET('goals/getAccomplishedGoal', TOKEN));
  share = async () => statusFlag(await this.api.GET('goals/shareGoal', TOKEN));
}
