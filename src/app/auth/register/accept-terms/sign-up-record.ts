import { IdDocumentType, notation } from '@core/backend/account/account.types';
import type { SignUpRecord } from '@core/backend/sign-up/sign-up.types';
import { ReadableError } from '@core/messages/readable-error';
import type { Properties } from '@core/native/engagement';
import type { RegisterState } from '../store/register.state';

/** What the backend needs to know of a new customer; fails while something is missing. */
export function signUpRecord(state: RegisterState, phone_number: string): SignUpRecord {
  const { documentData: document, country, parentalInfo: guardian, pin, email } = state;
  if (!document || !pin || !country)
    throw new ReadableError('No se pudieron obtener todos los datos para el registro.');
  return {
    phone_number,
    names: document.name,
    last_names: document.lastName,
    document_id: String(document.documentTypeId),
    document_number: document.documentNumber,
    document_expiration_date: document.expeditionDate,
    birth_date: document.birthDate,
    gender_id: String(document.genderId),
    pin,
    email,
    // Who first said to be a minor may have named one.
    parent_info:
      guardian && document.documentTypeId === IdDocumentType.TI
        ? { email: guardian.email, names: guardian.name, last_names: guardian.lastName }
        : null,
    id_country: Number(country.list_id),
  };
}

/** The calendar day, whatever time stands behind it. */
const day = (date: string) => new Date(date.split('T')[0].replaceAll('-', '/'));

export function engagementProfile(customer: SignUpRecord): Properties {
  const birth = day(customer.birth_date);
  return {
    Name: `${customer.names} ${customer.last_names}`,
    Identity: customer.document_number,
    Email: customer.email,
    Phone: `+${customer.phone_number}`,
    'Document type': notation(customer.document_id),
    Gender: customer.gender_id === '1' ? 'Male' : 'Female',
    DOB: birth,
    'Date-of-birth': birth,
    'ID date of issue': day(customer.document_expiration_date).toDateString(),
    'MSG-email': true,
    'MSG-push': true,
    'MSG-sms': true,
  };
}
