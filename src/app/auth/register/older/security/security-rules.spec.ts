import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { form } from '@angular/forms/signals';
import { securityRules } from './security-rules';

const RIGHT = {
  email: 'ana@correo.co',
  email_sec: 'Ana@Correo.co',
  pin: '4321',
  pin_sec: '4321',
  departamento: 'Antioquia',
};
const pin = (pin: string) => ({ pin, pin_sec: pin });
const email = (email: string) => ({ email, email_sec: email });

it.each([
  ['an address confirmed in other letters, a PIN that runs down', {}, true],
  ['a PIN that runs up', pin('9012'), false],
  ['three digits', pin('427'), false],
  ['letters in the PIN', pin('42a1'), false],
  ['another PIN to confirm', { pin_sec: '4322' }, false],
  ['no PIN to confirm', { pin_sec: '' }, false],
  ['another address to confirm', { email_sec: 'ana@correo.com' }, false],
  ['no address', email(''), false],
  ['no e-mail address', email('ana.correo.co'), false],
  ['an address of 41 letters', email(`${'a'.repeat(31)}@correo.co`), false],
  ['no department', { departamento: '' }, false],
])('%s', (_case, typed, isValid) => {
  const filled = TestBed.runInInjectionContext(() => form(signal({ ...RIGHT, ...typed }), securityRules));
  expect(filled().valid()).toBe(isValid);
});
