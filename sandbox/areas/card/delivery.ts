import { refuse } from '../../operations.ts';
import type { Customer } from '../../world.ts';
import { placeOf } from '../account/places.ts';

export interface Delivery {
  user_address_id?: string;
  country?: string;
  region?: string;
  city?: string;
  delivery_address?: string;
  complement?: string;
}

/** A card is sent to a postal address of the customer, as it stands there now. */
export function checkDelivery({ addresses }: Customer, sent: Delivery): void {
  const home = addresses.find(
    ({ user_address_id, address_type_id }) =>
      user_address_id === sent.user_address_id && address_type_id === 1,
  );
  const { state_name, city_name } = placeOf(home?.state_id, home?.city_id);
  const known = ['Colombia', state_name, city_name, home?.address, home?.user_complement];
  const named = [sent.country, sent.region, sent.city, sent.delivery_address, sent.complement];
  if (!home || String(named) !== String(known))
    throw refuse(409, 'NOT_FOUND', 'Hay un problema|Esta dirección no es la tuya.');
}
