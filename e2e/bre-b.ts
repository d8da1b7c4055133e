import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { typeDigits } from './keypads.ts';
import { openSignedIn } from './signed-in.ts';

/** Laura has been here before: she has read the introduction and accepted the documents. */
export async function openBreB(page: Page, sandbox: Sandbox, path = ''): Promise<void> {
  const { phone } = sandbox.world.customers[0];
  await page.addInitScript((number) => {
    localStorage.setItem(`CapacitorStorage.bre-b-first-time:${number}`, '{"firstTime":false}');
    localStorage.setItem(`CapacitorStorage.bre-b-consented:${number}`, '2026-01-02T15:00:00.000Z');
  }, phone);
  await openSignedIn(page, sandbox, `/dashboard-menu/home/bre-b${path && `/${path}`}`);
}

/** The code that went to Laura by e-mail. */
export async function typeCode(page: Page, code = '12345'): Promise<void> {
  await page.getByText('lau***@correo.co').waitFor();
  await page.locator('#otp-code').fill(code);
}

/** From the key to the summary. */
export async function fillTransfer(page: Page, key: string, amount: string): Promise<void> {
  await page.getByLabel('Llave').fill(key);
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.locator('app-detail-transfer-modal').getByRole('button', { name: 'Continuar' }).click();
  await typeDigits(page, amount);
  await page.locator('#PadBtnCheck').click();
}

/** From the key to the PIN. */
export async function payKey(page: Page, key: string, amount: string): Promise<void> {
  await fillTransfer(page, key, amount);
  await page.getByRole('button', { name: 'Confirmar transferencia' }).click();
  await page.locator('app-transfer-pin').waitFor();
}

export async function confirmPin(page: Page, pin = '1234'): Promise<void> {
  await page.locator('app-transfer-pin #otp-code').fill(pin);
  await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
}
