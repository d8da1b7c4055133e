import type { Page } from '@playwright/test';
import { book } from '../sandbox/ledger.ts';
import { Operation } from '../src/app/core/backend/money/operation.ts';
import { pressBack } from './back-button.ts';
import { pullDown } from './scroll.ts';
import { startSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

test.use({ phone: { platform: 'ios' } });

const balances = (page: Page) => page.getByRole('group', { name: 'Saldos' });

test('the balances appear, the total only when asked for', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await expect(balances(page)).toContainText('$1.250.000,50 Saldo disponible');
  await expect(balances(page)).toContainText('$······ Saldo total');
  await page.getByRole('button', { name: 'Mostrar saldo total' }).click();
  await expect(balances(page)).toContainText('$3.055.000,50');

  await page.getByRole('button', { name: 'Qué es el saldo total' }).click();
  await page.getByRole('button', { name: 'Entendido' }).click();
  await expect(page.getByRole('alertdialog')).toBeHidden();

  expect(sandbox.calls.find(({ path }) => path === 'apps/saveUserVersion')?.body).toEqual({
    ip: '192.168.1.20',
    description: '1.0.0',
    device_type_id: 2,
  });
});

test('what moves money outside of the application shows in the balance and the feed alike', async ({
  page,
  sandbox,
}) => {
  const newest = page.locator('app-feed-v2').first();
  const deposit = (amount: number) =>
    book(sandbox.world, sandbox.world.customers[0], {
      operation: Operation.QUIB_DEPOSIT,
      sign: '+',
      amount,
      title: 'Depósito Quib',
      party: 'Quib Centro',
    });
  const comeBack = () =>
    page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await startSignedIn(page, sandbox);
  await newest.waitFor();
  deposit(11_000);
  await comeBack();
  await expect(newest).toContainText('$11.000');

  await page.locator('#HomeDivChirp').click();
  await page.locator('app-ultrasound').waitFor();
  deposit(22_000);
  await page.locator('app-ultrasound').getByRole('button', { name: 'Cerrar' }).click();
  await expect(newest).toContainText('$22.000');
  // All of it is income of this month.
  await expect(page.locator('app-dashboard-hero')).toContainText('$1.328.180,25');

  await page.evaluate(() => window.device.open('tavlo://tienda'));
  await page.getByText('Recargas').click();
  await page.frameLocator('iframe').getByRole('heading', { name: 'Página del aliado' }).waitFor();
  await page.getByRole('button', { name: 'Cerrar' }).click();
  // Another page is still in front.
  await page.getByText('Recargas').waitFor();
  deposit(33_000);
  await pressBack(page);
  await expect(newest).toContainText('$33.000');
  await expect(balances(page)).toContainText('$1.316.000,50');

  // Who has scrolled down keeps their place.
  const heading = page.getByRole('heading', { name: 'Feed' });
  await page.locator('app-feed-v2').last().scrollIntoViewIfNeeded();
  await expect(heading).not.toBeInViewport();
  deposit(44_000);
  await comeBack();
  await expect(balances(page)).toContainText('$1.360.000,50');
  await expect(newest).toContainText('$33.000');
  await heading.scrollIntoViewIfNeeded();
  await expect(newest).toContainText('$44.000');
});

test('an unknown balance is no balance of zero, and coming back or pulling the page down asks again', async ({
  page,
  sandbox,
}) => {
  sandbox.next('pockets/money/availablebalance', { answer: refuse(500, 'ERROR', 'Hubo un error') });
  await startSignedIn(page, sandbox);
  await expect(balances(page)).toContainText('Saldo total');
  await expect(balances(page).getByRole('status')).toBeVisible();
  await expect(balances(page)).not.toContainText('$0');
  await page.evaluate(() => window.device.go('/dashboard-menu/home/permissions'));
  await expect(page.getByRole('heading', { name: 'Permisos que te pedimos' })).toBeVisible();
  await pressBack(page);
  await expect(balances(page)).toContainText('$1.250.000,50');

  // A changed profile begins with the first section again.
  await page.locator('#Metas').click();
  Object.assign(sandbox.world.customers[0], { balance: 99_000, email: 'otra@correo.co' });
  const renewed = page.waitForResponse('**/settings/getUser*');
  await pullDown(page);
  await renewed;
  await expect(balances(page)).toContainText('$99.000,00');
  await expect(page.locator('[id="Bre-B"]')).toHaveAttribute('aria-current', 'true');

  // What was known stays when the next answer fails, until the connection is back, but is not taken for new.
  for (const path of ['pockets/money/availablebalance', 'home/inboxes/check'])
    sandbox.next(path, { lost: 'before' });
  sandbox.world.customers[0].balance = 98_000;
  await pullDown(page);
  await expect(page.getByText('No encontramos una conexión a internet.')).toBeVisible();
  await page.locator('#ModalAlertButtonVolver').click();
  await expect(balances(page)).toContainText('$99.000,00');
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(balances(page)).toContainText('$98.000,00');
});

test('without a mission and a saving the top of the home leaves their places empty', async ({
  page,
  sandbox,
}) => {
  sandbox.next('home/missions/byid', { answer: new Response() });
  sandbox.next('home/stats/monthlysaving', { answer: answer({}) });
  await startSignedIn(page, sandbox);
  await expect(balances(page)).toContainText('$1.250.000,50');
  await expect(page.locator('app-dashboard-hero').getByRole('status')).toHaveCount(0);
  await expect(page.locator('app-dashboard-hero')).not.toContainText(/%|Ahorra|este mes/);
});

test('at night the status bar stays readable, also below a menu and after coming back', async ({
  page,
  sandbox,
}) => {
  const night = new Date().setUTCHours(26);
  sandbox.world.now = () => night;
  await startSignedIn(page, sandbox);
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
  const style = () => page.evaluate(() => window.device.statusBar.style);
  await expect.poll(style).toBe('DARK');
  await page.getByRole('button', { name: 'Menú lateral' }).click();
  await expect.poll(style).toBe('LIGHT');
  await pressBack(page);
  await expect.poll(style).toBe('DARK');
  await page.evaluate(() => window.device.go('/dashboard-menu/home/permissions'));
  await expect.poll(style).toBe('LIGHT');
  await page.evaluate(() => window.device.go('/dashboard-menu/home/money-confirmation-pin'));
  await expect.poll(style).toBe('DARK');
  await pressBack(page);
  await expect.poll(style).toBe('LIGHT');
  await pressBack(page);
  await expect.poll(style).toBe('DARK');
});

test('an unconfirmed e-mail address comes first', async ({ page, sandbox }) => {
  sandbox.world.customers[0].emailConfirmed = false;
  await startSignedIn(page, sandbox);
  await expect(page).toHaveURL('/dashboard-menu/home/confirm-email');
});
