import {
  AsYouType,
  type CountryCode,
  getCountryCallingCode,
  isValidPhoneNumber,
  parsePhoneNumberFromString,
  validatePhoneNumberLength,
} from 'libphonenumber-js/min';

// The one file that loads the numbering plans of all countries (80 kB): for pages that ask for a number.

const international = (phone: string, region: string): string =>
  `+${getCountryCallingCode(region as CountryCode)}${phone}`;

/**
 * "3123456789" becomes "312 3456789", as the region writes its numbers.
 * The calling code that a pasted number may bring is left out.
 */
export function typedPhone(phone: string, region: string): string {
  const digits = phone.replace(/\D/g, '');
  const code = getCountryCallingCode(region as CountryCode);
  const local = digits.replace(new RegExp(`^${code}`), '');
  const text = new AsYouType().input(international(isPhoneOf(region, local) ? local : digits, region));
  return text.replace(`+${code}`, '').trimStart();
}

export const isPhoneOf = (region: string, phone: string): boolean =>
  isValidPhoneNumber(international(phone, region), region as CountryCode);

/**
 * "0412 1234567" becomes "412 1234567": the zero in front belongs to calls within a country. Nothing for what
 * is no number of the region.
 */
export function localNumber(region: string, phone: string): string | undefined {
  if (!isPhoneOf(region, phone)) return undefined;
  const number = parsePhoneNumberFromString(international(phone, region))!;
  return number.formatInternational().replace(`+${number.countryCallingCode} `, '');
}

/** No digit more fits into a number of the region. Colombia has longer numbers than those of mobiles. */
export const isPhoneComplete = (phone: string, region: string): boolean =>
  validatePhoneNumberLength(
    international(phone, region) + (region === 'CO' ? '00' : '0'),
    region as CountryCode,
  ) === 'TOO_LONG';

/** "573001234567" becomes "3001234567"; what is no number stays as it is. */
export function nationalPhone(phone: string): string {
  const number = parsePhoneNumberFromString(`+${phone}`);
  return number?.isValid() ? number.formatNational().replaceAll(' ', '') : phone;
}
