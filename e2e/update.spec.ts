import type { Page } from '@playwright/test';
import { expect, test } from './test.ts';

async function letsNobodyPass(page: Page): Promise<void> {
  await page.evaluate(() => {
    window.device.open('tavlo://didit?serial_id=1');
    window.device.back();
  });
  await page.keyboard.press('Escape');
  await page.waitForTimeout(500);
  await expect(page.getByText('!No te quedes sin lo último!')).toBeVisible();
}

for (const [platform, opened] of [
  ['android', 'store:co.tavlo.app'],
  ['ios', 'store:id0000000000'],
  ['web', 'http://localhost/outside/sitio'],
] as const) {
  test.describe(`an outdated version on ${platform}`, () => {
    test.use({ phone: { platform } });

    test('leads to the new one and lets nobody pass', async ({ page, sandbox }) => {
      sandbox.world.retiredVersions.push('1.0.0');
      await page.goto('/');
      await page.getByRole('button', { name: 'ACTUALIZAR' }).click();
      await expect.poll(() => page.evaluate(() => window.device.opened)).toEqual([opened]);
      await letsNobodyPass(page);
    });
  });
}

test('an outdated version is told so although its answer comes late', async ({ page, sandbox }) => {
  sandbox.world.retiredVersions.push('1.0.0');
  const answerVersion = sandbox.hold('apps/checkVersion');
  await page.clock.install();
  await page.goto('/');
  await expect.poll(() => sandbox.calls.at(-1)?.path).toBe('apps/checkVersion');
  await page.clock.runFor(4000);
  await expect(page.getByRole('button', { name: 'REGISTRARME' })).toBeVisible();
  answerVersion();
  await expect(page.getByText('!No te quedes sin lo último!')).toBeVisible();
  await letsNobodyPass(page);
});
