import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { pressBack } from './back-button.ts';
import { typePin } from './keypads.ts';
import { scrollTo } from './scroll.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

const cardOf = (page: Page, name: string) => page.locator('app-credit-item', { hasText: name });

/** Also without the prefix. */
const openLoans = (page: Page, sandbox: Sandbox) => openSignedIn(page, sandbox, '/credit-list');

/** To the PIN, with the choice that the label names. */
async function payLoan(page: Page, name: string, choice: string): Promise<void> {
  await cardOf(page, name).getByRole('button', { name: 'Pagar' }).click();
  await page.getByText(choice).click();
  await page.getByRole('button', { name: 'Pagar' }).click();
  await page.locator('#CostsResumeBtnContinue').click();
}

test('a loan in arrears is paid after a wrong PIN, and is up to date', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  const before = laura!.balance;
  await openLoans(page, sandbox);
  await expect(cardOf(page, 'Computador')).toContainText('En mora');
  await cardOf(page, 'Computador').getByText('Ver detalle').click();
  const late = page.locator('article', { hasText: 'Valor en mora' }).locator('b').first();
  const yesterday = await late.textContent();
  // What is late grows overnight, also for who had the loan open.
  sandbox.pass(24 * 60);
  await page.getByRole('button', { name: 'Realizar pago' }).click();
  const choice = page.getByText('Saldo en mora');
  await choice.click();
  await expect(page.getByRole('radiogroup')).not.toContainText(yesterday!);
  await page.getByRole('button', { name: 'Pagar' }).click();
  await page.locator('#CostsResumeBtnContinue').click();
  await typePin(page, '4321');
  const refusal = page.locator('app-modal-credit-error');
  await expect(refusal).toContainText('PIN incorrecto');
  await refusal.getByRole('button').click();
  await typePin(page);
  await expect(page.locator('app-voucher-v2')).toContainText('Transacción aprobada');
  await page.locator('#VoucherBtnClose').click();

  await expect(cardOf(page, 'Computador')).toContainText('Al día');
  await expect(cardOf(page, 'Computador')).toContainText('5 / 12');
  const [first, second] = sandbox.sent<{ amount: string }>('loans/payment');
  expect(second).toMatchObject({ amount: first!.amount, loan_id: 904, pin: '1234' });
  const amount = Number(second!.amount);
  expect(laura!.balance).toBeCloseTo(before - amount - amount * 0.004, 2);
});

test('who looks at one loan and pays another pays that one, whatever is learnt late of the first', async ({
  page,
  sandbox,
}) => {
  await openLoans(page, sandbox);
  // Those in progress, in two pages, and the finished ones.
  const asked = () => sandbox.sent('loans/byUser').length;
  await expect.poll(asked).toBe(3);
  const answerFirst = sandbox.hold('loans/byUser');
  await cardOf(page, 'Vitrina').getByRole('button', { name: 'Pagar' }).click();
  await page.locator('app-credit-pay').getByRole('button', { name: 'Volver' }).click();
  await expect.poll(asked).toBe(7);
  // What is known of the second loan is enough to pay it.
  sandbox.next('loans/byUser', { answer: refuse(503, 'X', 'Hay un problema|Intenta más tarde') });
  await cardOf(page, 'Computador').getByRole('button', { name: 'Pagar' }).click();
  await page.getByText('Saldo en mora').click();
  const late = page.waitForResponse(/byUser/);
  answerFirst();
  await (await late).finished();
  await page.getByRole('button', { name: 'Pagar' }).click();
  await page.locator('#CostsResumeBtnContinue').click();
  await typePin(page);
  await expect(page.locator('app-voucher-v2')).toContainText('Transacción aprobada');
  expect(sandbox.sent('loans/payment')).toMatchObject([{ loan_id: 904 }]);
});

test('a loan that was paid off on another phone is neither shown as owed nor paid again', async ({
  page,
  sandbox,
}) => {
  await openLoans(page, sandbox);
  for (const [name, way] of [
    ['Computador', 'Ver detalle'],
    ['Vitrina', 'Pagar'],
  ] as const) {
    await expect(cardOf(page, name)).toBeVisible();
    sandbox.world.customers[0].loans.find((loan) => loan.name.startsWith(name))!.isFinished = true;
    await cardOf(page, name).getByRole('button', { name: way }).click();
    await expect(cardOf(page, name)).toHaveCount(0);
    await expect(cardOf(page, 'Diplomado')).toBeVisible();
  }
  await page.getByRole('tab', { name: 'Historial' }).click();
  await expect(page.locator('app-credit-historic-item', { hasText: 'Computador' })).toBeVisible();
});

test('who has no loan is introduced to the lender, unless there are finished ones', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  const none = { is_available: true, loan_product_id: 12, items: [] };
  const open = async (loans: object) => {
    await page.getByRole('button', { name: 'Menú', exact: true }).click();
    sandbox.next('loans/byUser', { answer: answer(loans) });
    await page.locator('#MenuDivLoans').click();
  };
  await open(none);
  await page.locator('app-modal-slider-credit').getByRole('button', { name: 'Cerrar' }).click();
  await open({ ...none, is_first_time: false });
  await expect(page.getByRole('tab', { name: 'Historial' })).toBeVisible();
});

test('a payment whose answer was lost is repeated only by who wants to', async ({ page, sandbox }) => {
  await openLoans(page, sandbox);
  sandbox.next('loans/payment', { lost: 'after' });
  await payLoan(page, 'Vitrina', 'Próxima cuota');
  await typePin(page);
  await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();
  await page.locator('app-alert').getByRole('button').first().click();
  await expect(page.locator('app-dashboard')).toBeVisible();

  await page.evaluate(() => window.device.go('/dashboard-menu/home/credit-list'));
  await expect(cardOf(page, 'Vitrina')).toContainText('4 / 12');
  await payLoan(page, 'Vitrina', 'Próxima cuota');
  await typePin(page);
  // The customer is asked before an equal one.
  await expect(page.locator('app-alert')).toBeVisible();
  expect(sandbox.sent('loans/payment')).toHaveLength(1);

  // The receipt names the costs that were accepted, also when the answer says nothing.
  sandbox.next('loans/payment', { isEmpty: true });
  await page.getByRole('button', { name: 'Repetir' }).click();
  await expect(page.locator('app-voucher-v2')).toContainText('GMF (4x1000)$ 749,52');
});

test('who does not want to pay the tax that begins now is led home', async ({ page, sandbox }) => {
  sandbox.world.customers[0]!.knowsTax = false;
  await openLoans(page, sandbox);
  await cardOf(page, 'Vitrina').getByRole('button', { name: 'Pagar' }).click();
  await page.getByText('Próxima cuota').click();
  await page.getByRole('button', { name: 'Pagar' }).click();
  await expect(page.locator('#ModalAlertPTitle')).toContainText('exención de GMF');
  await page.getByText('CANCELAR TRANSACCIÓN').click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page.locator('app-credit-pay')).toHaveCount(0);
  await expect(page).toHaveURL(/\/dashboard-menu\/home$/);
  await expect(page.locator('app-dashboard')).toBeVisible();
});

test('what did not come of a loan is asked for again: the list, its report, the history to its end', async ({
  page,
  sandbox,
}) => {
  // An answer without a body is no empty list.
  sandbox.next('loans/byUser', { answer: new Response() });
  await openLoans(page, sandbox);
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await cardOf(page, 'Diplomado').getByText('Ver detalle').click();

  sandbox.next('loans/sendStatement', { answer: refuse(409, 'X', 'Hoy no|Vuelve mañana') });
  await page.getByText('Solicitar reporte').click();
  await page.locator('app-modal-credit-error', { hasText: 'Vuelve mañana' }).getByRole('button').click();
  sandbox.next('loans/sendStatement', { lost: 'before' });
  await page.getByText('Solicitar reporte').click();
  await page.locator('app-alert', { hasText: 'Revisa tu conexión' }).getByRole('button').click();
  await page.getByText('Solicitar reporte').click();
  await expect(page.getByText('Hemos enviado tu reporte')).toContainText('laura@correo.co');
  await page.getByRole('button', { name: 'ENTENDIDO' }).click();

  await page.getByText('Historial de pagos realizados').click();
  const payments = page.locator('app-loan-payment');
  await payments.first().getByRole('button', { name: 'Detalle de pago' }).click();
  await expect(payments.first().getByText('Saldo del préstamo:')).toBeVisible();

  sandbox.next('loans/historic', { answer: refuse(503, 'X', 'Hay un problema|Intenta más tarde') });
  await scrollTo(page, 'No pudimos cargar más');
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(payments).toHaveCount(25, { timeout: 100 });
  }).toPass();
  const pages = sandbox.sent<{ current_page: number }>('loans/historic').map((sent) => sent.current_page);
  expect(pages.toSorted()).toEqual([1, 2, 2, 3]);
});

test('the plans follow the amount, which outlives a look at the simulation', async ({ page, sandbox }) => {
  await openLoans(page, sandbox);
  await page.getByRole('button', { name: 'Simular préstamo' }).click();
  const amount = page.getByLabel('¿Cuánto necesitas?');
  const plans = page.locator('tavlo-select').getByRole('combobox');
  // What was typed once stays when the field is entered again, the preset amount gives way.
  await amount.pressSequentially('100000');
  await amount.press('Enter');
  // The least that is lent.
  await plans.click();
  await page.getByRole('button', { name: '6 cuotas' }).click();
  await expect(page.getByRole('button', { name: 'Simular préstamo' })).toBeEnabled();
  await amount.click();
  await amount.press('0');
  await expect(page.getByText('$ 1.000.000')).toBeVisible();
  await amount.fill('');
  await amount.press('Enter');
  await amount.pressSequentially('8000000');
  await amount.press('Backspace');
  await plans.click();
  await expect(page.locator('app-modal-select button', { hasText: 'cuotas' })).toHaveCount(2);
  await page.getByRole('button', { name: '12 cuotas' }).click();
  await page.getByRole('button', { name: 'Simular préstamo' }).click();

  await expect(page.getByText('TOTAL A PAGAR:')).toBeVisible();
  expect(sandbox.sent('loans/calculatedTerms')).toEqual([
    { loan_product_id: 12, capital: 800_000, total_steps: 12 },
  ]);
  // Who does without the guarantee applies on paper.
  await page.getByRole('checkbox', { name: 'Garantía' }).uncheck();
  await page.getByRole('button', { name: 'ENTENDIDO' }).click();
  await expect(page.getByRole('button', { name: 'Solicitar préstamo' })).toBeDisabled();
  const answerTerms = sandbox.hold('loans/termsByProduct');
  await pressBack(page);
  await expect(page.getByText('$ 800.000')).toBeVisible();
  await plans.click();
  await expect(page.locator('app-modal-select button', { hasText: 'cuotas' })).toHaveCount(2);
  // A plan that is chosen before the terms arrive stays.
  await page.getByRole('button', { name: '6 cuotas' }).click();
  const terms = page.waitForResponse(/termsByProduct/);
  answerTerms();
  await (await terms).finished();
  await page.evaluate(() => new Promise(requestAnimationFrame));
  await expect(page.getByRole('button', { name: 'Simular préstamo' })).toBeEnabled();
  await expect(plans).toContainText('6 cuotas');
});

/** What the lender says at first sight, and what the customer then reads. */
const OUTCOMES = {
  0: 'Aún no podemos estudiar tu solicitud',
  1: 'Te falta poco para tu préstamo',
  2: 'Ya estamos estudiando tu perfil',
  3: '¡Algo ha salido mal!',
} as const;

for (const [status, heading] of Object.entries(OUTCOMES))
  test(`who is not looked at yet reads "${heading}", and goes home`, async ({ page, sandbox }) => {
    sandbox.world.customers[0]!.lender.prefilter = Number(status) as keyof typeof OUTCOMES;
    await page.addInitScript(() =>
      localStorage.setItem(
        'CapacitorStorage.arrearData',
        '{"loan_product_id":12,"capital":800000,"total_steps":12}',
      ),
    );
    await openSignedIn(page, sandbox, '/dashboard-menu/home/credit-terms');
    const apply = page.getByRole('button', { name: 'Solicitar préstamo' });
    await page.getByLabel('términos y condiciones').check();
    await expect(apply).toBeDisabled();
    await page.getByLabel('datos personales').check();
    await apply.click();
    await expect(page.getByRole('heading', { name: heading })).toBeVisible();
    await pressBack(page);
    await expect(page.locator('app-dashboard')).toBeVisible();
    await expect(page.locator('app-credit-terms')).toHaveCount(0);
  });

test('a page of loans that lacks what came before it says so, and leads back', async ({ page, sandbox }) => {
  for (const path of ['credit-pay', 'credit-terms']) {
    await openSignedIn(page, sandbox, `/dashboard-menu/home/${path}`);
    await expect(page.getByText('Se ha presentado un inconveniente')).toBeVisible();
    await page.getByRole('button', { name: 'Volver', exact: true }).click();
    await expect(page.locator('app-dashboard')).toBeVisible();
  }
});
