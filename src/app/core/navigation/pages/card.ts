import type { UserAddress } from '../../backend/account/users.provider';
import type { CardRecord } from '../../backend/card/card.types';
import { page } from '../page';

/** An empty text for a card that does not exist; without any the page finds out itself. */
export const CARD = page<{
  digitalCard?: CardRecord | '';
  physicCard?: CardRecord | '';
  tab?: 'digital' | 'physical';
}>('visa');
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
