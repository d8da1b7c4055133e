import type { UserAddress } from '../../backend/account/users.provider';
import type { CardRecord } from '../../backend/card/card.types';
import type { OwnCards } from '../../backend/card/own-cards';
import { page } from '../page';

export type CardTab = 'digital' | 'physical';

interface OwnCardsGiven {
  physicCard: CardRecord;
  digitalCard: CardRecord | '';
}

/** An empty text for a card that does not exist; without any the page finds out itself. */
export const CARD = page<{
  digitalCard?: CardRecord | '';
  physicCard?: CardRecord | '';
  tab?: CardTab;
  /** Asks for a physical card at once. */
  open_visa_request?: true;
  /** A physical card has just been asked for. */
  physicRequested?: true;
}>('visa');
/** `moves.open(CARD, cardHome(cards, 'digital'))` */
export const cardHome = ({ digital, physical }: OwnCards, tab: CardTab) => ({
  digitalCard: digital ?? ('' as const),
  physicCard: physical ?? ('' as const),
  tab,
});
/** Where a physical card that has arrived comes to life; one from a kiosk has terms first. */
export const ACTIVATE_CARD = page<OwnCardsGiven>('visa/active-physic');
export const KIOSK_CARD_TERMS = page<OwnCardsGiven>('visa/acept-terms-quib');
/** The addresses to which a physical card can be delivered. */
export const CARD_ADDRESSES = page('visa/visa-address-list');
/** What is accepted with a card; a physical one comes to the address. */
export const CARD_TERMS = page<{
  fromModal?: boolean;
  addressDelivery?: UserAddress;
  canPay?: boolean;
  deliveryFee?: number;
  /** The path that it leads back to. */
  origin?: string;
}>('visa/acept-terms');
