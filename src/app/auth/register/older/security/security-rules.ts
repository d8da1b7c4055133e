import { email, maxLength, minLength, required, schema, validate } from '@angular/forms/signals';
import { newPin } from '@core/forms/new-pin';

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
  newPin(path.pin, path.pin_sec);
  required(path.pin_sec);
  required(path.departamento);
});
