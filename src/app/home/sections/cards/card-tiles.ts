import { type CardRecord, CardStatus } from '@core/backend/card/card.types';
import type { OwnCards } from '@core/backend/card/own-cards';
import { pickCards } from '@core/backend/card/own-cards';
import { formatDate } from '@core/format/dates';
import type { CardTab } from '@core/navigation/pages/card';
import { type CardData, HIDDEN_CARD } from '@flows/card/card-actions';
import type { CardTileInfo } from '../../card-tile/card-tile';

/** What a tap on a tile asks for. */
type CardWish = 'reveal' | 'hide' | 'unlock' | 'activate' | 'renew' | 'offer' | 'open';

export interface CardTile extends CardTileInfo {
  /** The card that it is about. */
  tab: CardTab;
  wish: CardWish;
}

/** While any card has it, the physical one is not shown. */
const PHYSICAL_HIDDEN = 4;

const OFFER: CardTile = {
  type: 'normal-booth',
  text: 'Activa tu tarjeta Visa Tavlo para que puedas disfrutar de tus ahorros.',
  tab: 'digital',
  wish: 'offer',
};

/** The next step with each card of the customer, or the way to the first one. */
export function cardTiles(cards: readonly CardRecord[], revealed?: CardData): CardTile[] {
  if (!cards.length) return [OFFER];
  const own = pickCards(cards);
  const isHidden = cards.some(({ card_status_id }) => card_status_id === PHYSICAL_HIDDEN);
  return [...digitalTiles(own, revealed), ...(isHidden ? [] : physicalTiles(own))];
}

function digitalTiles({ digital }: OwnCards, revealed?: CardData): CardTile[] {
  const tab = 'digital';
  switch (digital?.card_status_id) {
    case CardStatus.ACTIVE:
      return [
        revealed
          ? { type: 'card-show', data: revealed, tab, wish: 'hide' }
          : { type: 'card-hide', data: HIDDEN_CARD, tab, wish: 'reveal' },
        ...lastTransaction(digital, { type: 'transaction-white', tab }),
      ];
    case CardStatus.CANCELLED: {
      const text = 'Activa tu tarjeta Visa Digital Tavlo para que puedas disfrutar de tus ahorros.';
      return [{ type: 'normal-white', text, tab, wish: 'renew' }];
    }
    case CardStatus.LOCKED: {
      const text = 'Tu tarjeta VISA digital está bloqueada.';
      return [{ type: 'to-unlock-digital', text, btnText: 'DESBLOQUEAR', tab, wish: 'unlock' }];
    }
    case CardStatus.DIGITAL_COMING: {
      const text = 'Tu tarjeta Visa Digital está en proceso de activación';
      return [{ type: 'normal-white', text, tab, wish: 'open' }];
    }
    default:
      return [];
  }
}

function physicalTiles({ physical }: OwnCards): CardTile[] {
  const tab = 'physical';
  switch (physical?.card_status_id) {
    case CardStatus.ACTIVE: {
      const [last] = lastTransaction(physical, { type: 'transaction', tab });
      const text = 'Tu tarjeta Visa Física ya está lista para que empieces a disfrutarla';
      return [last ?? { type: 'normal', text, tab, wish: 'open' }];
    }
    case CardStatus.REQUESTED: {
      const text = 'Solicitaste tu tarjeta física Tavlo, actívala en dos sencillos pasos.';
      return [{ type: 'to-active', text, btnText: 'ACTIVAR', tab, wish: 'activate' }];
    }
    case CardStatus.LOCKED: {
      const text = 'Tu tarjeta VISA física está bloqueada.';
      return [{ type: 'to-unlock-physic', text, btnText: 'DESBLOQUEAR', tab, wish: 'unlock' }];
    }
    // Here the home knows a physical card by the digital one's number.
    case CardStatus.DIGITAL_COMING: {
      const text = 'Tu tarjeta Visa Física está en proceso de activación';
      return [{ type: 'normal', text, tab, wish: 'open' }];
    }
    default:
      return [];
  }
}

function lastTransaction(card: CardRecord, tile: Pick<CardTile, 'type' | 'tab'>): CardTile[] {
  const { last_transaction_amount: price = 0, last_transaction_date: date, location_name: desc } = card;
  if (!(price > 0)) return [];
  const date_hour = formatDate(date, 'D MMM YYYY, h:mm a');
  return [{ ...tile, title: 'Última transacción', date_hour, desc, price, wish: 'open' }];
}
