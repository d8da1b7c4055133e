import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { startSignedIn } from './signed-in.ts';

/** Where the home and its menus lead, as far as it is still to come. */
const PAGES = ['community-list'];

/** Laura's home as it will be when no page is missing: each menu has all its entries. */
export async function startWithAllPages(page: Page, sandbox: Sandbox): Promise<void> {
  await startSignedIn(page, sandbox, '/kit');
  await page.getByRole('heading').first().waitFor();
  await page.evaluate((paths) => {
    window.device.addPages(...paths.map((path) => `dashboard-menu/home/${path}`));
    return window.device.go('/dashboard-menu/home');
  }, PAGES);
}
