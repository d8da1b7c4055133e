import { type SchemaPath, validate } from '@angular/forms/signals';

/** Something other than blanks has to be typed. */
export const notBlank = (path: SchemaPath<string>, message?: string): void =>
  validate(path, ({ value }) => (value().trim() ? undefined : { kind: 'whitespace', message }));
