/**
 * What others can pay the customer by: a phone number, an e-mail address, a document or an alias.
 * The backend lists one of each kind, also those that are not registered yet.
 */
export interface BreBKey {
  breb_key_id: number | string;
  alias?: string | null;
  /** 1 phone number, 2 e-mail address, 3 identity document, 4 alphanumeric. */
  alias_type_id: number;
  /** The kind as the customer reads it. */
  alias_type: string;
  key_status_id: KeyStatus;
  creation_date: string;
  /** When a blocked key was blocked. */
  last_updated?: string | null;
}

export const KeyStatus = {
  ACTIVE: 1,
  INACTIVE: 2,
  /** Taken by an account elsewhere. */
  ASSIGNED: 3,
  UNASSIGNED: 4,
  LOCK_BY_PARTICIPANT: 5,
  LOCK_BY_USER: 6,
} as const;
export type KeyStatus = (typeof KeyStatus)[keyof typeof KeyStatus];

/** A code that went out by e-mail; it goes back whole, with what the customer typed. */
export interface OtpChallenge {
  email: string;
}

/** Who holds a key. */
export interface KeyResolution {
  /** What the scheme calls the key; a transfer is sent to it. */
  handle: string;
  labels: {
    type: 'PERSON' | 'BUSINESS';
    /** Of a business. */
    name?: string;
    firstName?: string;
    secondName?: string;
    lastName?: string;
    secondLastName?: string;
    /** The key as the scheme writes it. */
    aliasValue: string;
    bankName: string;
  };
}

export interface BreBTransferRequest {
  /** Whole pesos. */
  amount: number;
  description: string;
  /** The `handle` of the key. */
  target: string;
  account_id: string;
  /** As the customer typed it. */
  key: string;
}
