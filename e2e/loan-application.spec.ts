import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { pressBack } from './back-button.ts';
import { openSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const balance = (page: Page) => page.getByRole('group', { name: 'Saldos' });
const tapNext = (page: Page) => button(page, 'Siguiente').click();

async function openLoans(page: Page, sandbox: Sandbox): Promise<void> {
  sandbox.world.customers[0].loans = [];
  await openSignedIn(page, sandbox, '/dashboard-menu/home/credit-list');
}

/** From the list of loans to the lender's yes to who may apply. */
async function apply(page: Page): Promise<void> {
  await button(page, 'Simular préstamo').click();
  await page.getByLabel('¿Cuánto necesitas?').fill('600000');
  await page.getByLabel('¿Cuánto necesitas?').press('Enter');
  await page.getByLabel('¿En cuántas cuotas').click();
  await button(page, '12 cuotas').click();
  await button(page, 'Simular préstamo').click();
  await button(page, 'Solicitar préstamo').click();
  await agree(page);
}

/** To every statement of the page that is shown. */
async function agree(page: Page): Promise<void> {
  const list = page.locator('app-accept-list').filter({ visible: true });
  await list.getByRole('checkbox').last().waitFor();
  for (const statement of await list.getByRole('checkbox').all()) await statement.check();
  await list.getByRole('button').click();
}

async function fillIn(page: Page): Promise<void> {
  await page.getByLabel('Nombra tu préstamo').fill('Moto');
  await page.getByLabel('Selecciona una categoría').click();
  await button(page, 'Negocio propio').click();
  await page.getByLabel('Selecciona una sub categoría').click();
  await button(page, 'Local').click();
  await tapNext(page);
  await page.getByLabel('¿Cuál es tu ocupación?').click();
  await button(page, 'Independiente').click();
  await page.getByLabel('¿De dónde vienen').click();
  await page.getByLabel('Ventas').check();
  await page.getByLabel('Arriendos').check();
  await button(page, 'Listo').click();
  await page.getByLabel('¿Cuánto recibes').fill('1800000');
  await tapNext(page);
  await page.getByLabel('No', { exact: true }).check();
  await page.getByLabel('Nombre de alguien').fill('Ana Ruiz');
  await page.getByLabel('Su celular').fill('3007654321');
}

test('the first loan: its form loses nothing, and its money is on the balance once', async ({
  page,
  sandbox,
}) => {
  await openLoans(page, sandbox);
  await apply(page);
  await tapNext(page);
  await expect(page.getByText('Este campo es requerido')).toHaveCount(3);
  await fillIn(page);

  // Neither steps back nor the way out of the form cost an answer.
  await button(page, 'Anterior').click();
  await expect(page.getByLabel('¿De dónde vienen')).toContainText('Ventas, Arriendos');
  await pressBack(page);
  await agree(page);
  await expect(page.getByLabel('Nombra tu préstamo')).toHaveValue('Moto');
  await tapNext(page);
  await tapNext(page);
  await expect(page.getByLabel('Nombre de alguien')).toHaveValue('Ana Ruiz');
  sandbox.next('survey/save_answers', { lost: 'before' });
  await button(page, 'Enviar solicitud').click();
  await page.locator('#ModalAlertButtonVolver').click();
  await button(page, 'Enviar solicitud').click();

  await expect(page.locator('app-credit-preapproved')).toContainText('$600.000,00 para Moto');
  await button(page, 'CONTINUAR').click();
  await expect(button(page, 'Aceptar contrato')).toBeDisabled();
  await agree(page);
  await button(page, 'IR A MIS PRÉSTAMOS').click();
  await expect(page.locator('app-credit-item')).toContainText('Moto');
  await pressBack(page);
  // What the offer promised: 600.000 without its costs.
  await expect(balance(page)).toContainText('$1.800.020,50');

  expect(sandbox.sent('survey/save_answers').at(-1)).toEqual({
    answer: [
      { answer_id: 6010, answer: 'Independiente' },
      { answer_id: 6021, answer: 'Ventas' },
      { answer_id: 6022, answer: 'Arriendos' },
      { answer_id: 6030, answer: '1800000' },
      { answer_id: 6040 },
      { answer_id: 6210, answer: 'No' },
      { answer_id: 6220, answer: 'Ana Ruiz' },
      { answer_id: 6230, answer: '3007654321' },
      { answer_id: 6240 },
      { answer_id: 6250 },
    ],
  });
});

test('a refused contract can be accepted again, and one without an answer is looked up first', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await openLoans(page, sandbox);
  await apply(page);
  await fillIn(page);
  await button(page, 'Enviar solicitud').click();
  // A contract without its text cannot be accepted.
  const papers = { terms_conditions: { content: 'Términos' }, agreement: { agreement_id: 31, content: '' } };
  sandbox.next('loans/getAgreementsByProduct', { answer: answer(papers) });
  await button(page, 'CONTINUAR').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await button(page, 'CONTINUAR').click();
  sandbox.next('loans/acceptAgreement', { answer: refuse(409, 'CONFLICT', 'Contrato vencido|Pide otro.') });
  await agree(page);
  await expect(page.getByText('Contrato vencido')).toBeVisible();
  await button(page, 'Volver').click();
  expect(laura.loans).toHaveLength(0);

  sandbox.next('loans/acceptAgreement', { lost: 'after' });
  await button(page, 'Aceptar contrato').click();
  await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();
  await button(page, 'Entendido').click();
  await expect(page.locator('app-credit-item')).toContainText('Moto');

  // The same loan once more is a second one, and the customer says whether they want it.
  await apply(page);
  await tapNext(page);
  await tapNext(page);
  await button(page, 'Enviar solicitud').click();
  await button(page, 'CONTINUAR').click();
  await agree(page);
  await expect(page.getByText('¿Repetir la operación?')).toBeVisible();
  await button(page, 'Volver').click();
  expect(laura.loans).toHaveLength(1);
});

test('whoever the lender declines reads so, and too large a loan for the account leads to its limits', async ({
  page,
  sandbox,
}) => {
  const { lender } = sandbox.world.customers[0];
  await openLoans(page, sandbox);
  await apply(page);
  await fillIn(page);
  lender.limit = 500_000;
  await button(page, 'Enviar solicitud').click();
  await expect(page.getByText('sobrepasa los límites de tu cuenta')).toBeVisible();
  await pressBack(page);
  Object.assign(lender, { limit: 5_000_000, isRejecting: true });
  await button(page, 'Enviar solicitud').click();
  await expect(page.getByText('tu perfil no aplica')).toBeVisible();
});
