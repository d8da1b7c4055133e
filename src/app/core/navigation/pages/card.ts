import type { UserAddress } from '../../backend/account/users.provider';
import type { CardCostEntry, CardRecord } from '../../backend/card/card.types';
import type { OwnCards } from '../../backend/card/own-cards';
import { page } from '../page';

export type CardTab = 'digital' | 'physical';

/** An empty text for a card that does not exist. */
interface OwnCardsGiven {
  physicCard?: CardRecord | '';
  digitalCard: CardRecord | '';
}

/** An empty text for a card that does not exist; without any the page finds out itself. */
export const CARD = page<{
  digitalCard?: CardRecord | '';
  /** Where a card goes is known here before the backend says so. */
  physicCard?: Pick<CardRecord, 'address'> | '';
  tab?: CardTab;
  /** Asks for a physical card at once. */
  open_visa_request?: boolean;
  /** A physical card has just been asked for. */
  physicRequested?: boolean;
}>('visa');
/** `moves.open(CARD, cardHome(cards, 'digital'))` */
export const cardHome = ({ digital, physical }: OwnCards, tab: CardTab) => ({
  digitalCard: digital ?? ('' as const),
  physicCard: physical ?? ('' as const),
  tab,
});

/** The card to lock or to cancel, among those that there are. */
interface ChosenCardGiven extends OwnCardsGiven {
  type: 'digital' | 'physic';
}
export const LOCK_CARD = page<ChosenCardGiven>('visa/lock');
export const CANCEL_CARD = page<ChosenCardGiven & { quantityOfCards: number }>('visa/cancel');
/** What may be bought with a card: 18 the physical, 19 the digital one. */
export const CARD_LIMITS = page<{ operationId: number }>('visa/topes');
export const CARD_HELP = page('visa/info');

/** Where a physical card that has arrived comes to life; one from a kiosk has terms first. */
export const ACTIVATE_CARD = page<OwnCardsGiven>('visa/active-physic');
export const KIOSK_CARD_TERMS = page<OwnCardsGiven>('visa/acept-terms-quib');
export const activationOf = (card: CardRecord) =>
  'pb_description' in card ? KIOSK_CARD_TERMS : ACTIVATE_CARD;
/** The PIN of a physical card, set for the first time or changed. */
export const CARD_PIN = page<OwnCardsGiven & { from: 'active-form' | 'visa' }>('visa/pin-physic');

/** The price of a card, as far as the page before knows it. */
interface PriceGiven {
  fromModal?: boolean;
  fromVisa?: boolean;
  firstCard?: boolean;
  /** Before tax. */
  amountCard?: number;
  /** A fraction. */
  ivaCard?: number;
}
export const cardPrice = (entry: CardCostEntry): PriceGiven => ({
  fromModal: false,
  fromVisa: true,
  firstCard: entry.first,
  amountCard: entry.cost_without_iva,
  ivaCard: entry.iva_percentage,
});
/** The ways to get a physical card. */
export const REQUEST_CARD = page<PriceGiven & { quibCost?: number }>('visa/request-visa');
/** The addresses to which a physical card can be delivered, as far as the page before has read them. */
export const CARD_ADDRESSES = page<{ addresses?: UserAddress[] }>('visa/visa-address-list');
/** What is accepted with a card; a physical one comes to the address. */
export const CARD_TERMS = page<
  PriceGiven & {
    addressDelivery?: UserAddress;
    canPay?: boolean;
    deliveryFee?: number;
    /** The path that it leads back to. */
    origin?: string;
  }
>('visa/acept-terms');
