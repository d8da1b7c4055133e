import type { Page } from '@playwright/test';
import { letSessionEnd } from './idle.ts';
import { typePin } from './keypads.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

const ENDS: Record<string, (page: Page, refuse: () => void) => Promise<void> | void> = {
  'five minutes without a touch': letSessionEnd,
  'five minutes in the background': async (page) => {
    await page.evaluate(() => window.device.background());
    // A sleeping phone runs no timers.
    await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 5 * 60_000));
    await page.evaluate(() => window.device.foreground());
  },
  'a refusal of the backend': (_page, refuse) => refuse(),
};

for (const [name, end] of Object.entries(ENDS)) {
  test(`${name} ends the session in the middle of a transfer and leaves nothing open`, async ({
    page,
    sandbox,
  }) => {
    // A question of the home that gets its answer late.
    let refuse = () => undefined as void;
    const refused = new Promise<void>((resolve) => (refuse = resolve));
    await page.route('**/home/inboxes/check*', async (route) => {
      await refused;
      await route.fulfill({ status: 401, json: { code: 'UNAUTHORIZED', message: 'Sesión terminada' } });
    });
    await page.clock.install();
    await startSignedIn(page, sandbox);
    await page.locator('app-dashboard').waitFor();
    await page.evaluate(() => window.device.open('tavlo://enviar'));
    await page.locator('#ContactItemContact0').click();
    await page.locator('#PadBtnNine').click();
    await page.locator('#PadBtnCheck').click();
    await page.locator('#SendMoneySubjectInputSubject').fill('Almuerzo');
    await page.locator('#SendMoneySubjectBtnContinue').click();
    await expect(page.locator('ion-modal #CostsResumeBtnContinue')).toBeEnabled();

    await end(page, refuse);
    await expect(page.getByRole('heading', { name: 'Tu sesión ha expirado' })).toBeVisible();
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await expect(page.locator('ion-router-outlet > .ion-page')).toHaveCount(1);
    expect(await page.evaluate(() => sessionStorage.length)).toBe(0);

    await page.getByRole('button', { name: 'Salir' }).click();
    await page.locator('#PinInputPin').pressSequentially('1234');
    await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
  });
}

/** Refusals that could mean something else. */
const MEETINGS: Record<string, (page: Page, end: () => void) => Promise<unknown>> = {
  'a page that loads': (page, end) => {
    end();
    return page.evaluate(() => window.device.go('/dashboard-menu/home/credit-calculator?loan_product_id=1'));
  },
  'the PIN for a card': async (page, end) => {
    await page.evaluate(() => window.device.go('/visa'));
    await page.getByRole('button', { name: 'Ver información' }).click();
    await typePin(page, '123');
    end();
    await page.locator('#PinBtn4').click();
  },
};

for (const [name, meet] of Object.entries(MEETINGS))
  test(`${name} tells the end of the session as such`, async ({ page, sandbox }) => {
    await openSignedIn(page, sandbox, '/dashboard-menu/home/permissions');
    await meet(page, () => (sandbox.world.sessions = {}));
    await expect(page.getByRole('heading', { name: 'Tu sesión ha expirado' })).toBeVisible();
    await expect(page.locator('ion-modal, ion-alert')).toHaveCount(0);
  });

test('a partner’s page that outlives the session uncovers the notice of its end', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await openSignedIn(
    page,
    sandbox,
    '/dashboard-menu/home/webview?typeOfWebView=webview&urlToOpen=/outside/aliado',
  );
  await page.frameLocator('iframe').getByRole('heading', { name: 'Página del aliado' }).waitFor();
  await page.evaluate(() => window.device.background());
  await page.clock.runFor('05:00');
  await page.evaluate(() => window.device.foreground());
  await page.clock.runFor(1000);
  await expect(page).toHaveURL('/disconnected?isExpired=true');
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await page.clock.runFor(1000);
  await page.getByRole('button', { name: 'Salir' }).click();
  await expect(page).toHaveURL(/pin-insert\?visibleButtonBack/);
});

test('who leaves the notice of an ended session without a connection reads so', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, '/disconnected?isExpired=true');
  sandbox.next('login/verifyDirectLogin', { lost: 'before' });
  await page.getByRole('button', { name: 'Salir' }).click();
  await expect(page.getByText('conexión a internet')).toBeVisible();
  await page.getByRole('button', { name: 'Intentar de nuevo' }).click();
  await expect(page).toHaveURL(/pin-insert/);
});
