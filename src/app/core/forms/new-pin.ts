/*
 * Checks a new PIN and its repetition in a signal form.
 */
import { type SchemaPath, validate } from '@angular/forms/signals';
import { isSameNumber } from './pin-rules';

/** A PIN and its repetition: `newPin(path.new_pin, path.new_pin_sec)` */
export function newPin(pin: SchemaPath<string>, repeated: SchemaPath<string>): void {
  // A wrong length or a letter also ends in "sameNumber".
  validate(pin, ({ value }) =>
    /^\d{4}$/.test(value()) && !isSameNumber(value()) ? undefined : { kind: 'sameNumber' },
  );
  // Reading the PIN through valueOf makes this rule run again when the PIN changes.
  validate(repeated, ({ value, valueOf }) => (value() === valueOf(pin) ? undefined : { kind: 'sameInput' }));
}
