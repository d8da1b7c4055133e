/** Digits, with hyphens and blanks between them, whose check digit is right. */
export function luhnCheck(text: string): boolean {
  // At least one digit is required; otherwise "" would add up to 0 and pass.
  if (!/^[\d\s-]*\d[\d\s-]*$/.test(text)) return false;
  const digits = [...text.replace(/\D/g, '')].reverse().map(Number);
  // Every second digit from the right is doubled, less 9 if that exceeds 9: 5 gives 10, then 1.
  const total = digits.reduce(
    (sum, digit, at) => sum + (at % 2 ? digit * 2 - (digit > 4 ? 9 : 0) : digit),
    0,
  );
  return total % 10 === 0;
}

/**
 * Diners numbers that begin with 36 or 38 must have exactly 14 digits.
 */
const TYPES = {
  VISA: /^4\d{5}/,
  MASTERCARD: /^5[1-5]\d{4}/,
  AMEX: /^3[47]\d{3}/,
  MAESTRO: /^(5[0678]\d{4}|6\d{5})/,
  DINERSCLUB: /^(30[0-5]|3[68]\d{12}$)/,
};
const RUPAY = [
  [508500, 508999],
  [606985, 607984],
  [608001, 608500],
  [652150, 653149],
];

export function getCardType(text: string): keyof typeof TYPES | 'RUPAY' | '' {
  if (!luhnCheck(text)) return '';
  // A blank among the first six characters gives 0, which lies in no range.
  const issuer = /^\d{6}/.test(text) ? Number(text.slice(0, 6)) : 0;
  // Has to come before TYPES: 608500 also matches MAESTRO.
  if (RUPAY.some(([first, last]) => first <= issuer && issuer <= last)) return 'RUPAY';
  const types = Object.keys(TYPES) as (keyof typeof TYPES)[];
  return types.find((type) => TYPES[type].test(text)) ?? '';
}
