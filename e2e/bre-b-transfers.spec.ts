import { endTransfers } from '../sandbox/areas/breb/transfers.ts';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { pressBack } from './back-button.ts';
import { confirmPin, fillTransfer, openBreB, payKey } from './bre-b.ts';
import { answer, expect, test } from './test.ts';

const balances = ({ world }: Sandbox) => world.customers.slice(0, 2).map(({ balance }) => balance);
const sent = ({ calls }: Sandbox) => calls.filter(({ path }) => path === 'v1/spi/transfer/send');

/** What leaves the sender: the amount, four per thousand of it, and the commission with its tax. */
const paid = (amount: number) => amount + amount * 0.004 + 1190;

test('money reaches another customer after a wrong PIN, and is sent once', async ({ page, sandbox }) => {
  const [laura, andres] = balances(sandbox);
  await openBreB(page, sandbox, 'transfer-key');
  // Her own key in other letters, and two that nobody has: the first is refused inside a success.
  sandbox.next('v1/spi/keys/resolution', { answer: answer({ code: 'X', message: 'No existe' }) });
  for (const key of [' LAURA@correo.co ', '@NADIE', '@NINGUNO']) {
    await page.getByLabel('Llave').fill(key);
    await page.getByRole('button', { name: 'Continuar' }).click();
    await expect(page.getByText('La llave ingresada no es válida.')).toBeVisible();
  }
  await payKey(page, '312 345 6789', '50000');
  await confirmPin(page, '4321');
  await expect(page.getByText('PIN incorrecto')).toBeVisible();
  await page.getByRole('button', { name: 'intentar de nuevo' }).click();

  // Whoever wants to leave while the PIN is checked stays.
  sandbox.next('debitcards/verifytavlopin', { delay: 500 });
  await confirmPin(page);
  await page.evaluate(() => window.device.back());
  await expect(page.locator('app-voucher-modal')).toContainText('Transacción aprobada');
  await expect(page.locator('app-voucher-modal')).toContainText('Andrés Rojas Peña');
  expect(balances(sandbox)).toEqual([laura - paid(50_000), andres + 50_000]);

  await pressBack(page);
  await expect(page.getByText('Zona Bre-B')).toBeVisible();
  await expect(page.locator('app-transfer-pin')).toHaveCount(0);
  // Nothing is left that could be sent again.
  await page.evaluate(() => window.device.go('/dashboard-menu/home/bre-b/transfer-pin'));
  await expect(page.getByLabel('Llave')).toBeVisible();
  expect(sent(sandbox)).toHaveLength(1);
});

test('a transfer in process is told as such, and ends later', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  laura.balance = 50_000;
  await openBreB(page, sandbox, 'transfer-key');
  await fillTransfer(page, 'sofia@correo.co', '50000');
  await expect(page.getByText('Saldo insuficiente')).toBeVisible();
  // The costs come from another bank's application.
  laura.balance = 60_000;
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await page.getByRole('button', { name: 'Confirmar transferencia' }).click();
  await confirmPin(page);
  await expect(page.locator('app-voucher-modal')).toContainText('En proceso');
  await pressBack(page);
  await page.locator('app-voucher-modal').waitFor({ state: 'detached' });

  endTransfers(sandbox.world);
  await page.evaluate(() => window.device.go('/dashboard-menu/home/mi-historial'));
  await page.locator('app-movement').first().click();
  await expect(page.locator('app-voucher-modal')).toContainText('Transacción aprobada');
});

test('money that the other bank returns is back', async ({ page, sandbox }) => {
  const before = balances(sandbox);
  await openBreB(page, sandbox, 'transfer-key');
  await payKey(page, '1015223344', '50000');
  // The third wrong PIN leads out.
  for (let tries = 0; tries < 3; tries++) {
    await confirmPin(page, '4321');
    await page.getByRole('button', { name: 'intentar de nuevo' }).click();
  }
  await expect(page.getByText('Zona Bre-B')).toBeVisible();
  await page.evaluate(() => window.device.go('/dashboard-menu/home/bre-b/transfer-key'));
  await payKey(page, '1015223344', '50000');
  await confirmPin(page);
  await expect(page.locator('app-voucher-modal')).toContainText('Transacción reversada');
  expect(balances(sandbox)).toEqual(before);
});

test('a transfer whose answer is lost is not paid again without a question', async ({ page, sandbox }) => {
  const [laura] = balances(sandbox);
  await openBreB(page, sandbox, 'transfer-key');
  await payKey(page, '3157778899', '50000');
  sandbox.next('v1/spi/transfer/send', { lost: 'after' });
  await confirmPin(page);
  await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();
  await page.locator('#ModalAlertButtonEntendido').click();
  await expect(page.locator('app-transfer-pin')).toHaveCount(0);

  await page.evaluate(() => window.device.go('/dashboard-menu/home/bre-b/transfer-key'));
  await payKey(page, '3157778899', '50000');
  await confirmPin(page);
  await expect(page.getByText('¿Repetir la operación?')).toBeVisible();
  await page.locator('#ModalAlertButtonVolver').click();
  expect(balances(sandbox)[0]).toBe(laura - paid(50_000));
});

test('a refused transfer says why, and gives the way back', async ({ page, sandbox }) => {
  await page.clock.install();
  const [laura] = sandbox.world.customers;
  laura.balance = 6_000_000;
  await openBreB(page, sandbox, 'transfer-key');
  // The most that can be sent at once.
  await payKey(page, '@sanjose', '5000000');
  laura.balance = 50_000;
  await confirmPin(page);
  await expect(page.getByText('No pudimos completar la transferencia')).toBeVisible();
  await expect(page.getByText('Tu saldo no es suficiente.', { exact: true })).toBeVisible();
  await page.clock.runFor(10_000);
  await expect(page.getByText('Zona Bre-B')).toBeVisible();
  await expect(page.locator('app-transfer-pin')).toHaveCount(0);
  expect(balances(sandbox)[0]).toBe(50_000);
});
