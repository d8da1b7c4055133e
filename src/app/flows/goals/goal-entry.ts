import { disabled, maxLength, pattern, required, type SchemaPathTree } from '@angular/forms/signals';
import { type GoalForm, type GoalRecord, GoalType } from '@core/backend/savings/pocket.types';
import { fieldDate, fieldMoment, inBogota } from '@core/format/dates';
import { moneyText, toNumber } from '@core/format/money';
import { NoLeadingSpacePattern } from '@core/forms/no-leading-space';
import type { GoalFormAction } from '@core/navigation/pages/savings';
import { dayBounds } from '@ui/datetime/day-bounds';
import type { ChosenCategory } from './goal-category.component';

/** Of what a marketplace sells it decides name and price. */
const isProduct = (type?: number): boolean => type === GoalType.PRODUCT || type === GoalType.DEAL;

const inDays = (days: number) => fieldDate(inBogota().add(days, 'day'));

/** A goal as it is typed. */
export interface GoalEntry {
  name: string;
  limit: string;
  /** With the points of thousands. */
  value: string;
  category: ChosenCategory | null;
  subcategory: number | '';
}

/**
 * What a goal holds that is changed; a goal without a future gets a new date, and one of the older kind a
 * subcategory of today's.
 */
export function goalEntry(action?: GoalFormAction, goal?: Partial<GoalRecord>): GoalEntry {
  const { name_goal, type_goal, limit_date, category_id, category_name, subcategory_id } = goal ?? {};
  const value = toNumber(goal?.value);
  return {
    name: name_goal ?? '',
    limit: action === 'edit' && limit_date ? fieldDate(limit_date) : inDays(1),
    value: value ? moneyText(isProduct(type_goal) ? value : Math.round(value)) : '',
    category: category_id ? { category_id: Number(category_id), description: category_name ?? '' } : null,
    subcategory: subcategory_id && action !== 'update' ? Number(subcategory_id) : '',
  };
}

/** A deal has its date as well. */
export function goalRules(path: SchemaPathTree<GoalEntry>, type: () => number | undefined): void {
  const isLocked = () => isProduct(type());
  required(path.name);
  maxLength(path.name, 50);
  pattern(path.name, NoLeadingSpacePattern);
  disabled(path.name, isLocked);
  required(path.limit);
  dayBounds(path.limit, () => ({ min: inDays(1), max: fieldDate(inBogota().add(100, 'year')) }));
  disabled(path.limit, () => type() === GoalType.DEAL);
  required(path.value);
  pattern(path.value, /^[1-9](\.?\d){0,8}$/);
  disabled(path.value, isLocked);
  required(path.category);
  required(path.subcategory);
}

/** Without what does not stand in the form. What cannot be typed is sent as the goal has it. */
export function goalForm(
  entry: GoalEntry,
  goal?: Partial<GoalRecord>,
): Omit<GoalForm, 'goal_id' | 'pocket_id'> {
  const isLocked = isProduct(goal?.type_goal);
  return {
    goal_description: isLocked ? goal!.name_goal! : entry.name,
    goal_category_id: entry.category!.category_id,
    goal_value: isLocked ? toNumber(goal!.value) : Number(entry.value.replaceAll('.', '')),
    goal_limit_date: fieldMoment(entry.limit),
    goal_subcategory_id: entry.subcategory,
  };
}
