/** The digits after a key of a keypad ("0" to "9" or "delete"); at most `most` are taken. */
export function afterKey(digits: string, key: string, most: number): string {
  if (key === 'delete') return digits.slice(0, -1);
  return /^\d$/.test(key) && digits.length < most ? digits + key : digits;
}

/** The same for an amount, which never starts with zero. */
export const amountAfterKey = (digits: string, key: string, most: number): string =>
  digits || key !== '0' ? afterKey(digits, key, most) : '';
