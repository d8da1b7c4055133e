import type { Page } from '@playwright/test';
import { expect } from './test.ts';

/** Scrolls a long list until the text is in view; each page of it has to arrive first. */
export async function scrollTo(page: Page, text: string): Promise<void> {
  // Whatever list is there once the page stands: one that is being left would take the pointer with it.
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText(text)).toBeInViewport({ timeout: 100 });
  }).toPass();
}

/** Renews the home. */
export async function pullDown(page: Page): Promise<void> {
  await expect(page.locator('ion-refresher')).not.toHaveClass(/refresher-active/);
  await page.mouse.move(200, 450);
  await page.mouse.down();
  await page.mouse.move(200, 800, { steps: 10 });
  await page.mouse.up();
}

/** Shows a slide of the carousel in front, from 0. */
export const slideTo = (page: Page, index: number): Promise<void> =>
  page
    .locator('swiper-container')
    .last()
    .evaluate((carousel: HTMLElement & { swiper: { slideTo(at: number, speed: number): void } }, at) => {
      carousel.swiper.slideTo(at, 0);
    }, index);
