import type { CardTab } from '@core/navigation/pages/card';
import { cardView } from './card-view';

it.each<[CardTab, number | undefined, string]>([
  ['digital', undefined, 'offer'],
  ['digital', 1, 'actions'],
  ['physical', 2, 'offer'],
  ['digital', 4, 'nothing'],
  ['physical', 6, 'requested'],
  ['digital', 7, 'locked'],
  ['digital', 9, 'actions'],
  ['physical', 9, 'nothing'],
  ['digital', 10, 'nothing'],
  ['physical', 10, 'actions'],
])('shows below the %s card with the status %s: %s', (tab, card_status_id, view) => {
  const card = card_status_id && { card_id: 1, card_type_id: 1, card_status_id };
  expect(cardView(tab, card || undefined)).toBe(view);
});
