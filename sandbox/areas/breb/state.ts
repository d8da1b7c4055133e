import { daysAgo, MINUTE } from '../../time.ts';
import type { Customer, Start, World } from '../../world.ts';

export const KeyStatus = {
  ACTIVE: 1,
  INACTIVE: 2,
  ASSIGNED: 3,
  UNASSIGNED: 4,
  LOCK_BY_PARTICIPANT: 5,
  LOCK_BY_USER: 6,
} as const;

/** By the kind: phone number, e-mail address, document, alias. */
export interface Key {
  status: (typeof KeyStatus)[keyof typeof KeyStatus];
  created: number;
  updated: number;
}

export interface BrebState {
  keys: Key[];
}

const key = (status: keyof typeof KeyStatus, days = 90): Key => ({
  status: KeyStatus[status],
  created: daysAgo(200),
  updated: daysAgo(days),
});

export const brebState: Start<BrebState> = (who) => ({
  keys:
    who === 'Laura'
      ? [key('ACTIVE'), key('UNASSIGNED'), key('LOCK_BY_USER', 70), key('UNASSIGNED')]
      : who === 'Andrés'
        ? [key('ACTIVE'), key('ASSIGNED'), key('ACTIVE'), key('LOCK_BY_PARTICIPANT')]
        : [key('UNASSIGNED'), key('UNASSIGNED'), key('UNASSIGNED'), key('UNASSIGNED')],
});

const KINDS = ['Número celular', 'Correo electrónico', 'Documento de identidad', 'Alfanumérica'];

/** What the customer's data make of each kind. */
const aliasesOf = ({ phone, email, document, names }: Customer) => [
  phone.slice(2),
  email,
  document.number,
  `@${names.toUpperCase()}${phone.slice(-4)}`,
];

/** A cancelled key is shown as such for a minute, then it can be registered again. */
const statusOf = ({ status, updated }: Key, { now }: World) =>
  status === KeyStatus.INACTIVE && updated < now() - MINUTE ? KeyStatus.UNASSIGNED : status;

export const keyId = (me: Customer, kind?: number) => `${me.id}-${kind}`;

export const keysOf = (me: Customer, world: World) =>
  me.keys.map((one, index) => ({
    breb_key_id: keyId(me, index + 1),
    alias: aliasesOf(me)[index]!,
    alias_type_id: index + 1,
    alias_type: KINDS[index]!,
    key_status_id: statusOf(one, world),
    creation_date: new Date(one.created).toISOString(),
    last_updated: new Date(one.updated).toISOString(),
  }));
