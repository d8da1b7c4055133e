import type { Page } from '@playwright/test';
import type { Mishap, Sandbox } from '../sandbox/sandbox.ts';
import { address } from './address.ts';
import { typePin } from './keypads.ts';
import { openSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

const HOME = /\/dashboard-menu\/home$/;
const ACCOUNTS = /\/ach\/ach-cuentas-inscritas/;

const pocket = [{ pocket_id: '7', vault_name: 'Viaje' }];
const point = {
  applicant_name: 'Tienda Rosa',
  amount: 45000,
  request_number: '12345',
  payment_request_id: 'p1',
  withdrawal_request_id: 'w1',
  withdrawal_pay_request_id: 'r1',
  creation_date: '2026-12-20T15:30:00.000Z',
  costs: { commission: 1000, iva: 190, iva_gmf: 180 },
};
const account = { ach_account_id: 5, ach_account_alias: 'Cuenta mamá', ach_bank_name: 'Banco Andino' };
const transfer = { reference: 'transferencia', account, pocket, value: '80000', subject: 'Mercado' };

/** What the steps before hand over, what is sent with the PIN, and what an accepted order ends in. */
const OPERATIONS = [
  {
    path: 'money/payrequestpay',
    query: { reference: 'pay', data: point },
    body: { request_id: 'p1', request_number: '12345', pocket_id: '' },
    accepted: { sequence: 777 },
    shown: ['PAGO A USUARIO TAVLO', 'Tienda Rosa', '777'],
    end: HOME,
  },
  {
    path: 'money/payrequestwithdrawal',
    query: { reference: 'withdrawals', data: point, pocket },
    body: { request_id: 'w1', request_number: '12345', pocket_id: '7' },
    accepted: { sequence: 778, otp_type: 5 },
    shown: ['RETIRO DE EFECTIVO', 'dic 20 2026, 10:30 a. m.', '$ 1.000', 'Viaje'],
    end: HOME,
  },
  {
    path: 'money/payrequestwithdrawalpay',
    query: { reference: 'retipago', data: point },
    body: { request_id: 'r1', request_number: '12345', pocket_id: null },
    accepted: { otp_type: 5, message: 'Pendiente' },
    shown: ['TU PAGO ESTÁ EN PROCESO'],
    end: HOME,
  },
  {
    path: 'cash/ach_transfer',
    query: transfer,
    body: { ach_account_id: 5, amount: 80000, vault_id: '7', subject: 'Mercado' },
    accepted: { status: 'En proceso', destination_account: '****1234', operation_number: 999 },
    shown: ['$80.000', '¡Importante!', 'Banco Andino - ****1234', 'En proceso', 'Mercado', '999'],
    end: HOME,
  },
  {
    path: 'loans/payment',
    query: { reference: 'credit', amount: '120000.50' },
    body: { amount: '120000.50', ip_address: null, loan_id: 9 },
    accepted: { transaction_name: 'Pago préstamo', enterprise_name: 'Prestamos SAS', amount: 120000.5 },
    shown: ['PAGO PRÉSTAMO', '$120.000,50', 'Prestamos SAS'],
    end: /\/credit-list$/,
  },
];

async function openPin(page: Page, sandbox: Sandbox, query: Record<string, unknown>): Promise<void> {
  await page.addInitScript(() =>
    localStorage.setItem('CapacitorStorage.credit', '{"loan_id":9,"name":"Moto"}'),
  );
  await openSignedIn(page, sandbox, address('/dashboard-menu/home/money-confirmation-pin', query));
}

for (const { path, query, body, accepted, shown, end } of OPERATIONS)
  test(`"${query.reference}" is ordered again after a wrong PIN, and ends`, async ({ page, sandbox }) => {
    sandbox.next(path, { answer: refuse(401, 'UNAUTHORIZED', 'PIN incorrecto|Intenta de nuevo.') });
    sandbox.next(path, { answer: answer(accepted) });
    await openPin(page, sandbox, query);
    await typePin(page);
    const card = page.locator('ion-modal');
    await expect(card).toContainText('PIN incorrecto');
    await card.getByRole('button').click();
    await expect(card).toHaveCount(0);

    await typePin(page);
    for (const text of shown) await expect(card).toContainText(text);
    await card.getByRole('button').click();
    await expect(page).toHaveURL(end);
    await expect(page.locator('app-money-confirmation-pin')).toHaveCount(0);
    const order = expect.objectContaining(body);
    expect(sandbox.calls.filter((call) => call.path === path).map((call) => call.body)).toEqual([
      order,
      order,
    ]);
  });

test('a bank transfer above the limits leads back to the accounts', async ({ page, sandbox }) => {
  sandbox.next('cash/ach_transfer', { answer: refuse(500, 'X', 'ACCOUNT_LIMIT_AMOUNTPO_EXCEEDED') });
  await openPin(page, sandbox, transfer);
  await typePin(page);
  await expect(page.getByText('Límite excedido')).toBeVisible();
  await page.locator('#ModalAlertButtonEntendido').click();
  await expect(page).toHaveURL(ACCOUNTS);
});

/** Refusals that do not look like one. */
const REFUSALS = {
  'a refusal in a success': answer({ code: 'NOT_ENOUGH_FOUNDS', message: 'x' }),
  'a failed server that names the reason': refuse(500, 'NOT_ENOUGH_FOUNDS', 'x'),
};

for (const [name, given] of Object.entries(REFUSALS))
  test(`${name} is told as one, and the order can be repeated`, async ({ page, sandbox }) => {
    sandbox.next('cash/ach_transfer', { answer: given });
    sandbox.next('cash/ach_transfer', { answer: answer({ status: 'En proceso' }) });
    await openPin(page, sandbox, transfer);
    await typePin(page);
    await expect(page.getByText('no tiene el saldo suficiente')).toBeVisible();
    await page.locator('#ModalAlertButtonVolver').click();
    await typePin(page);
    await expect(page.locator('app-voucher-v2')).toContainText('En proceso');
  });

/** After these the money may have left. */
const UNKNOWN: Record<string, Mishap> = {
  'is lost': { lost: 'before' },
  'tells of a failed server': { answer: refuse(500, 'ERROR', 'Hubo un error|Intenta más tarde.') },
};

for (const [name, mishap] of Object.entries(UNKNOWN))
  test(`an order that would be paid twice is repeated only on demand when its answer ${name}`, async ({
    page,
    sandbox,
  }) => {
    sandbox.next('cash/ach_transfer', mishap);
    await openPin(page, sandbox, transfer);
    await typePin(page);
    await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();
    await page.locator('#ModalAlertButtonEntendido').click();
    await expect(page).toHaveURL(HOME);
    await expect(page.locator('app-money-confirmation-pin')).toHaveCount(0);

    await page.reload();
    await openPin(page, sandbox, transfer);
    await typePin(page);
    await expect(page.getByText('¿Repetir la operación?')).toBeVisible();
    await page.locator('#ModalAlertButtonVolver').click();
    const sent = () => sandbox.calls.filter(({ path }) => path === 'cash/ach_transfer').length;
    expect(sent()).toBe(1);
    sandbox.next('cash/ach_transfer', { answer: answer({ status: 'En proceso' }) });
    await typePin(page);
    await page.locator('#ModalAlertButtonRepetir').click();
    await expect(page.locator('app-voucher-v2')).toContainText('En proceso');
    expect(sent()).toBe(2);
  });
