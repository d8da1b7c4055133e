import type { Page } from '@playwright/test';
import { address } from './address.ts';
import { pressBack } from './back-button.ts';
import { typePin } from './keypads.ts';
import { sendToAndres } from './send-to-andres.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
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

/** Where a screen reader goes on. */
const focused = (page: Page) => page.evaluate(() => document.activeElement!.localName);

test('money is sent after a wrong PIN, and each page on the way can be read aloud', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await startSignedIn(page, sandbox);
  await sendToAndres(page, '50000');
  await typePin(page, '4321');
  await page.locator('#ModalAlertButtonVolver').click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'PIN de tu cuenta' })).toBeVisible();
  await expect.poll(() => focused(page)).not.toBe('body');
  await typePin(page);
  await expect(page.getByText('Transacción aprobada')).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole('navigation', { name: 'Menú principal' })).toBeVisible();
  await expect(page.locator('app-dashboard')).toContainText('$1.199.800');
  await expect.poll(() => focused(page)).not.toBe('body');
  expect(laura.balance).toBe(1_199_800.5);
});

test('a limit is refused and then lowered, and the page stays in reach', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  await openSignedIn(page, sandbox, '/dashboard-menu/home/limits');
  await page.getByRole('button', { name: 'Envíos a usuarios' }).click();
  const amount = page.getByRole('textbox', { name: 'Monto máximo por transacción' });
  await amount.fill('20000000');
  await amount.press('Enter');
  await page.locator('ion-alert').getByRole('button', { name: 'Volver' }).click();
  await amount.fill('40000');
  await amount.press('Enter');
  await expect.poll(() => laura.limits[35].max_amount_per_op).toBe(40_000);
  await expect(amount).toHaveValue('$40.000');
  await page.getByRole('button', { name: 'Más sobre Envíos a usuarios' }).click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
});

test('who leaves a purchase for the home finds no window above it, and a link leaves the back button alive', async ({
  page,
  sandbox,
}) => {
  sandbox.world.customers[0].balance = 100;
  const goal = (goal_id: number) =>
    address('/dashboard-menu/home/goal-detail-community', {
      goal_id,
      community: { vault_id: 21, type_vault: 3 },
    });
  await openSignedIn(page, sandbox, goal(41));
  await page.getByRole('button', { name: 'COMPRAR YA' }).click();
  await page.getByText('Casa', { exact: true }).click();
  await page.getByRole('button', { name: 'CONTINUAR' }).last().click();
  await page.getByRole('button', { name: 'Ir a saldo disponible' }).click();
  await expect(page.locator('app-dashboard')).toContainText('$100');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  // Long enough for what was asked for on the way out.
  await page.waitForTimeout(1000);
  await expect(page.locator('ion-modal')).toHaveCount(0);

  await page.evaluate((address) => window.device.go(address), goal(42));
  await page.getByRole('button', { name: 'Mover el dinero de tu meta' }).click();
  await expect(page.getByRole('button', { name: /^Meter/ }).last()).toBeVisible();
  await page.evaluate(() => window.device.open('tavlo://referidos'));
  await expect(page.locator('#SharedSocialDivCode')).toBeVisible();
  await pressBack(page);
  await expect(page.locator('app-shared-social')).toHaveCount(0);
});

test('a dialog can be answered while it is still on its way up', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, '/dashboard-menu/home/security-and-auth');
  // In the very frame in which the button appears.
  await page.evaluate(() => {
    const seen = new MutationObserver(() => {
      const change = document.querySelector<HTMLElement>('ion-alert .alert-button:last-child');
      if (change) seen.disconnect();
      change?.click();
    });
    seen.observe(document.body, { childList: true, subtree: true });
  });
  await page.getByRole('button', { name: 'Cambiar PIN' }).click();
  await expect(page.locator('ion-alert')).toContainText('Solo se permiten números.');
});
