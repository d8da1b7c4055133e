import type { CommunityFaqItem } from '@core/backend/savings/pocket.types';

interface AnswerGroup {
  category_id: number;
  category_name: string;
  questions: CommunityFaqItem[];
}

/** In the order of their numbers; whatever has no such number is not for customers. */
export function byCategory(items: CommunityFaqItem[]): AnswerGroup[] {
  const groups = new Map<number, AnswerGroup>();
  for (const item of items) {
    const { category_id, category_name } = item;
    if (!Number.isInteger(category_id) || category_id < 0) continue;
    const questions = [...(groups.get(category_id)?.questions ?? []), item];
    groups.set(category_id, { category_id, category_name, questions });
  }
  return [...groups.values()].sort((one, other) => one.category_id - other.category_id);
}
