import { sendCode, verifyCode } from '../../codes.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import { type Key, KeyStatus, keysOf } from './state.ts';

interface Change {
  consented: string;
  breb_key_id?: string;
  alias_type_id?: number;
  key_status_id?: Key['status'];
}

/** Gives a key another state, if it is in the one that this asks for. */
function move(
  me: Customer,
  world: World,
  index: number,
  from: Key['status'],
  to: Key['status'],
): ReturnType<typeof keysOf>[number] {
  const key = keysOf(me, world)[index];
  if (key?.key_status_id !== from)
    throw refuse(409, 'CONFLICT', 'Llave no disponible|Esta llave ya cambió. Revisa tus llaves.');
  const now = world.now();
  const created = to === KeyStatus.ACTIVE && from === KeyStatus.UNASSIGNED ? now : me.keys[index]!.created;
  me.keys[index] = { status: to, created, updated: now };
  return keysOf(me, world)[index]!;
}

const indexOf = (id?: string) => Number(id?.split('-').at(-1)) - 1;

function change(
  from: Key['status'],
  to: Key['status'],
): (me: Customer, call: Call<Change>, world: World) => unknown {
  return (me, { body }, world) => {
    if (!Date.parse(body.consented))
      throw refuse(422, 'CONSENT', 'Falta tu autorización|Acepta los documentos.');
    return move(me, world, indexOf(body.breb_key_id), from, to);
  };
}

const { ACTIVE, INACTIVE, LOCK_BY_USER, UNASSIGNED } = KeyStatus;

export const keyOperations: Operations = signedIn({
  'GET v1/spi/keys/get': (me, _call, world) => keysOf(me, world),

  /** Registers a kind, puts it in the place of a key, or cancels a key. */
  'POST v1/spi/keys/save': (me, call: Call<Change>, world) => {
    const { breb_key_id, alias_type_id, key_status_id } = call.body;
    if (key_status_id === INACTIVE) return change(ACTIVE, INACTIVE)(me, call, world);
    const registered = change(UNASSIGNED, ACTIVE)(
      me,
      { ...call, body: { ...call.body, breb_key_id: String(alias_type_id) } },
      world,
    );
    if (breb_key_id) move(me, world, indexOf(breb_key_id), ACTIVE, UNASSIGNED);
    return registered;
  },
  'POST v1/spi/keys/block': change(ACTIVE, LOCK_BY_USER),
  'POST v1/spi/keys/unblock': change(LOCK_BY_USER, ACTIVE),
  'POST v1/spi/keys/update-block-date': change(LOCK_BY_USER, LOCK_BY_USER),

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
