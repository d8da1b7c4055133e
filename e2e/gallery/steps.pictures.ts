import { startSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures } from './gallery.ts';

pictures('steps', {
  origin: async (page, sandbox) => {
    await startSignedIn(page, sandbox);
    await page.locator('app-dashboard').waitFor();
    await page.evaluate(() => window.device.open('tavlo://pse'));
    await page.locator('app-pocket-select label').nth(1).click();
  },
  'origin, failed': async (page, sandbox) => {
    await startSignedIn(page, sandbox);
    await page.locator('app-dashboard').waitFor();
    sandbox.next('pockets/money/GetPocketsUsersBalances', { answer: refuse(500, 'X', 'x') });
    await page.evaluate(() => window.device.open('tavlo://pse'));
    await page.locator('app-failure-state').waitFor();
  },
});
