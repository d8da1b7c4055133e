import { expect, test } from './test.ts';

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
      await page.evaluate(() => {
        window.device.open('tavlo://didit');
        window.device.back();
      });
      await page.keyboard.press('Escape');
      await page.waitForTimeout(500);
      await expect(page.getByText('!No te quedes sin lo último!')).toBeVisible();
    });
  });
}
