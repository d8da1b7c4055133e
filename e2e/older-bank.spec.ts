import { address } from './address.ts';
import { typeDigits } from './keypads.ts';
import { openSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

const PSE = '/dashboard-menu/home/my-money/pse';

test('a top-up described in the application is created only for who passes the bot check, and paid at the bank', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  const [vault] = laura.vaults;
  const before = vault!.balance;
  const choose = async (field: string, option: string) => {
    await page.getByLabel(field).click();
    await page.locator('app-modal-select').getByText(option).click();
    await expect(page.locator('ion-modal')).toHaveCount(0);
  };
  const pocket = { pocket_id: vault!.id, name_vault: vault!.name };
  await openSignedIn(page, sandbox, address(`${PSE}/form-pse`, { pocket }));
  await choose('Banco *', 'BANCO ANDINO');
  await choose('Tipo de persona *', 'Natural');
  await choose('Tipo de documento *', 'CC');
  await page.getByLabel('Número de documento *').fill('1001234567');
  await page.getByLabel('Correo electrónico *').fill('laura@correo.co');
  await expect(page.getByRole('button', { name: 'Siguiente' })).toBeDisabled();
  await page.getByLabel('Descripción *').fill('Ahorro');
  await page.getByRole('button', { name: 'Siguiente' }).click();
  await typeDigits(page, '25000');
  await page.locator('#PadBtnCheck').click();

  const go = page.getByRole('button', { name: 'Continuar', exact: true });
  await page.getByLabel('Asunto').fill('Viaje');
  await page.getByRole('button', { name: 'No soy un robot' }).click();
  await expect(go).toBeEnabled();
  await page.getByRole('button', { name: 'Vencer' }).click();
  await expect(go).toBeDisabled();
  await page.getByRole('button', { name: 'No soy un robot' }).click();
  await go.click();
  await expect(page.locator('app-cost-resume-modal')).toContainText(vault!.name);
  await page.locator('#CostsResumeBtnContinue').click();
  const bank = page.frameLocator('iframe');
  await bank.getByRole('button', { name: 'Aprobar' }).click();
  await page.getByRole('button', { name: 'Cerrar', exact: true }).click();
  await expect(page.locator('app-top-up').first()).toContainText('$25.000');
  expect(vault!.balance).toBe(before + 25_000);
});

test('a bot check that does not get ready can be tried again', async ({ page, sandbox }) => {
  const body = 'window.grecaptcha = { ready() {} }';
  await page.route('**/bot-check.js', (route) => route.fulfill({ contentType: 'text/javascript', body }), {
    times: 1,
  });
  await page.clock.install();
  await openSignedIn(page, sandbox, `${PSE}/subject-pse?amount=25000`);
  await expect(page.getByLabel('Asunto')).toBeVisible();
  await page.clock.runFor(10_000);
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(page.getByRole('button', { name: 'No soy un robot' })).toBeVisible();
});

test('top-ups are shown by day, also when the banks have no names', async ({ page, sandbox }) => {
  const rows = page.locator('app-pending-pse button.row');
  await openSignedIn(page, sandbox, `${PSE}/pending`);
  await expect(rows).toHaveCount(7);
  await page.getByText('Buscar por fecha...').click();
  await page.getByRole('button', { name: 'Buscar' }).click();
  await expect(page.getByText('No tienes transacciones.')).toBeVisible();
  await page.getByRole('button', { name: 'Borrar la fecha' }).click();
  sandbox.next('paygateway/kgetstatus', { answer: refuse(500, 'X', 'x') });
  await rows.nth(2).click();
  await page.getByRole('button', { name: 'Ok' }).click();
  await rows.nth(2).click();
  await expect(page.locator('app-voucher-pse')).toContainText('RECHAZADA');
});

test('a transfer that the balance cannot pay leads back to its account', async ({ page, sandbox }) => {
  sandbox.world.customers[0].balance = 80_000;
  const account = { ach_account_id: 'arriendo', ach_account_alias: 'Arriendo' };
  const costs = '/dashboard-menu/home/ach/ach-transaccion-costos';
  await openSignedIn(page, sandbox, address(costs, { account, value: 80_000 }));
  await expect(page.getByText('$4.000')).toBeVisible();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await page.getByRole('button', { name: 'Volver', exact: true }).last().click();
  await expect(page.locator('#ACHAccountDetailh1Name')).toHaveText('Arriendo');
});
