import { sendCode, verifyCode } from '../../codes.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';
import { DAY } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { type Key, keyId, keysOf, KeyStatus } from './state.ts';

interface Change {
  consented: string;
  breb_key_id?: string;
  alias_type_id?: number;
  key_status_id?: Key['status'];
  blocktype?: number;
}

const { ACTIVE, INACTIVE, LOCK_BY_USER, UNASSIGNED } = KeyStatus;
const BY_CUSTOMER = 2;
/** Thirty working days are never less. */
const BLOCK = 39 * DAY;

/** Finds a key in the state that a change asks for. */
function find(me: Customer, world: World, id: string | undefined, status: Key['status']): number {
  const index = keysOf(me, world).findIndex((key) => key.breb_key_id === id && key.key_status_id === status);
  if (index < 0)
    throw refuse(409, 'CONFLICT', 'Llave no disponible|Esta llave ya cambió. Revisa tus llaves.');
  return index;
}

function become(me: Customer, world: World, index: number, status: Key['status']) {
  const key = me.keys[index]!;
  const now = world.now();
  const isNew = status === ACTIVE && key.status !== LOCK_BY_USER;
  me.keys[index] = { status, created: isNew ? now : key.created, updated: now };
  return keysOf(me, world)[index]!;
}

function checkConsent({ consented }: Change): void {
  if (!Date.parse(consented)) throw refuse(422, 'CONSENT', 'Falta tu autorización|Acepta los documentos.');
}

function change(
  from: Key['status'],
  to: Key['status'],
  isAllowed: (body: Change, age: number) => boolean = () => true,
): (me: Customer, call: Call<Change>, world: World) => unknown {
  return (me, { body }, world) => {
    checkConsent(body);
    const index = find(me, world, body.breb_key_id, from);
    if (!isAllowed(body, world.now() - me.keys[index]!.updated))
      throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Este cambio todavía no es posible.');
    return become(me, world, index, to);
  };
}

export const keyOperations: Operations = signedIn({
  'GET v1/spi/keys/get': (me, _call, world) => keysOf(me, world),

  /** Registers a kind, puts it in the place of a key, or cancels a key. */
  'POST v1/spi/keys/save': (me, call: Call<Change>, world) => {
    const { breb_key_id, alias_type_id, key_status_id } = call.body;
    if (key_status_id === INACTIVE) return change(ACTIVE, INACTIVE)(me, call, world);
    checkConsent(call.body);
    const free = find(me, world, keyId(me, alias_type_id), UNASSIGNED);
    if (breb_key_id) become(me, world, find(me, world, breb_key_id, ACTIVE), UNASSIGNED);
    return become(me, world, free, ACTIVE);
  },
  'POST v1/spi/keys/block': change(ACTIVE, LOCK_BY_USER, ({ blocktype }) => blocktype === BY_CUSTOMER),
  'POST v1/spi/keys/unblock': change(LOCK_BY_USER, ACTIVE),
  'POST v1/spi/keys/update-block-date': change(LOCK_BY_USER, LOCK_BY_USER, (_body, age) => age > BLOCK),

  'GET v1/spi/keys/timestamp': (_me, _call, { now }) => new Date(now()).toISOString(),

  /** The code is always 12345. */
  'GET v1/spi/keys/sendotp': ({ phone, email }, _call, world) => ({
    response: { email, otp_id: sendCode(world, phone, 'key', '12345').verification_id },
  }),
  'POST v1/spi/keys/verifyotp': ({ phone }, { body }: Call<{ otp_id: string; otp: string }>, world) => {
    verifyCode(world, phone, 'key', body.otp_id, body.otp);
    return { status: true };
  },
});
