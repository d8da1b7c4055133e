import type { Page } from '@playwright/test';

/** One option of the select with that id. */
export async function choose(page: Page, id: string, option: string): Promise<void> {
  await page.locator(id).click();
  await page.getByRole('button', { name: option, exact: true }).click();
}
