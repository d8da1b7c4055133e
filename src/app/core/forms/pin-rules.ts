/** Any three neighbours of the order, anywhere in the PIN. */
const holdsRunOf = (order: string, pin: string): boolean =>
  [...order.slice(2)].some((_, at) => pin.includes(order.slice(at, at + 3)));

/** Recovered PINs and those of cards: a digit three times in a row, or 012, 123 … 789, 890. */
export const isSameNumber = (pin: string): boolean => /(\d)\1\1/.test(pin) || holdsRunOf('01234567890', pin);

/** PINs chosen at registration: a digit three times, also apart … */
export const sameDigits = (pin: string): boolean => [...pin].some((digit) => pin.split(digit).length > 3);

/** … and runs up or down, of which none holds a 0. */
export const consecutiveDigits = (pin: string): boolean =>
  holdsRunOf('123456789', pin) || holdsRunOf('987654321', pin);

/** What a customer reads of all this. */
export const PIN_RULES =
  'El PIN no puede tener tres dígitos consecutivos en orden (ej. 123, 456) ni tres consecutivos repetidos (111, 222). Te recomendamos no usar combinaciones que concuerden con tu fecha de nacimiento, cédula o celular.';
