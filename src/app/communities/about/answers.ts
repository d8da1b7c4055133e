import type { CommunityFaqItem } from '@core/backend/savings/pocket.types';

/** Category by category, each under its latest name; whatever belongs to none is not for customers. */
export function byCategory(items: CommunityFaqItem[]): CommunityFaqItem[] {
  const names = new Map(items.map(({ category_id, category_name }) => [category_id, category_name]));
  return items
    .filter(({ category_id }) => Number.isInteger(category_id) && category_id >= 0)
    .sort((one, other) => one.category_id - other.category_id)
    .map((item) => ({ ...item, category_name: names.get(item.category_id)! }));
}
