import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { test } from '../test.ts';

/** How to get to a screen, and into the state that its picture shows. */
type Way = (page: Page, sandbox: Sandbox) => Promise<unknown>;

/** A picture of each screen of an area: `pictures('card', { 'limits, saving': (page) => page.goto(…) })`. */
export function pictures(area: string, ways: Record<string, Way>): void {
  for (const [name, way] of Object.entries(ways)) {
    test(`${area}: ${name}`, async ({ page, sandbox }, { project }) => {
      await page.addInitScript((size) => {
        addEventListener('DOMContentLoaded', () => (document.documentElement.style.fontSize = size));
      }, project.metadata['text'] as string);
      await way(page, sandbox);
      await page.waitForLoadState('networkidle');
      await page.evaluate(() => document.fonts.ready);
      // A sheet that can be drawn down is held up by its animation: it takes the time that it needs.
      const hasSheet = await page.locator('.modal-sheet').count();
      if (hasSheet) await page.waitForTimeout(600);
      await page.screenshot({
        path: `gallery/${area}/${name}.${project.name}.png`,
        animations: hasSheet ? 'allow' : 'disabled',
      });
    });
  }
}

/** Makes the window as tall as what the page holds. */
export async function unroll(page: Page): Promise<void> {
  const missing = await page
    .locator('ion-content')
    .last()
    .evaluate(async (content: HTMLElement & { getScrollElement(): Promise<HTMLElement> }) => {
      const scroll = await content.getScrollElement();
      return scroll.scrollHeight - scroll.clientHeight;
    });
  const { width, height } = page.viewportSize()!;
  await page.setViewportSize({ width, height: height + missing });
}
