import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { pressBack } from './back-button.ts';
import { typePin } from './keypads.ts';
import { sendToAndres } from './send-to-andres.ts';
import { openSignedIn } from './signed-in.ts';
import { answer, expect, test } from './test.ts';

const openSecurity = (page: Page, sandbox: Sandbox) =>
  openSignedIn(page, sandbox, '/dashboard-menu/home/security-and-auth');

async function fillInPin(page: Page, current: string, next: string, repeated = next): Promise<void> {
  if (!(await page.getByPlaceholder('PIN actual').isVisible()))
    await page.getByRole('button', { name: 'Cambiar PIN' }).click();
  await page.getByPlaceholder('PIN actual').fill(current);
  await page.getByPlaceholder('PIN nuevo').fill(next);
  await page.getByPlaceholder('Confirmar PIN').fill(repeated);
}

const changePin = (page: Page) => page.getByRole('button', { name: 'Cambiar', exact: true }).click();

test('a new PIN keeps the rules, needs the old one, and then pays', async ({ page, sandbox }) => {
  const [, andres] = sandbox.world.customers;
  const before = andres.balance;
  await openSecurity(page, sandbox);
  await fillInPin(page, '1234', '4o71');
  await changePin(page);
  await expect(page.getByText('Solo se permiten números.')).toBeVisible();
  for (const [current, next, repeated, reason] of [
    ['1234', '7890', '7890', 'tres dígitos consecutivos en orden'],
    ['1234', '4071', '4072', 'sea igual a el PIN de confirmación'],
    ['4321', '4071', '4071', 'El PIN ingresado no es válido'],
  ]) {
    await fillInPin(page, current, next, repeated);
    await changePin(page);
    await expect(page.locator('ion-alert.error-alert')).toContainText(reason);
    await page.locator('ion-alert').getByRole('button', { name: 'Volver' }).click();
    await expect(page.locator('ion-alert')).toHaveCount(0);
  }
  expect(sandbox.calls.filter(({ path }) => path === 'settings/editPin')).toHaveLength(1);
  await fillInPin(page, '1234', '4071');
  await changePin(page);
  await page.getByRole('button', { name: 'Aceptar' }).click();

  await expect(page.locator('ion-alert')).toHaveCount(0);
  await pressBack(page);
  await sendToAndres(page, '50000');
  await typePin(page, '4071');
  await expect(page.getByText('Transacción aprobada')).toBeVisible();
  expect(andres.balance).toBe(before + 50_000);
});

test('a PIN that finds the session ended is not called wrong', async ({ page, sandbox }) => {
  await openSecurity(page, sandbox);
  await fillInPin(page, '1234', '4071');
  // Not earlier: whatever the page still asks for would end it too.
  sandbox.world.sessions = {};
  await changePin(page);
  await expect(page.getByRole('heading', { name: 'Tu sesión ha expirado' })).toBeVisible();
  await expect(page.locator('ion-alert')).toHaveCount(0);
});

test('signing in by finger is switched on, off, and stays as it is when that fails', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await openSecurity(page, sandbox);
  const finger = page.getByRole('switch');
  const openAgain = async () => {
    await page.locator('#HeaderDivBack').last().click();
    await expect(finger).toHaveCount(0);
    await page.evaluate(() => window.device.go('/dashboard-menu/home/security-and-auth'));
  };
  const switchOn = async () => {
    await finger.click();
    await page.getByRole('button', { name: 'ACTIVAR' }).click();
  };
  // Another customer signs in that way on this phone, until somebody else does.
  const others = { biometric_flag: '{"isActive":true}', sign_in_secret_owner: '573123456789' };
  await page.evaluate((kept) => {
    for (const [name, value] of Object.entries(kept)) localStorage.setItem(`CapacitorStorage.${name}`, value);
  }, others);
  // The backend may have switched it on, and what the phone has not got is taken back.
  for (const mishap of [{ lost: 'after' as const }, { answer: answer({ is_active: true }) }]) {
    sandbox.next('settings/biometrics', mishap);
    await switchOn();
    await page.locator('#ModalAlertButtonVolver').click();
    await openAgain();
    await expect.poll(() => laura.biometrics['browser']).toBe('');
  }
  await expect(finger).not.toBeChecked();
  expect(await page.evaluate(() => localStorage.getItem('CapacitorStorage.biometric_flag'))).toBe(
    others.biometric_flag,
  );
  await switchOn();
  await expect(finger).toBeChecked();
  expect(await page.evaluate(() => localStorage.getItem('device.sign_in_secret'))).toBe(
    laura.biometrics['browser'],
  );
  // The phone has to remember it, too.
  await openAgain();
  await expect(finger).toBeChecked();

  for (const mishap of [{ lost: 'before' as const }, { answer: answer({ status: false }) }]) {
    sandbox.next('settings/biometrics', mishap);
    await finger.click();
    await page.locator('#ModalAlertButtonVolver').click();
    await expect(finger).toBeChecked();
  }
  await finger.click();
  await expect(finger).not.toBeChecked();
  expect(laura.biometrics['browser']).toBe('');
  // Nor does a finger approve anything else from now on.
  const isForgotten = () =>
    page.evaluate(
      () => !localStorage['device.sign_in_secret'] && localStorage['CapacitorStorage.biometric_flag'],
    );
  expect(await isForgotten()).toBe('{"isActive":false}');
  await switchOn();
  await expect(finger).toBeChecked();
  sandbox.next('signup/consultBiometrics', { lost: 'before' });
  await openAgain();
  await expect(finger).toBeChecked();
  // The same where the backend has switched it off.
  laura.biometrics = {};
  await openAgain();
  await expect.poll(isForgotten).toBe('{"isActive":false}');
  await expect(finger).not.toBeChecked();
});

test('a blocked account lets nobody in', async ({ page, sandbox }) => {
  await openSecurity(page, sandbox);
  await page.getByRole('button', { name: 'Bloquear cuenta' }).click();
  const pin = page.getByPlaceholder('PIN');
  const block = page.getByRole('button', { name: 'Bloquear', exact: true });
  await pin.fill('12a4');
  await block.click();
  await block.click();
  await expect(page.getByText('Solo se permiten números')).toHaveCount(1);
  await pin.fill('1234');
  await block.click();
  await expect(page.locator('ion-alert')).toHaveCount(0);
  await expect.poll(() => sandbox.world.customers[0].lockedUntil).toBe(Infinity);

  sandbox.world.sessions = {};
  await page.evaluate(() => window.device.go('/dashboard-menu/home/my-account'));
  await page.getByRole('button', { name: 'Salir' }).click();
  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  await page.locator('#LoginInputPhone').fill('3001234567');
  await page.getByRole('button', { name: 'INGRESAR' }).click();
  await expect(page.getByText('la cuenta fue bloqueada por su dueño')).toBeVisible();
});
