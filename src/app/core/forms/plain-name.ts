import { maxLength, pattern, required, type SchemaPath } from '@angular/forms/signals';

/** Letters, digits and blanks: what every system behind Tavlo can write. */
export const PlainNamePattern = /^[A-Za-z0-9À-ÿ ]*$/;
export const NO_SYMBOLS = 'No se permiten caracteres especiales y emojis.';

/** A name that the customer gives to something: `plainName(path.nameEmail, 35)`, told with `[whenWrong]` of its field. */
export function plainName(path: SchemaPath<string>, longest: number): void {
  required(path);
  pattern(path, PlainNamePattern);
  maxLength(path, longest);
}
