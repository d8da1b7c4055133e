import { groupDigits } from './digits';

/** Ten digits that begin with 3, with or without the calling code. */
export const isColombianMobile = (phone: string): boolean => /^(57)?3\d{9}$/.test(phone);

/** "300 444-55 66" and "+57 (300) 4445566" become the backend's 12 digits; nothing for any other number. */
export function normalizeContactNumber(phone: string | null | undefined): string | undefined {
  const digits = (phone ?? '').replace(/[\s\-()_+]/g, '');
  if (!isColombianMobile(digits)) return undefined;
  return digits.length === 10 ? `57${digits}` : digits;
}

/** Without the calling code. */
export const localPhone = (phone: string): string => phone.replace(/^57/, '');

/** "300 - 444 - 5566"; receipts separate with "-", forms with a blank. A name stays as it is. */
export const phoneText = (phone: string, separator = ' - '): string =>
  /^\d+$/.test(phone) ? groupDigits(localPhone(phone), 3, 2, separator) : phone;

/** "+57 300 444 5566", also for other calling codes, and "300 444 5566" without one. A name stays as it is. */
export function fullPhone(phone: string): string {
  const [, digits] = /^\+?(\d+)$/.exec(phone) ?? [];
  if (!digits) return phone;
  const groups = digits.replace(/\B(?=(\d{3}){0,2}\d{4}$)/g, ' ');
  return digits.length > 10 ? `+${groups}` : groups;
}

/** "xxx-xxx-5566" */
export const maskedPhone = (phone: string): string => `xxx-xxx-${localPhone(phone).slice(6, 10)}`;
