import { expect, type Page } from '@playwright/test';

/** The phone's back button, as soon as no call holds it and no page is on its way. */
export async function pressBack(page: Page): Promise<void> {
  // Looked at and pressed in one go: the next call may begin at any time.
  const press = () =>
    page.evaluate(() => {
      const isHeld = !!document.querySelector('ion-loading, ion-router-outlet > .ion-page-invisible');
      if (!isHeld) window.device.back();
      return isHeld;
    });
  await expect.poll(press).toBe(false);
}
