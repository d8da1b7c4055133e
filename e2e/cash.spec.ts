import type { Page } from '@playwright/test';
import { payOut } from '../sandbox/areas/cash/withdrawal-codes.ts';
import { pressBack } from './back-button.ts';
import { typeDigits, typePin } from './keypads.ts';
import { startSignedIn } from './signed-in.ts';
import { answer, expect, test } from './test.ts';

/** An entry of the sheet of money that leaves. */
async function takeOut(page: Page, entry: 'Retirar' | 'Pagar'): Promise<void> {
  await page.getByRole('navigation').getByRole('button', { name: 'Sacar' }).click();
  await page.locator('app-menu-sacar-option').getByRole('button', { name: entry }).click();
}

const go = (page: Page) => page.getByRole('button', { name: 'continuar' }).last().click();
const code = (page: Page) => page.locator('#WithdrawalCode');

async function askForCode(page: Page, amount: string, origin = 'Saldo disponible'): Promise<void> {
  await takeOut(page, 'Retirar');
  // Hurried customers tap twice.
  await page.getByRole('button', { name: 'Efecty' }).dblclick();
  await page.getByRole('button', { name: 'COMENZAR' }).dblclick();
  await page.getByText(origin).last().click();
  await go(page);
  await expect(page.getByLabel('Valor a retirar')).toBeFocused();
  await page.keyboard.type(amount);
  await go(page);
  await page.locator('#CostsResumeBtnContinue').click();
}

test('a cashier pays out what the customer asked for', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  const { balance } = laura;
  await startSignedIn(page, sandbox);
  await askForCode(page, '100000');
  await code(page).waitFor();
  expect(sandbox.sent('cash/get_costs').at(-1)).toMatchObject({ correspondent_id: 1 });
  await expect(code(page)).toHaveText(laura.withdrawalCode!.code);
  await expect(page.getByRole('timer')).toHaveText(/^(30 : 00|29 : 5\d)$/);

  // The live code is found again.
  await pressBack(page);
  await takeOut(page, 'Retirar');
  await expect(code(page)).toHaveText(laura.withdrawalCode!.code);

  payOut(laura, sandbox.world);
  await page.getByRole('button', { name: 'Cerrar' }).click();
  expect(laura.balance).toBe(balance - 100_000 - 1190 - 400);
  await expect(page.locator('app-dashboard')).toContainText('$1.148.410');
});

test('a code lives until its cancellation is certain, and only who says so cancels it', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  laura.vaults[0]!.balance = 20_000;
  await startSignedIn(page, sandbox);
  // The least that is paid out, and all that the pocket holds: the main balance bears the costs.
  await askForCode(page, '20000', 'Vacaciones');
  const cancel = page.getByRole('button', { name: 'CANCELAR RETIRO' });
  const yes = page.getByRole('button', { name: 'SÍ, CANCELAR RETIRO' });

  await cancel.click();
  await yes.waitFor();
  await pressBack(page);
  await expect(yes).toHaveCount(0);
  expect(laura.withdrawalCode).toMatchObject({ amount: 20_000, pocket_id: 11 });

  const refusal = { code: 'X', message: 'No se puede|Intenta más tarde.' };
  sandbox.next('otp/otpManage/TRANSACTIONAL', { answer: answer(refusal) });
  await cancel.click();
  await yes.click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'volver' }).click();
  await expect(code(page)).toHaveText(laura.withdrawalCode!.code);

  await cancel.click();
  await yes.click();
  await expect(page).toHaveURL('/dashboard-menu/home');
  expect(laura.withdrawalCode).toBeUndefined();
});

test('a code whose answer is lost is not asked for twice, and one that ran out in the background is gone', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await page.clock.install();
  await startSignedIn(page, sandbox);
  sandbox.next('otp/otpManage', { lost: 'after' });
  await askForCode(page, '50000');
  await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();
  const first = laura.withdrawalCode!.code;
  await page.getByRole('button', { name: 'Entendido' }).click();
  await page.locator('#CostsResumeBtnContinue').click();
  await expect(page.getByText('Ya tienes un código')).toBeVisible();
  await page.getByRole('button', { name: 'Volver' }).last().click();
  await page.locator('app-cost-resume-modal').getByRole('button', { name: 'Cerrar' }).click();
  await takeOut(page, 'Retirar');
  await expect(code(page)).toHaveText(first);

  await page.getByRole('button', { name: 'CÓDIGO NUEVO' }).click();
  await expect(code(page)).not.toHaveText(first);
  laura.withdrawalCode!.until = sandbox.world.now() + 2 * 60_000;
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await takeOut(page, 'Retirar');
  await expect(page.getByRole('timer')).toHaveText(/^01 : 5/);
  await page.getByRole('button', { name: 'CANCELAR RETIRO' }).click();
  await page.getByRole('alertdialog').waitFor();
  await page.clock.fastForward('03:00');
  await expect(page).toHaveURL('/dashboard-menu/home');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

/** What the pocket "Vacaciones" holds, what it pays, and what the available balance. */
const AT_A_POINT = {
  withdrawal: {
    code: '10001',
    origin: 'Vacaciones',
    holds: 60_000,
    paid: [60_000, 1190 + 240],
    costs: '$1.430,00',
    lookup: 'money/getwithdrawalbyid',
  },
  merchant: {
    code: '20002',
    origin: 'Saldo disponible',
    holds: 35_000,
    paid: [0, 35_000 + 140],
    costs: '$140,00',
    lookup: 'money/getwithdrawalpaybyid',
  },
} as const;

for (const [kind, { code, origin, holds, paid, costs, lookup }] of Object.entries(AT_A_POINT))
  test(`the code of a point leads to its ${kind}`, async ({ page, sandbox }) => {
    const [laura] = sandbox.world.customers;
    const balances = () => [laura.vaults[0]!.balance, laura.balance];
    laura.vaults[0]!.balance = holds;
    const before = balances();
    laura.vaults.find(({ name }) => name === 'Imprevistos')!.balance = 30_000;
    await startSignedIn(page, sandbox);
    await takeOut(page, kind === 'merchant' ? 'Pagar' : 'Retirar');
    if (kind === 'withdrawal') await page.getByRole('button', { name: 'Tiendas aliadas' }).click();

    await typeDigits(page, '99999');
    await page.locator('#PadBtnCheck').click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    // The digits stay to be corrected; they go after an answer that names no amount.
    sandbox.next(lookup, { answer: answer({}) });
    await page.locator('#PadBtnCheck').click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await typeDigits(page, code);
    await page.locator('#PadBtnCheck').click();
    // Only a payment is held against what the pocket holds.
    await expect(page.getByRole('radio', { name: 'Imprevistos' })).toBeEnabled({
      enabled: kind === 'withdrawal',
    });
    await expect(page.getByRole('radio', { name: 'Vacaciones' })).toBeEnabled();
    await page.getByText(origin).last().click();
    await go(page);
    await page.locator('#CostsResumeH4Total').waitFor();
    await pressBack(page);
    await go(page);
    await expect(page.locator('#CostsResumeH4Total')).toHaveText(costs);
    await page.locator('#CostsResumeBtnContinue').click();
    await typePin(page);
    await page.locator('app-voucher-v2').waitFor();
    expect(balances()).toEqual(before.map((balance, at) => balance - paid[at]!));
  });
