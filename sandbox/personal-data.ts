import { refuse } from './operations.ts';
import type { Customer, World } from './world.ts';

/** With its calling code; numbers at home have ten digits. */
export const PHONE = /^(573\d{9}|(?!57)\d{8,15})$/;
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
/** Without three equal or ascending digits. */
const PIN = /^(?!.*(\d)\1\1)(?!.*(123|234|345|456|567|678|789))\d{4}$/;
const DATE = /^\d{4}-\d\d-\d\d(T|$)/;
/** The oldest cards that are still good have few digits. */
const DOCUMENT = /^\d{3,10}$/;
/** Genders and types of documents have these ids. */
const ONE_OR_TWO = /^[12]$/;
const TEXT = /\S/;

/** What people tell of themselves, by the name of its field. */
const FIELDS = {
  phone_number: PHONE,
  phonenumber: /^\d{7,15}$/,
  email: EMAIL,
  pin: PIN,
  new_pin: PIN,
  names: TEXT,
  last_names: TEXT,
  birth_date: DATE,
  gender: ONE_OR_TWO,
  gender_id: ONE_OR_TWO,
  document: DOCUMENT,
  document_number: DOCUMENT,
  document_id: ONE_OR_TWO,
  document_type_id: ONE_OR_TWO,
  document_expedition_date: DATE,
  /** In truth the day on which it was issued. */
  document_expiration_date: DATE,
  latitude: /\d/,
  longitude: /\d/,
};

/** Refuses a call that lacks one of these, or has something else in its place. */
export function need(body: object, ...names: (keyof typeof FIELDS)[]): void {
  const told = body as Record<string, unknown>;
  const wrong = names.find((name) => !FIELDS[name].test(String(told[name] ?? '')));
  if (wrong) throw refuse(409, 'INVALID_DATA', `Hay un problema|Revisa este dato: ${wrong}.`);
}

/** Each document opens one account. */
export function checkFreeDocument(number: string, { customers }: World): void {
  if (customers.some(({ document }) => document.number === number))
    throw refuse(409, 'CONFLICT', 'Documento registrado|Este documento ya tiene una cuenta Tavlo.');
}

/** Codes go to this address: nobody else may have it. */
export function checkFreeEmail(email: string, { customers }: World, me?: Customer): void {
  if (customers.some((other) => other !== me && other.email === email))
    throw refuse(409, 'CONFLICT', 'Correo en uso|Este correo ya está asociado a otra cuenta.');
}
