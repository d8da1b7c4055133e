import { CardStatus } from '@core/backend/card/card.types';
import { Operation } from '@core/backend/money/operation';
import type { CardTab } from '@core/navigation/pages/card';

/** In what the digital and the physical card differ. */
export const CARD_KINDS = {
  digital: {
    type: 'digital',
    word: 'digital',
    /** How analytics writes it. */
    event: 'Digital',
    coming: CardStatus.DIGITAL_COMING,
    purchases: Operation.POS_VIRTUAL_VISA,
    moneyIn: 25,
    locked: 'Has bloqueado tu tarjeta VISA digital.',
    heading: 'TRANSACCIONES RECIENTES DE TU TARJETA DIGITAL',
    unused: 'Aún no has usado tu tarjeta VISA digital, recuerda que puedes usarla en tus compras online',
  },
  physical: {
    type: 'physic',
    word: 'física',
    event: 'Physical',
    coming: CardStatus.PHYSICAL_COMING,
    purchases: Operation.POS_PHYSICAL_VISA,
    moneyIn: 24,
    locked: 'Has bloqueado tu tarjeta VISA Física.',
    heading: 'TRANSACCIONES RECIENTES DE TU TARJETA FÍSICA',
    unused:
      'Aun no has usado tu tarjeta Visa física. Recuerda que puedes usarla únicamente en comercios físicos.',
  },
} as const satisfies Record<CardTab, object>;
