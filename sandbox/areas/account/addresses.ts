import { randomUUID } from 'node:crypto';
import { type Call, checkAccount, checkPin, type Operations, refuse, signedIn } from '../../operations.ts';
import { need } from '../../personal-data.ts';
import type { Customer } from '../../world.ts';
import { placeOf } from './places.ts';
import type { Address } from './state.ts';

type Sent = Address & { user_id?: string; pin?: string };

const [POSTAL, EMAIL] = [1, 2];

/** Names the city of a postal address; a parcel or a letter has to arrive. */
function checkAddress(me: Customer, sent: Sent): void {
  checkAccount(me, sent.user_id ?? me.id);
  if (sent.address_type_id === EMAIL) need({ email: sent.address }, 'email');
  else placeOf(sent.state_id, sent.city_id);
  if (!sent.address.trim() || !sent.address_name.trim())
    throw refuse(409, 'INVALID_DATA', 'Hay un problema|La dirección está incompleta.');
  checkMain(me, sent);
}

/** What is or becomes the main address needs the PIN; of each kind there is one. */
function checkMain(me: Customer, { main, pin, address_type_id }: Sent): void {
  if (!main) return;
  checkPin(me, pin ?? '');
  for (const other of me.addresses) if (other.address_type_id === address_type_id) other.main = false;
}

/** Neither the PIN nor the customer's id. */
const stored = (sent: Sent): Address => ({
  user_address_id: sent.user_address_id,
  address_type_id: sent.address_type_id,
  address: sent.address,
  address_name: sent.address_name,
  main: sent.main,
  user_complement: sent.user_complement,
  state_id: sent.state_id,
  city_id: sent.city_id,
});

function find(me: Customer, id: string): Address {
  const address = me.addresses.find(({ user_address_id }) => user_address_id === id);
  if (!address)
    throw refuse(404, 'NOT_FOUND', 'Se ha presentado un inconveniente|Esta dirección ya no existe.');
  return address;
}

export const addressOperations: Operations = signedIn({
  'POST users/getaddress': (me, { body }: Call<Pick<Sent, 'user_id' | 'address_type_id'>>) => {
    checkAccount(me, body.user_id ?? me.id);
    return me.addresses
      .filter(({ address_type_id }) => address_type_id === body.address_type_id)
      .map((address) => ({
        ...address,
        ...(address.address_type_id === POSTAL && placeOf(address.state_id, address.city_id)),
      }));
  },

  'POST users/createaddress': (me, { body }: Call<Sent>) => {
    checkAddress(me, body);
    const user_address_id = randomUUID();
    me.addresses.push({ ...stored(body), user_address_id });
    return { user_address_id };
  },

  'POST users/updateaddress': (me, { body }: Call<Sent>) => {
    const address = find(me, body.user_address_id);
    checkAddress(me, body);
    Object.assign(address, stored(body));
    return { status: true };
  },

  'POST users/deleteaddress': (me, { body }: Call<Sent>) => {
    const address = find(me, body.user_address_id);
    if (address.main) checkPin(me, body.pin ?? '');
    me.addresses.splice(me.addresses.indexOf(address), 1);
    return { status: true };
  },
});
