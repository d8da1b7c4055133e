import { email, maxLength, minLength, required, schema, validate } from '@angular/forms/signals';
import { isSameNumber } from '@core/forms/pin-rules';

export const EMPTY = { email: '', email_sec: '', pin: '', pin_sec: '', departamento: '' };

/** E-mail address and PIN of a new account, each typed twice, and where its owner lives. */
export const securityRules = schema<typeof EMPTY>((path) => {
  required(path.email);
  minLength(path.email, 5);
  maxLength(path.email, 40);
  email(path.email);
  validate(path.email_sec, ({ value, valueOf }) =>
    value() && value().toLowerCase() === valueOf(path.email).toLowerCase() ? undefined : { kind: 'sameWord' },
  );
  validate(path.pin, ({ value }) =>
    /^\d{4}$/.test(value()) && !isSameNumber(value()) ? undefined : { kind: 'sameNumber' },
  );
  validate(path.pin_sec, ({ value, valueOf }) =>
    value() && value() === valueOf(path.pin) ? undefined : { kind: 'sameInput' },
  );
  required(path.departamento);
});
