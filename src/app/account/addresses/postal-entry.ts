import { maxLength, minLength, pattern, required, type SchemaPathTree } from '@angular/forms/signals';
import type { PlaceId } from '@core/backend/account/locations.provider';
import type { UserAddress } from '@core/backend/account/users.provider';
import { notBlank } from '@core/forms/not-blank';
import { NO_SYMBOLS, PlainNamePattern } from '@core/forms/plain-name';

/** A postal address as it is typed, in the order of its fields. */
export const EMPTY = {
  departament: '' as PlaceId,
  city: '' as PlaceId,
  direction: '',
  additionalInfo: '',
  nameDirection: '',
  mainAddress: false,
};
type PostalEntry = typeof EMPTY;

export const postalEntry = (address: UserAddress): PostalEntry => ({
  departament: address.state_id ?? '',
  city: address.city_id ?? '',
  direction: address.address ?? '',
  additionalInfo: address.user_complement ?? '',
  nameDirection: address.address_name ?? '',
  mainAddress: address.main,
});

const MISSING = 'Este campo es requerido!';
const TOO_LONG = { message: 'Este campo supera el limite de caracteres' };

export function postalRules(path: SchemaPathTree<PostalEntry>): void {
  required(path.departament, { message: MISSING });
  required(path.city, { message: MISSING });
  notBlank(path.direction, MISSING);
  minLength(path.direction, 3);
  maxLength(path.direction, 60, TOO_LONG);
  notBlank(path.additionalInfo, MISSING);
  notBlank(path.nameDirection, MISSING);
  pattern(path.nameDirection, PlainNamePattern, { message: NO_SYMBOLS });
  maxLength(path.nameDirection, 35, TOO_LONG);
}
