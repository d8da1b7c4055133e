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
export const localPhone = (phone?: string | null): string => (phone ?? '').replace(/^57/, '');

/** "300 - 444 - 5566"; receipts separate with "-". A name stays as it is, a foreign number has its calling code. */
export function phoneText(phone: string, separator = ' - '): string {
  const local = localPhone(phone);
  return /^\d{10}$/.test(local) ? groupDigits(local, 3, 2, separator) : fullPhone(phone);
}

/** Calling codes: those with one and two digits, all others have three. */
const CALLING_CODE = /^(?:[17]|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})/;

/** "+57 300 444 5566", also for other calling codes, and "300 444 5566" without one. A name stays as it is. */
export function fullPhone(phone: string): string {
  const [, digits] = /^\+?(\d+)$/.exec(phone) ?? [];
  if (!digits) return phone;
  const [code] = digits.length > 10 ? CALLING_CODE.exec(digits)! : [''];
  const local = digits.slice(code.length).replace(/\d{3}(?=\d{3})/g, '$& ');
  return code ? `+${code} ${local}` : local;
}

/** "xxx-xxx-5566" */
export const maskedPhone = (phone: string): string => `xxx-xxx-${phone.slice(-4)}`;

/** "Ana" and "Ana" become "Ana (312 345 6789)" and "Ana (300 444 5566)"; the same Ana twice stays "Ana". */
export function toldApart(people: { name: string; phone: string }[]): string[] {
  const phones = new Map<string, Set<string>>();
  const namesakes = (name: string) => {
    const key = name.trim().toLowerCase();
    return phones.get(key) ?? phones.set(key, new Set()).get(key)!;
  };
  for (const { name, phone } of people) namesakes(name).add(phone);
  return people.map(({ name, phone }) =>
    phone && namesakes(name).size > 1 ? `${name.trim()} (${phoneText(phone, '\u00a0')})` : name,
  );
}
