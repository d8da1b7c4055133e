import { type SchemaPath, validate } from '@angular/forms/signals';
import { isPhoneOf } from '../../format/typed-phone';

/** The error "invalidPhone" while the field holds no number of the region: `phoneNumber(path.phone, region)` */
export const phoneNumber = (path: SchemaPath<string>, region: () => string): void =>
  validate(path, ({ value }) => (isPhoneOf(region(), value()) ? undefined : { kind: 'invalidPhone' }));
