import type { FrameLocator, Page } from '@playwright/test';
import { answerTopUp } from '../sandbox/areas/bank/top-ups.ts';
import { pressBack } from './back-button.ts';
import { scrollTo } from './scroll.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

test('a top-up reaches the pocket that was chosen for it', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  const [pocket] = laura.vaults;
  const before = pocket!.balance;
  const open = () => page.evaluate(() => window.device.open('tavlo://pse'));
  const go = page.getByRole('button', { name: 'CONTINUAR' });
  const choice = page.getByRole('radio', { name: pocket!.name });
  await startSignedIn(page, sandbox);
  await page.locator('app-dashboard').waitFor();

  sandbox.next('pockets/money/GetPocketsUsersBalances', { answer: refuse(500, 'X', 'x') });
  await open();
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(go).toBeDisabled();
  await page.getByText(pocket!.name).click();
  await expect(go).toBeEnabled();

  // The same page, opened for another operation.
  await open();
  await expect(choice).not.toBeChecked();
  await expect(go).toBeDisabled();
  await page.getByText(pocket!.name).click();
  await go.click();

  const bank = page.frameLocator('iframe');
  await bank.getByLabel('¿Cuánto quieres recargar?').fill('50000');
  await bank.getByRole('button', { name: 'Continuar' }).click();
  await bank.getByRole('button', { name: 'Aprobar' }).click();
  await bank.getByRole('button', { name: 'Volver al comercio' }).click();
  await expect(page).toHaveURL('/dashboard-menu/home');
  expect(pocket!.balance).toBe(before + 50_000);
});

const TOP_UPS = '/dashboard-menu/home/my-money/pse/historic-pse';
const history = (page: Page) => page.locator('app-top-up');

async function topUp(page: Page, amount: string): Promise<FrameLocator> {
  await page.locator('app-pocket-select label').first().click();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  const bank = page.frameLocator('iframe');
  await bank.getByLabel('¿Cuánto quieres recargar?').fill(amount);
  await bank.getByRole('button', { name: 'Continuar' }).click();
  return bank;
}

test('the first top-up is explained and approved, the second refused by the bank', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  laura.topUps = [];
  const before = laura.balance;
  const begin = async () => {
    await page.locator('#HomeDivPutMoney').click();
    await page.getByRole('button', { name: 'Recargar Por PSE' }).click();
  };
  await startSignedIn(page, sandbox);
  await begin();
  const explanation = page.locator('app-first-time-pse');
  await explanation.getByRole('button', { name: 'Cerrar' }).click();
  // Who turns back finds the sheet as it was.
  await page.getByRole('button', { name: 'Recargar Por PSE' }).click();
  await explanation.getByRole('button', { name: 'RECARGAR' }).click();
  let bank = await topUp(page, '20000');
  await bank.getByRole('button', { name: 'Aprobar' }).click();
  await bank.getByRole('button', { name: 'Volver al comercio' }).click();
  await expect(page.locator('app-dashboard')).toContainText('$1.270.000');

  await begin();
  await expect(history(page)).toContainText(['$20.000']);
  await page.getByRole('button', { name: 'Recargar' }).click();
  bank = await topUp(page, '900000');
  await bank.getByRole('button', { name: 'Rechazar' }).click();
  await bank.getByRole('button', { name: 'Volver al comercio' }).click();
  await expect(history(page)).toContainText(['Rechazada', 'Aprobada']);
  expect(laura.balance).toBe(before + 20_000);
});

test('a top-up that the bank has not answered is not begun twice, and its end is told', async ({
  page,
  sandbox,
}) => {
  const { world, calls } = sandbox;
  const [laura] = world.customers;
  const landings = () => calls.filter(({ path }) => path === 'v3/pse/load_request').length;
  const understood = page.getByRole('button', { name: 'ENTENDIDO' });
  await openSignedIn(page, sandbox, TOP_UPS);
  // Nobody knows whether one is pending: none begins.
  sandbox.next('pse/havePendingTransactions', { answer: answer({ code: 'X', message: 'PSE no responde.' }) });
  await page.getByRole('button', { name: 'Recargar' }).click();
  await expect(page.getByText('PSE no responde.')).toBeVisible();
  await page.getByRole('button', { name: 'Volver' }).last().click();
  await page.getByRole('button', { name: 'Recargar' }).click();
  const go = page.getByRole('button', { name: 'CONTINUAR' });
  await page.locator('app-pocket-select label').first().click();
  await go.click();
  await page.locator('iframe').waitFor();
  await pressBack(page);

  // Who closes the bank's page without paying can go on; who has paid is led to the top-ups.
  const bank = await topUp(page, '30000');
  for (const path of ['pse/historic', 'pse/havePendingTransactions'])
    sandbox.next(path, { answer: refuse(500, 'X', 'x') });
  await bank.getByRole('button', { name: 'Dejar pendiente' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await go.click();
  await expect(history(page).first()).toContainText('Pendiente');
  await openSignedIn(page, sandbox, TOP_UPS);
  await page.getByRole('button', { name: 'Recargar' }).click();
  await understood.click();
  expect(landings()).toBe(2);

  answerTopUp(world, laura, laura.topUps[0]!, 'approved');
  await expect(page.locator('ion-alert')).toHaveCount(0);
  await pressBack(page);
  await page.locator('#HomeDivPutMoney').click();
  await page.getByRole('button', { name: 'Recargar Por PSE' }).click();
  await expect(history(page).first()).toContainText('Aprobada');
  await page.getByRole('button', { name: 'Recargar' }).click();
  await expect(go).toBeVisible();
  await pressBack(page);
  await pressBack(page);
  await expect(page.locator('app-dashboard')).toContainText('$1.280.000');
});

test('who has paid at the bank and closes its page sees the money, also when the top-ups cannot be read', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox, TOP_UPS);
  // It stands on the second page.
  await scrollTo(page, '$30.000');
  await page.getByRole('button', { name: 'Recargar' }).click();
  const available = page.locator('app-pocket-select label').first();
  await expect(available).toContainText('$1.250.000');
  sandbox.next('pse/historic', { answer: refuse(500, 'X', 'x') });
  const bank = await topUp(page, '50000');
  await bank.getByRole('button', { name: 'Aprobar' }).click();
  await bank.getByRole('button', { name: 'Volver al comercio' }).waitFor();
  sandbox.next('pse/havePendingTransactions', { lost: 'before' });
  await page.getByText('Cerrar', { exact: true }).last().click();
  await expect(available).toContainText('$1.300.000');
});

test('favourites are found by name, and a deleted one does not come back', async ({ page, sandbox }) => {
  const names = page.locator('app-favorites-pse .row b');
  await openSignedIn(page, sandbox, '/dashboard-menu/home/my-money/pse/favorites-pse');
  await expect(names.first()).toHaveText('Librería del Parque');
  await page.getByLabel('Buscar', { exact: true }).fill('café');
  await expect(names).toHaveCount(5);

  await page.getByRole('button', { name: 'Eliminar Café Andina' }).click();
  await page.locator('#ModalAlertButtonVolver').click();
  await page.getByRole('button', { name: 'Eliminar Café Andina' }).click();
  await page.locator('#ModalAlertButtonEliminar').click();
  await expect(page.getByText('El favorito Café Andina ha sido eliminado!!')).toBeVisible();
  await expect(names).toHaveCount(4);

  await page.getByRole('button', { name: 'Borrar la búsqueda' }).click();
  await expect(names).toHaveCount(22);
  const shown = await names.allTextContents();
  expect(new Set(shown).size).toBe(22);
  expect(shown).not.toContain('Café Andina');
});
