import { expect, type Page } from '@playwright/test';

/** The phone's back button, as soon as no call holds it. */
export async function pressBack(page: Page): Promise<void> {
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await page.evaluate(() => window.device.back());
}
