import { expect, type Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';

/** Starts the application with a session of Laura's: her home comes first. */
export async function startSignedIn(page: Page, sandbox: Sandbox, path = '/'): Promise<void> {
  const [laura] = sandbox.world.customers;
  sandbox.world.sessions['token'] = laura.id;
  await page.addInitScript((phone) => {
    localStorage.setItem('CapacitorStorage.PHONE_NUMBER', phone);
    sessionStorage.setItem('TAVLO_AUTH_TOKEN', 'token');
  }, laura.phone);
  await page.goto(path);
}

/** A page behind the home, which no address opens directly. */
export async function openSignedIn(page: Page, sandbox: Sandbox, path: string): Promise<void> {
  await startSignedIn(page, sandbox);
  await page.locator('app-dashboard').waitFor();
  await page.evaluate((address) => window.device.go(address), path);
}

/** The next start finds Laura's number and her finger. */
export async function knownByFinger(page: Page, sandbox: Sandbox): Promise<void> {
  const [laura] = sandbox.world.customers;
  laura.biometrics['browser'] = 'secret';
  await page.addInitScript((phone) => {
    localStorage.setItem('CapacitorStorage.PHONE_NUMBER', phone);
    localStorage.setItem('device.sign_in_secret', 'secret');
    localStorage.setItem('CapacitorStorage.biometric_flag', '{"isActive":true}');
  }, laura.phone);
}

/** The first start finds Laura's number; what the application then forgets stays forgotten. */
export const known = (page: Page) =>
  page.addInitScript(() => {
    if (!localStorage.getItem('known')) localStorage.setItem('CapacitorStorage.PHONE_NUMBER', '573001234567');
    localStorage.setItem('known', 'true');
  });

/** From the PIN entry of one customer to the session of another. */
export async function changeToAndres(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Más opciones' }).click();
  await page.getByRole('button', { name: 'Cambiar usuario' }).click();
  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  await page.locator('#LoginInputPhone').fill('3123456789');
  await page.getByRole('button', { name: 'INGRESAR' }).click();
  await expect(page.getByText('312 345 6789').last()).toBeVisible();
  await page.locator('#PinInputPin').last().pressSequentially('1234');
}
