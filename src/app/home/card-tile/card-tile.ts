import type { Amount } from '@core/format/money';

/** What a tile of the home's card carousel shows. */
export interface CardTileInfo {
  type: string;
  text?: string;
  title?: string;
  date_hour?: string;
  desc?: string;
  price?: Amount;
  btnText?: string;
  data?: { number: string; expeditionDate: string; cvv: string };
}

interface Ids {
  tile?: string;
  text?: string;
  button?: string;
}

/** Which parts a tile has, on which ground, and the element ids by which tests and analytics know it. */
interface CardTileLayout {
  kind: 'text' | 'transaction' | 'data' | 'link';
  isDark?: boolean;
  picture: string;
  isLocked?: boolean;
  ids?: Ids;
  /** The card data is there to be read. */
  isOpen?: boolean;
}

const DARK = 'assets/icon/dashboard/cards/card-dark.png';
const LIGHT = 'assets/icon/dashboard/cards/card-light.png';
const BOOTH = 'assets/images/modal-visa/booth.png';

export const CARD_TILES: Record<string, CardTileLayout | undefined> = {
  normal: {
    kind: 'text',
    isDark: true,
    picture: DARK,
    ids: { tile: 'HomeDivPhysicalCardActivated', text: 'HomePPhysicalCardInfo' },
  },
  'normal-booth': { kind: 'text', isDark: true, picture: BOOTH, ids: { tile: 'HomeDivActivateCard' } },
  'normal-white': { kind: 'text', picture: LIGHT },
  transaction: { kind: 'transaction', isDark: true, picture: DARK },
  'transaction-white': { kind: 'transaction', picture: LIGHT },
  'card-hide': {
    kind: 'data',
    picture: LIGHT,
    ids: { tile: 'HomeDivDigitalCardInfo', button: 'HomeDivViewCardInformation' },
  },
  'card-show': { kind: 'data', isOpen: true, picture: LIGHT, ids: { tile: 'HomeDivDigitalCardInfo' } },
  'to-unlock-digital': {
    kind: 'link',
    isLocked: true,
    picture: LIGHT,
    ids: { text: 'HomePDigitalcardlocked', button: 'HomeUlUnlock' },
  },
  'to-unlock-physic': {
    kind: 'link',
    isLocked: true,
    picture: DARK,
    ids: { tile: 'HomeDivPhysicalcardlocked', text: 'HomePUnlock' },
  },
  'to-get-new-physic': { kind: 'link', picture: DARK },
  'to-active': {
    kind: 'link',
    isDark: true,
    picture: DARK,
    ids: { tile: 'HomeDivPhysicalCardPending', text: 'HomePPhysicalCardPending', button: 'HomeUlActivate' },
  },
};
