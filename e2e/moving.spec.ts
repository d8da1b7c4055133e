import { typePin } from './keypads.ts';
import { openSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

// As on a phone: the window of the PIN is still on its way out when the answer comes.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('a page can be read aloud again as soon as nothing lies over it', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, '/visa?tab=digital');
  await page.getByRole('button', { name: 'Ver información' }).click();
  await typePin(page.locator('app-pinkeyboard'));
  await expect(page.locator('#VisaDivCardinformation')).toHaveText(/^4000/);
  // What is hidden from screen readers has no role.
  await expect(page.getByRole('button', { name: 'Ayuda' })).toBeVisible();
});
