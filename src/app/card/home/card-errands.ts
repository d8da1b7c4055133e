/*
 * Turns an errand chosen for a card into a tracked event and a move to the matching page, with the
 * parameters that page takes. It keeps no state: tab and cards come with each call.
 */
import { inject, Injectable } from '@angular/core';
import type { OwnCards } from '@core/backend/card/own-cards';
import { Tracker } from '@core/device/tracker';
import { Moves } from '@core/navigation/moves';
import {
  activationOf,
  CANCEL_CARD,
  CARD_LIMITS,
  CARD_PIN,
  cardHome,
  type CardTab,
  LOCK_CARD,
} from '@core/navigation/pages/card';
import { CARD_KINDS } from './card-kinds';

export type CardErrand = 'cancel' | 'lock' | 'limits' | 'pin' | 'activate';

/** Opens the page on which something is done with a card. */
@Injectable({ providedIn: 'root' })
export class CardErrands {
  private readonly moves = inject(Moves);
  private readonly tracker = inject(Tracker);

  run(errand: CardErrand, tab: CardTab, own: OwnCards, quantityOfCards: number): Promise<boolean> {
    // For the physical tab type is 'physic' and event is 'Physical', so cancelling there tracks
    // Select_Cancel_Physical_Visa.
    const { type, event, purchases: operationId } = CARD_KINDS[tab];
    const { digitalCard, physicCard } = cardHome(own, tab);
    const cards = { digitalCard, physicCard };
    const count = (what: string) => this.tracker.track({ analytics: `Select_${what}_${event}_Visa` });
    switch (errand) {
      case 'cancel':
        count('Cancel');
        return this.moves.open(CANCEL_CARD, { type, quantityOfCards, ...cards });
      case 'lock':
        count('Block');
        return this.moves.open(LOCK_CARD, { type, ...cards });
      case 'limits':
        count('Change_Limits');
        // The limits page gets no cards, only the purchase operation of the tab.
        return this.moves.open(CARD_LIMITS, { operationId });
      case 'pin':
        count('Change_Pin');
        return this.moves.open(CARD_PIN, { ...cards, from: 'visa' });
      // The caller must pass a physical card for this errand; the exclamation mark silences the
      // compiler and checks nothing at runtime.
      case 'activate':
        count('Activate');
        // Only a card that has arrived can be activated.
        return this.moves.open(activationOf(own.physical!), cards);
    }
  }
}
