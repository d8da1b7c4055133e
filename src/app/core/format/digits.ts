/** The digits of whole pesos, as they are typed; the cents that come with a pasted amount are left out. */
export const pesoDigits = (typed: string): string =>
  typed.replace(/(\d{3}),\d{0,2}$/, '$1').replace(/\D/g, '');

/** "1234 - 5678 - 9012 - 3456": at most `groups` separators, the rest runs on. */
export const groupDigits = (
  digits: string,
  size = 4,
  groups: number = digits.length,
  separator = ' - ',
): string =>
  [...digits]
    .map((digit, at) => (at > 0 && at % size === 0 && at < size * (groups + 1) ? separator + digit : digit))
    .join('');
