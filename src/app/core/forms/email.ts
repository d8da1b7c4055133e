import { email, pattern, type SchemaPath } from '@angular/forms/signals';

/** Letters, digits, "_", "-" and "." only, and no ending longer than four characters. */
export const EmailPattern = /^[\w.-]+@([\w-]+\.)+[\w-]{2,4}$/;

/** The address of a customer: `emailAddress(path.email, 'Correo electrónico invalido')` */
export function emailAddress(path: SchemaPath<string>, message?: string): void {
  email(path, { message });
  pattern(path, EmailPattern, { message });
}
