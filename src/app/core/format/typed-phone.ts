import {
  AsYouType,
  type CountryCode,
  getCountryCallingCode,
  isValidPhoneNumber,
  validatePhoneNumberLength,
} from 'libphonenumber-js/min';

// The one file that loads the numbering plans of all countries (80 kB): for pages that ask for a number.

const international = (phone: string, region: string): string =>
  `+${getCountryCallingCode(region as CountryCode)}${phone}`;

/** "3123456789" becomes "312 3456789", as the region writes its numbers, without the calling code. */
export function typedPhone(phone: string, region: string): string {
  if (!phone) return '';
  const text = new AsYouType().input(international(phone, region));
  return text.replace(international('', region), '').trimStart();
}

export const isPhoneOf = (region: string, phone: string): boolean =>
  isValidPhoneNumber(international(phone, region), region as CountryCode);

/** No digit more fits into a number of the region. Colombia has longer numbers than those of mobiles. */
export const isPhoneComplete = (phone: string, region: string): boolean =>
  validatePhoneNumberLength(
    international(phone, region) + (region === 'CO' ? '00' : '0'),
    region as CountryCode,
  ) === 'TOO_LONG';
