import { expect, type Page } from '@playwright/test';

/**
 * Nobody touches the phone until the session ends; the journey has installed its clock. What comes under the
 * resting mouse meanwhile counts as a touch: then the time goes by again.
 */
export async function letSessionEnd(page: Page): Promise<void> {
  await expect(async () => {
    await page.clock.fastForward('05:00');
    await expect(page.getByRole('heading', { name: 'Tu sesión ha expirado' })).toBeVisible({ timeout: 2000 });
  }).toPass();
}
