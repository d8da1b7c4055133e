import type { Page } from '@playwright/test';
import { expect } from './test.ts';

/** Scrolls a long list until the text is in view; each page of it has to arrive first. */
export async function scrollTo(page: Page, text: string): Promise<void> {
  await page
    .locator('app-long-list')
    .last()
    .hover({ position: { x: 20, y: 20 } });
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText(text)).toBeInViewport({ timeout: 100 });
  }).toPass();
}

/** Shows a slide of the carousel in front, from 0. */
export const slideTo = (page: Page, index: number): Promise<void> =>
  page
    .locator('swiper-container')
    .last()
    .evaluate((carousel: HTMLElement & { swiper: { slideTo(at: number, speed: number): void } }, at) => {
      carousel.swiper.slideTo(at, 0);
    }, index);
