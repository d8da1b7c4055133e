export const CardStatus = {
  ACTIVE: 1,
  CANCELLED: 2,
  /** A physical card on its way, or waiting to be activated. */
  REQUESTED: 6,
  LOCKED: 7,
  /** Being created: a digital card, and a physical one. */
  DIGITAL_COMING: 9,
  PHYSICAL_COMING: 10,
} as const;

/** A debit card. Pages hand it on whole. */
export interface CardRecord {
  card_id: string | number;
  /** 1 digital, 2 physical. */
  card_type_id: number;
  /** One of `CardStatus`. */
  card_status_id: number;
  /** Where a physical card is delivered. */
  address?: string;
  /** The kiosk that handed out the card; its presence marks such a card. */
  pb_description?: string;
  last_transaction_amount?: number;
  last_transaction_date?: string;
  location_name?: string;
}

export interface CardInfo {
  card_number: string;
  expedition_date: string;
  /** The security code. */
  csv: string;
}

/** The account PIN, once it has been checked. */
export interface PinValidation {
  phone_number: string;
  pin: string;
}

export interface CardReason {
  /** 0: another reason, in the customer's own words. */
  card_lock_reason_id: number;
  /** The status that the card takes. */
  setting_card_status_id: number;
  description: string;
}

export interface CardStatusChange {
  card_id: CardRecord['card_id'];
  card_lock_reason_id: number;
  card_status_id: number;
  others_coment: string | null;
  pin_validation: PinValidation;
}

export interface CardCreationRequest {
  account_id: string;
  card_type_id: number;
  country?: string;
  region?: string;
  city?: string;
  complement?: string;
  delivery_address?: string;
  user_address_id?: number | string;
}

/** The digital card, the one delivered to an address, and the one collected at a kiosk. */
export type CardType = 'VIRTUAL' | 'PHYSICAL' | 'PHYSICAL_QUIB';

export interface CardCostEntry {
  enum: CardType;
  cost_without_iva: number;
  /** A fraction: the price is cost × (1 + fraction). */
  iva_percentage: number;
  activation_fee: number;
  handling_fee: number;
  delivery_fee: number;
  physical_takeoff_tavlo: number;
  minimum_balance: number;
  balance: number;
  /** The customer's first card of this kind. */
  first: boolean;
  can_pay: boolean;
}

export interface CardTransaction {
  transaction_name: string;
  establishment_name: string;
  date: string;
  amount: number;
  vault_name: string;
  transaction_type_id: number;
}
