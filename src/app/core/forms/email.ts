import { email, maxLength, minLength, pattern, required, type SchemaPath } from '@angular/forms/signals';

/** Letters, digits, "_", "-" and "." only, and no ending longer than four characters. */
const EmailPattern = /^[\w.-]+@([\w-]+\.)+[\w-]{2,4}$/;

/** The address of a customer: `emailAddress(path.email, 'Correo electrónico invalido')` */
export function emailAddress(path: SchemaPath<string>, message?: string): void {
  email(path, { message });
  pattern(path, EmailPattern, { message });
}

/** An address of the customer's address book: small letters only. */
export function bookedEmail(path: SchemaPath<string>): void {
  required(path);
  minLength(path, 5);
  maxLength(path, 40);
  email(path);
  pattern(path, /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,4}$/);
}
