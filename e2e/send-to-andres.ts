import type { Page } from '@playwright/test';
import { typeDigits } from './keypads.ts';

/** From the home to the PIN, with Andrés as the recipient. */
export async function sendToAndres(page: Page, amount: string, subject = 'Almuerzo'): Promise<void> {
  await page.locator('app-dashboard').waitFor();
  await page.evaluate(() => window.device.open('tavlo://enviar'));
  await chooseAndres(page, amount, subject);
}

export async function chooseAndres(page: Page, amount: string, subject: string): Promise<void> {
  await describeToAndres(page, amount, subject);
  await page.locator('#SendMoneySubjectBtnContinue').click();
  await page.locator('#CostsResumeBtnContinue').click();
  await page.locator('#PinBtn1').waitFor();
}

/** Which amount, from him or to him, and what for. */
export async function describeToAndres(page: Page, amount: string, subject: string): Promise<void> {
  await page.locator('#ContactItemContact0').click();
  await typeDigits(page, amount);
  await page.locator('#PadBtnCheck').click();
  await page.locator('#SendMoneySubjectInputSubject').fill(subject);
}
