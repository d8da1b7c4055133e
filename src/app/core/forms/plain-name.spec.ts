/*
 * Runs the rules for names and booked addresses in a signal form of a single text and checks
 * whether it counts as valid.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { form } from '@angular/forms/signals';
import { bookedEmail } from './email';
import { plainName } from './plain-name';

/**
 * form() needs an injection context; calling its result gives the state of the field.
 */
const isValid = (text: string, rules: Parameters<typeof form<string>>[1]) =>
  TestBed.runInInjectionContext(() => form(signal(text), rules)().valid());

it.each([
  ['Casa de mamá Ñandú 2', true],
  ['x'.repeat(35), true],
  ['x'.repeat(36), false],
  ['', false],
  ['Casa #2', false],
  ['Casa-2', false],
  ['Casa\t2', false],
  ['Casa 🏠', false],
])('takes the name "%s": %s', (name, expected) =>
  expect(isValid(name, (path) => plainName(path, 35))).toBe(expected),
);

// The leading and the doubled dot fit the pattern and are refused by email(). The last address has
// 44 characters, over the limit of 40.
it.each([
  ['a@b.co', true],
  ['laura.gomez+tavlo@mi-banco.info', true],
  ['Laura@correo.co', false],
  ['laura@correo.tienda', false],
  ['laura@correo.c', false],
  ['.laura@correo.co', false],
  ['laura@correo..co', false],
  [`${'x'.repeat(34)}@correo.co`, false],
])('books the address "%s": %s', (address, expected) => expect(isValid(address, bookedEmail)).toBe(expected));
