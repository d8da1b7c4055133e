import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { pressBack } from './back-button.ts';
import { typeDigits, typePin } from './keypads.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { answer, expect, test } from './test.ts';

const ACCOUNTS = /\/ach\/ach-cuentas-inscritas/;
/** As the backend also says no: in an answer that looks like a success. */
const refusal = (message: string) => answer({ code: 'X', message });
const rows = (page: Page) => page.locator('app-cuenta-inscrita');

async function choose(page: Page, field: string, option: string): Promise<void> {
  await page.locator(field).click();
  await page.locator('app-modal-select').getByText(option).click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
}

async function describe(page: Page, number: string, name: string, type: string): Promise<void> {
  await choose(page, '#ACHRegisterSelectBank', 'BANCO DEL VALLE');
  await page.getByText('Cuenta de ahorros').click();
  await page.getByText(type).click();
  await page.locator('#ACHRegisterInputAccountNumber').fill(number);
  await page.locator('#ACHRegisterInputCustomName').fill(name);
  await page.locator('#ACHRegisterBtnNext').click();
}

test('an account at another bank is registered after a wrong code, gets another name, and goes', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  const check = page.locator('#PadBtnCheck');
  const again = page.getByRole('button', { name: 'Volver a intentar.' });
  await startSignedIn(page, sandbox);
  await page.locator('#HomeDivTakeMoneyOut').click();
  await page.locator('#TakeOutMoneyDivTransactions').click();
  await page.getByRole('button', { name: 'INSCRIBIR CUENTA' }).click();
  // Whoever goes on without a connection keeps what they have typed, on this step and on the last.
  sandbox.next('ach_accounts/documentTypes', { lost: 'before' });
  await describe(page, '0012345', 'Niña Sofía', 'Depósito electrónico');
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  // A person first, then a company, which has no last names.
  await choose(page, '#ACHRegisterSelectDocumentType', 'CC - Cédula');
  await page.locator('#ACHRegisterInputBeneficiaryLastName').fill('Peña');
  await choose(page, '#ACHRegisterSelectDocumentType', 'NIT');
  await page.locator('#ACHRegisterInputDocumentNumber').fill('900123456');
  await page.locator('#ACHRegisterInputBeneficiaryName').fill('Colegio Los Cedros');
  sandbox.next('user_otp/send_email', { answer: refusal('Sin correo|No pudimos enviarlo.') });
  await page.locator('#ACHRegisterBtnAddAccount').click();

  // No code went out: there is nothing to compare with.
  await expect(page.getByText('No pudimos enviarlo.')).toBeVisible();
  await again.click();
  await typeDigits(page, '54321');
  await check.click();
  await expect(page.getByText('Se ha generado un problema en la validación.')).toBeVisible();
  await again.click();
  expect(sandbox.calls.map(({ path }) => path)).not.toContain('user_otp/verify');
  const sendAgain = page.getByRole('button', { name: 'Volver a enviar el código' });
  sandbox.next('user_otp/send_email', { lost: 'before' });
  await sendAgain.click();
  await again.click();
  const sent = page.waitForResponse(/user_otp\/send_email/);
  await sendAgain.click();
  await sent;
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await check.click();
  await expect(page.getByText('Código errado')).toBeVisible();
  await again.click();
  for (let digit = 0; digit < 5; digit++) await page.locator('#PadBtnBackspace').click();
  await typeDigits(page, '12345');
  await check.click();
  await expect(rows(page)).toContainText(['Niña Sofía']);
  expect(laura.bankAccounts).toEqual([
    expect.objectContaining({ number: '0012345', bank: 1062, type: 22, names: 'Colegio Los Cedros' }),
  ]);
  expect(laura.bankAccounts[0]!.lastNames).toBeUndefined();

  await rows(page).click();
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByLabel('Nombre de la cuenta').fill('Sofi #1');
  await page.getByRole('button', { name: 'GUARDAR' }).click();
  await expect(page.getByText('No utilizar caracteres especiales')).toBeVisible();
  await page.getByLabel('Nombre de la cuenta').fill('Colegio');
  await page.getByRole('button', { name: 'GUARDAR' }).click();
  await expect(page.locator('#ACHAccountDetailh1Name')).toHaveText('Colegio');
  await pressBack(page);
  await expect(rows(page)).toContainText(['Colegio']);

  await rows(page).click();
  await page.locator('#ACHAccountDetailDivDelete').click();
  await page.getByRole('button', { name: 'ELIMINAR' }).click();
  await expect(page.getByRole('button', { name: 'INSCRIBIR CUENTA' })).toBeVisible();
  expect(laura.bankAccounts).toEqual([]);
});

test('letters are not typed into a number, and read as wrong where they are pasted', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox, '/dashboard-menu/home/ach/ach-inscribir-cuenta');
  const number = page.locator('#ACHRegisterInputAccountNumber');
  const name = page.locator('#ACHRegisterInputCustomName');
  await number.pressSequentially('1a2');
  await expect(number).toHaveValue('12');
  await name.fill('Arriendo');
  for (const [field, key] of [
    [name, 'c'],
    [number, 'v'],
  ] as const) {
    await field.focus();
    await page.keyboard.press('Control+a');
    await page.keyboard.press(`Control+${key}`);
  }
  await expect(number).toHaveValue('Arriendo');
  await expect(page.getByText('Número de cuenta inválido.')).toBeVisible();
});

test('of several accounts one is added, and one deleted whose answer was lost', async ({ page, sandbox }) => {
  await withAccounts(page, sandbox);
  await page.locator('#ACHAccountsBtnRegisterAccount').click();
  await describe(page, '77', 'Marta', 'Cuenta corriente');
  // Back to correct the number, without a connection.
  await page.locator('#ACHRegisterSelectDocumentType').waitFor();
  sandbox.next('parameters/banks_list', { lost: 'before' });
  const asked = page.waitForEvent('requestfailed');
  await pressBack(page);
  await asked;
  // Another bank has given out the same one: that of "Arriendo".
  await page.locator('#ACHRegisterInputAccountNumber').fill('20045678901');
  await page.locator('#ACHRegisterBtnNext').click();
  await choose(page, '#ACHRegisterSelectDocumentType', 'CC - Cédula');
  await page.locator('#ACHRegisterInputDocumentNumber').fill('52000111');
  await page.locator('#ACHRegisterInputBeneficiaryName').fill('Marta');
  await page.locator('#ACHRegisterInputBeneficiaryLastName').fill('Peña');
  await page.locator('#ACHRegisterBtnAddAccount').click();
  await typeDigits(page, '12345');
  await page.locator('#PadBtnCheck').click();
  await expect(rows(page)).toContainText(['Arriendo', 'Colegio', 'Marta']);
  expect(sandbox.sent('ach_accounts/create')).toMatchObject([
    { ach_account_number: '20045678901', ach_account_type: 21 },
  ]);

  await rows(page).first().click();
  sandbox.next('ach_accounts/delete', { answer: refusal('Hay una transferencia en curso.') });
  await page.locator('#ACHAccountDetailDivDelete').click();
  await page.getByRole('button', { name: 'ELIMINAR' }).click();
  await expect(page.getByText('Hay una transferencia en curso.')).toBeVisible();
  await page.getByRole('button', { name: 'Volver a intentar.' }).click();
  sandbox.next('ach_accounts/delete', { lost: 'after' });
  await page.locator('#ACHAccountDetailDivDelete').click();
  await page.getByRole('button', { name: 'ELIMINAR' }).click();
  await page.locator('#ModalAlertButtonEntendido').click();
  await expect(rows(page)).toContainText(['Colegio', 'Marta']);
  await expect(rows(page)).toHaveCount(2);

  const lists = () => sandbox.calls.filter(({ path }) => path === 'ach_accounts/get_list').length;
  const before = lists();
  await rows(page).first().click();
  await page.locator('#ACHAccountDetailDivDelete').click();
  await page.getByRole('button', { name: 'ELIMINAR' }).click();
  await expect(rows(page)).toContainText(['Marta']);
  await expect(rows(page)).toHaveCount(1);
  expect(lists()).toBe(before);
});

test('a list that comes late takes back neither a new name nor a deletion', async ({ page, sandbox }) => {
  const list = /ach_accounts\/get_list/;
  await withAccounts(page, sandbox);
  /** Opens an account while the list is asked for again; it comes when the returned function is called. */
  const openMeanwhile = async () => {
    await rows(page).first().click();
    await page.getByRole('button', { name: 'Edit' }).waitFor();
    const release = sandbox.hold('ach_accounts/get_list');
    const asked = page.waitForRequest(list);
    await page.evaluate(() => window.device.go('/dashboard-menu/home/ach/ach-cuentas-inscritas?carga=true'));
    await asked;
    await rows(page).first().click();
    return async () => {
      const old = page.waitForResponse(list);
      release();
      await old;
    };
  };
  const renamed = await openMeanwhile();
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.locator('input#name-ach').fill('Casa');
  await page.getByRole('button', { name: 'GUARDAR' }).click();
  await expect(page.locator('#ACHAccountDetailh1Name')).toHaveText('Casa');
  await pressBack(page);
  await renamed();
  await expect(rows(page)).toContainText(['Casa', 'Colegio']);

  const deleted = await openMeanwhile();
  await page.locator('#ACHAccountDetailDivDelete').click();
  await page.getByRole('button', { name: 'ELIMINAR' }).click();
  await expect(rows(page)).toHaveCount(1);
  await deleted();
  await expect(rows(page)).toHaveText([/Colegio/]);
});

test('a new name stays whichever way leads back from a transfer that is given up', async ({
  page,
  sandbox,
}) => {
  await withAccounts(page, sandbox);
  const name = page.locator('#ACHAccountDetailh1Name');
  await rows(page).first().click();
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByLabel('Nombre de la cuenta').fill('Casa');
  await page.getByRole('button', { name: 'GUARDAR' }).click();
  await expect(name).toHaveText('Casa');
  await page.getByRole('button', { name: 'HACER TRANSACCIÓN' }).click();
  await expect(page.getByText('la cuenta Casa')).toBeVisible();
  await pressBack(page);
  await expect(name).toHaveText('Casa');
  await startTransfer(page, '10000', 'Saldo disponible');
  // Nobody has to be asked for it.
  sandbox.next('ach_accounts/get_list', { lost: 'before' });
  await page.locator('#PinDivHeaderClose').click();
  await expect(rows(page)).toHaveText([/Casa/, /Colegio/]);
});

test('a transfer over the limit leads back to the accounts, and one without an answer is not sent twice', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  const [pocket] = laura.vaults;
  pocket!.balance = 5_000_000;
  const before = laura.balance;
  await withAccounts(page, sandbox);
  await transfer(page, '3000000', pocket!.name);
  await expect(page.getByText('Límite excedido')).toBeVisible();
  await page.locator('#ModalAlertButtonEntendido').click();
  await expect(page).toHaveURL(ACCOUNTS);

  sandbox.next('cash/ach_transfer', { lost: 'after' });
  await transfer(page, '200000', pocket!.name);
  await page.locator('#ModalAlertButtonEntendido').click();
  await page.locator('app-dashboard').waitFor();
  await openSignedIn(page, sandbox, '/dashboard-menu/home/ach/ach-cuentas-inscritas');
  await transfer(page, '200000', pocket!.name);
  await page.getByRole('button', { name: 'Ver movimientos' }).click();
  await expect(page.locator('app-movement').first()).toContainText('BANCO ANDINO - $200.000');
  expect([pocket!.balance, laura.balance]).toEqual([4_800_000, before - 4000 - 760 - 800]);
});

/** Laura with the accounts that Andrés has registered. */
async function withAccounts(page: Page, sandbox: Sandbox): Promise<void> {
  const [laura, andres] = sandbox.world.customers;
  laura.bankAccounts = andres.bankAccounts;
  await openSignedIn(page, sandbox, '/dashboard-menu/home/ach/ach-cuentas-inscritas');
}

async function transfer(page: Page, amount: string, pocket: string): Promise<void> {
  await rows(page).first().click();
  await startTransfer(page, amount, pocket);
  await typePin(page);
}

/** From the account to the PIN. */
async function startTransfer(page: Page, amount: string, pocket: string): Promise<void> {
  await page.getByRole('button', { name: 'HACER TRANSACCIÓN' }).click();
  await typeDigits(page, amount);
  await page.locator('#PadBtnCheck').click();
  await page
    .locator('label')
    .filter({ has: page.getByRole('radio', { name: pocket }) })
    .click();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await page.locator('#ACHSubjectInputSubject').fill('Arriendo');
  await page.getByRole('button', { name: 'CONTINUAR' }).last().click();
  await page.locator('#CostsResumeBtnContinue').click();
}
