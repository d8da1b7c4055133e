import { type GoalRecord, GoalType } from '@core/backend/savings/pocket.types';
import { sum } from '@core/format/money';

type Saving = Pick<GoalRecord, 'type_goal' | 'value' | 'balance' | 'savings_value'>;

const hasPartner = ({ type_goal }: Saving) => type_goal === GoalType.DEAL;

/** Whether the partner pays a part of the price. */
export const isShared = (goal: Pick<Saving, 'type_goal' | 'savings_value'>): boolean =>
  goal.type_goal === GoalType.DEAL && Number(goal.savings_value) > 0;

/** What the partner has added so far. */
export function partnerSaving(goal: Saving): number {
  const percent = (hasPartner(goal) && goal.savings_value) || 0;
  return percent < 100 ? Math.round(goal.balance * percent) / (100 - percent) : 0;
}

export const allSaving = (goal: Saving): number => sum(goal.balance, partnerSaving(goal));

/** In percent; more than 100 when there is more than the goal needs. */
export const progressOf = (goal: Saving): number =>
  goal.value ? Math.round((allSaving(goal) / goal.value) * 100) : 0;

/** What the customer still has to save. */
export function missingIn(goal: Saving): number {
  const { value, balance, savings_value } = goal;
  const partner = hasPartner(goal) ? (value * (savings_value ?? 0)) / 100 : 0;
  return Math.max(0, value - partner - balance);
}
