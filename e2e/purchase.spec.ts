import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { address } from './address.ts';
import { pressBack } from './back-button.ts';
import { choose } from './choose.ts';
import { typePin } from './keypads.ts';
import { openSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

/** What Laura has saved for in a community: headphones, and a course of which the partner pays a fifth. */
const GOAL = 41;
const SHARED_GOAL = 42;

async function buy(page: Page, sandbox: Sandbox, goal_id = GOAL): Promise<void> {
  const community = { vault_id: 21, type_vault: 3, name_vault: 'Fondo Manos Unidas' };
  const goal = address('/dashboard-menu/home/goal-detail-community', { goal_id, community });
  await openSignedIn(page, sandbox, goal);
  await page.getByRole('button', { name: 'COMPRAR YA' }).click();
}

const next = (page: Page) => page.getByRole('button', { name: 'CONTINUAR' }).last().click();

test('a product comes by post once the balance covers its costs, and is paid once', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  laura.balance = 100;
  // More than the headphones cost.
  laura.goals.find(({ id }) => id === GOAL)!.balance = 330_000;
  await buy(page, sandbox);
  await page.getByText('Casa', { exact: true }).click();
  await next(page);
  const costs = page.locator('app-modal-costs');
  await expect(costs).toContainText('$330.000');
  await expect(costs).toContainText('$1.320');
  await expect(costs.getByRole('button', { name: 'CONTINUAR' })).toBeDisabled();
  await costs.getByRole('button', { name: 'Ir a saldo disponible' }).click();
  await expect(page.locator('app-dashboard')).toContainText('$100');

  laura.balance = 5000;
  await page.reload();
  await buy(page, sandbox);
  await page.getByText('Casa', { exact: true }).click();
  await next(page);
  await next(page);
  const pad = page.locator('app-confirm-marketplace');
  // Whoever thinks it over finds the goal as it was.
  await pad.getByRole('button', { name: 'Cerrar' }).click();
  await page.getByRole('button', { name: 'COMPRAR YA' }).click();
  await page.getByText('Casa', { exact: true }).click();
  await next(page);
  await next(page);
  await expect(pad).toContainText('Fondo Manos Unidas');
  await expect(pad).toContainText('$320.000');
  await typePin(pad, '4321');
  await page.getByRole('button', { name: 'VOLVER A INTENTARLO' }).click();
  await typePin(pad);
  await expect(page.locator('app-voucher-v2')).toContainText('COMPRA EN MARKETPLACE');
  await expect(pad).toHaveCount(0);
  expect(laura.balance).toBe(3680);
  expect(laura.goals.map(({ id }) => id)).not.toContain(GOAL);
  await page.locator('#VoucherBtnClose').click();
  await expect(page).toHaveURL(/community-details-active/);
});

test('who comes back with the missing money learns of the tax that begins with the purchase', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  Object.assign(laura, { knowsTax: false, balance: 100 });
  laura.goals.find(({ id }) => id === GOAL)!.balance = 330_000;
  await buy(page, sandbox);
  await page.getByText('Casa', { exact: true }).click();
  await next(page);
  await expect(page.getByText('Fondos insuficientes')).toBeVisible();
  laura.balance = 5000;
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await page.getByText('CONTINUAR DE TODOS MODOS').click();
  await next(page);
  await expect(page.locator('app-confirm-marketplace')).toBeVisible();
});

test('a new address is stored once, also when the list does not come again', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  await buy(page, sandbox);
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await page.getByRole('button', { name: 'COMPRAR YA' }).click();
  const another = page.getByRole('button', { name: 'Elegir una nueva dirección' });
  await another.click();
  // Back leads to the list, not out of the purchase.
  await pressBack(page);
  await another.click();
  await page.getByLabel('Nombre personalizado').fill('Finca');
  await choose(page, '#SlctState', 'Antioquia');
  await choose(page, '#SlctCity', 'Rionegro');
  await page.getByLabel('Dirección', { exact: true }).fill('Calle 50 # 48-20');
  sandbox.next('users/getaddress', { answer: refuse(500, 'X', 'x') });
  await page.getByRole('button', { name: 'GUARDAR DIRECCIÓN' }).click();
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(page.getByRole('radio', { name: 'Finca' })).toBeChecked();
  expect(laura.addresses.filter(({ address_name }) => address_name === 'Finca')).toHaveLength(1);

  // A quote that did not come leads nowhere.
  sandbox.next('cash/get_costs', { answer: refuse(409, 'X', 'Sin costos|Intenta más tarde') });
  await next(page);
  await expect(page.locator('ion-alert')).toContainText('Sin costos');
});

test('a purchase whose answer was lost leads to the goals, which tell that it was made', async ({
  page,
  sandbox,
}) => {
  await buy(page, sandbox);
  await page.getByText('Casa', { exact: true }).click();
  await next(page);
  await next(page);
  sandbox.next('pockets/accomplishedgoal', { lost: 'after' });
  await typePin(page);
  await expect(page.getByText('Mira en tus metas')).toBeVisible();
  await page.getByRole('button', { name: 'Entendido' }).click();
  await expect(page).toHaveURL(/goal-list-community/);
  await expect(page.locator('app-confirm-marketplace')).toHaveCount(0);
});

test('a course that the partner pays in part comes by e-mail', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  laura.goals.find(({ id }) => id === SHARED_GOAL)!.balance = 400_000;
  await buy(page, sandbox, SHARED_GOAL);
  await page.getByText('laura@correo.co').click();
  await next(page);
  const shares = page.locator('app-goal-costs');
  await expect(shares).toContainText('$400.000');
  await expect(shares).toContainText('$100.000');
  await expect(shares).toContainText('la otra parte la pone Fondo Manos Unidas.');

  // Why it cannot go on is read before anything else opens.
  sandbox.next('cash/get_costs', { answer: refuse(409, 'X', 'Sin costos|Intenta más tarde') });
  await next(page);
  await page.locator('ion-alert').getByRole('button', { name: 'VOLVER' }).click();
  await page.getByRole('button', { name: 'COMPRAR YA' }).click();
  await page.getByText('laura@correo.co').click();
  await next(page);

  await next(page);
  await expect(page.locator('app-modal-costs')).toContainText('$1.600');
  await next(page);
  await expect(page.locator('app-confirm-marketplace')).toContainText('$400.000');
  await typePin(page);
  await expect(page.locator('app-voucher-v2')).toContainText('Fondo Manos Unidas');
  await expect(page.locator('app-voucher-v2')).toContainText('$400.000');
  expect(laura.achievedGoals[0]).toMatchObject({ id: SHARED_GOAL, balance: 400_000 });
});
