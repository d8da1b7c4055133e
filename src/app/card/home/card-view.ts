import { type CardRecord, CardStatus } from '@core/backend/card/card.types';
import type { CardTab } from '@core/navigation/pages/card';
import { CARD_KINDS } from './card-kinds';

/** What stands below a card: the way to a new one, its delivery, what can be done with it, or its lock. */
type CardView = 'offer' | 'requested' | 'actions' | 'locked' | 'nothing';

export function cardView(tab: CardTab, card?: CardRecord): CardView {
  switch (card?.card_status_id) {
    case undefined:
    case CardStatus.CANCELLED:
      return 'offer';
    case CardStatus.ACTIVE:
    case CARD_KINDS[tab].coming:
      return 'actions';
    case CardStatus.LOCKED:
      return 'locked';
    case CardStatus.REQUESTED:
      return tab === 'physical' ? 'requested' : 'nothing';
    default:
      return 'nothing';
  }
}
