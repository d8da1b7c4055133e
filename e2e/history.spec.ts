import type { Sandbox } from '../sandbox/sandbox.ts';
import { address } from './address.ts';
import { pressBack } from './back-button.ts';
import { typePin } from './keypads.ts';
import { scrollTo } from './scroll.ts';
import { sendToAndres } from './send-to-andres.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

const history = '/dashboard-menu/home/mi-historial';

const pagesAsked = ({ calls }: Sandbox, path: string) =>
  calls.filter((call) => call.path === path).map(({ body }) => (body as { page_number: number }).page_number);

test('the history is read to its end, over a page that failed', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.locator('app-dashboard').waitFor();
  await page.evaluate(() => window.device.open('tavlo://historial'));
  await expect(page.locator('app-mi-historial')).toContainText('Saldo disponible$1.250.000,50');
  await expect(page.locator('app-movement').first()).toContainText('Librería del Parque - $45.900');

  sandbox.next('home/historial', { answer: Response.json({ status: false, message: 'Hoy no' }) });
  await scrollTo(page, 'No pudimos cargar más.');
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  // A screen reader goes on with what comes.
  await expect(page.locator('app-movement').nth(9)).toBeFocused();
  await scrollTo(page, '+ $50.000');
  await expect(page.locator('app-movement')).toHaveCount(24);
  expect(pagesAsked(sandbox, 'home/historial')).toEqual([1, 2, 2, 3]);

  await pressBack(page);
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
});

test('a pocket and a goal show only their own movements', async ({ page, sandbox }) => {
  const cofre = { vault_id: 11, name_vault: 'Vacaciones', balance: 320_000 };
  await openSignedIn(page, sandbox, address(history, { isCofre: true, cofre, isChest: true }));
  const movements = page.locator('app-movement');
  await expect(movements).toHaveCount(2);
  await expect(movements.first()).toContainText('Mercado del Sur');
  await page.getByRole('button', { name: 'Actividad' }).click();
  await expect(page.locator('app-historial-lista-actividad article')).toHaveCount(2);
  await page.getByRole('button', { name: 'Volver' }).click();

  const asked = sandbox.calls.length;
  const goal = { goal_id: 31, name_goal: 'Bicicleta', balance: 270_000 };
  await page.evaluate(
    (path) => window.device.go(path),
    address(history, { isGoal: true, goal, seleccionadoBotonActividad: true }),
  );
  await expect(page.locator('app-historial-lista-actividad article')).toHaveCount(1);
  await expect(page.getByText('$270.000')).toBeVisible();
  expect(sandbox.calls.slice(asked).map(({ path }) => path)).not.toContain('home/historial');

  // The menu leads on to the history of the account.
  await page.getByRole('navigation').getByRole('button', { name: 'Menú' }).click();
  await page.locator('app-menu-main-option').getByRole('button', { name: 'Historial' }).click();
  await expect(movements.first()).toContainText('Librería del Parque');
  await page.getByRole('button', { name: 'Actividad' }).click();
  await expect.poll(() => page.locator('app-historial-lista-actividad article').count()).toBeGreaterThan(1);
});

test('a receipt is shared as one picture, and again after the share sheet was closed', async ({
  page,
  sandbox,
}) => {
  sandbox.world.customers[0].movements[0].sequence = '../2024/a-1';
  await openSignedIn(page, sandbox, history);
  await page.locator('app-movement button').first().click();
  const share = page.getByRole('button', { name: 'Compartir comprobante' });
  await page.evaluate(() => (window.device.shareSheet = 'closed'));
  await share.dblclick();
  await expect(share).toBeEnabled();
  await page.evaluate(() => (window.device.shareSheet = 'sent'));
  await share.click();
  await expect
    .poll(() => page.evaluate(() => window.device.shared))
    .toMatchObject([{ title: 'Comprobante', files: [expect.stringMatching(/comprobante-2024a-1\.png$/)] }]);
  await page.getByRole('button', { name: 'Volver' }).click();
  await expect(page.locator('app-voucher-modal')).toHaveCount(0);
});

test.describe('in Madrid, where the new year has begun', () => {
  test.use({ timezoneId: 'Europe/Madrid' });

  test('a payment has the date of Colombia wherever it stands', async ({ page, sandbox }) => {
    const now = Date.parse('2026-12-31T19:00:00-05:00');
    sandbox.world.now = () => now;
    await page.clock.setFixedTime(now);
    await startSignedIn(page, sandbox);
    await sendToAndres(page, '50000', 'Uvas');
    await typePin(page);
    await expect(page.locator('app-voucher-v2')).toContainText('dic 31 2026, 07:00 p. m.');
    await page.locator('#VoucherBtnClose').click();

    await page.evaluate(() => window.device.open('tavlo://historial'));
    const payment = page.locator('app-movement').first();
    await expect(payment).toContainText('dic 31, 07:00 p. m.');
    await expect(page.locator('app-historial-lista').getByRole('heading').first()).toHaveText('dic 2026');
    await payment.click();
    await expect(page.locator('app-voucher-modal')).toContainText('31 dic 2026 · 7:00 p. m.');
  });
});
