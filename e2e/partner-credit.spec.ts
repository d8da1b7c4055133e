import type { Page } from '@playwright/test';
import { buyOnCredit } from '../sandbox/areas/communities/partner-credit.ts';
import { typePin } from './keypads.ts';
import { scrollTo } from './scroll.ts';
import { openSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

const LIST = '/dashboard-menu/home/community-list?addCommunity=true';
const OWN_COMMUNITIES = '**/getvaultstouser*';

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** From the offer of a community to what follows its terms. */
async function agree(page: Page): Promise<void> {
  await tap(page, 'ACTIVAR');
  await page.getByRole('checkbox').first().check();
  await page.getByRole('checkbox').last().check();
  await tap(page, 'ACTIVAR');
}

test('a shopkeeper applies for the credit of a partner, and is a member once the contract is accepted', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await openSignedIn(page, sandbox, LIST);
  await page.locator('app-cofres-lista', { hasText: 'Crédito Vecino' }).getByRole('button').click();
  sandbox.next('survey/getQuestionSurvey', { answer: Response.json([]) });
  await agree(page);
  // Without questions there is nothing to apply with.
  await expect(page.getByRole('button', { name: 'Volver a intentar' })).toBeVisible();
  await page.locator('app-rirur-form').getByRole('button', { name: 'Cerrar' }).click();
  await expect(page.getByText('Cupo aprobado en minutos.')).toBeVisible();
  await agree(page);

  await tap(page, 'Enviar solicitud');
  await expect(page.getByText('Campo requerido*').first()).toBeVisible();
  await page.getByLabel('¿Qué vendes en tu negocio?').fill('Abarrotes');
  await page.getByText('De 1 a 3').click();
  await tap(page, 'Enviar solicitud');

  await expect(page.getByText('$2.000.000')).toBeVisible();
  await expect(page.getByText('aliados.example/tarifas')).toHaveAttribute(
    'data-url',
    'https://aliados.example/tarifas',
  );
  await page.getByRole('checkbox').last().check();
  sandbox.next('loans/acceptAgreement', {
    answer: Response.json({ status: false, message: 'Tu cupo está en revisión.' }),
  });
  await tap(page, 'Aceptar');
  await expect(page.getByText('Tu cupo está en revisión.')).toBeVisible();
  await tap(page, 'Volver a intentar');
  sandbox.next('loans/acceptAgreement', { lost: 'after' });
  await tap(page, 'Aceptar');
  await page.getByRole('button', { name: 'Entendido' }).click();

  // Who is told to look finds themselves a member.
  await page.locator('app-cofres-lista', { hasText: 'Crédito Vecino' }).getByRole('button').click();
  await expect(page.getByText('Tu cupo disponible')).toBeVisible();
  await expect(page.getByText('Actualmente no tienes préstamos.')).toBeVisible();
  expect(laura.vaults.filter(({ id }) => id === 27)).toHaveLength(1);
});

test('who has accepted the contract is not shown the communities of before', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, LIST);
  await page.locator('app-cofres-lista', { hasText: 'Crédito Vecino' }).getByRole('button').click();
  await page.getByText('Cupo aprobado en minutos.').waitFor();
  await page.evaluate(() => window.device.go('/dashboard-menu/home/rirur-terms'));
  await page.getByRole('checkbox').last().check();
  await page.route(OWN_COMMUNITIES, (route) => route.abort());
  await tap(page, 'Aceptar');
  await expect(page.getByText('No pudimos cargar tus comunidades.')).toBeVisible();
});

test('an instalment to the partner gives back a part of the credit', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  buyOnCredit(laura, sandbox.world, 7);
  await page.clock.install();
  await openSignedIn(page, sandbox, '/dashboard-menu/home/community-list');
  await page.locator('app-cofres-lista', { hasText: 'Crédito Vecino' }).getByRole('button').click();
  const credit = page.locator('app-rirur .text-figure');
  await expect(credit).toContainText('$1.0');
  const before = await credit.textContent();
  const last = page.locator('app-credit-item', { hasText: 'Pedido 1' });
  // The seventh of them comes with the second page.
  await scrollTo(page, 'Pedido 1');
  await expect(last).toContainText('6 / 12');

  await last.getByRole('button', { name: 'Pagar' }).click();
  await page.getByText('Próxima cuota').click();
  await page.getByRole('button', { name: 'Pagar' }).last().click();
  await page.locator('#CostsResumeBtnContinue').click();
  await page.route(OWN_COMMUNITIES, (route) => route.abort());
  await typePin(page);
  await expect(page.locator('app-voucher-v2')).toContainText('Transacción aprobada');
  await page.locator('#VoucherBtnClose').click();

  await expect(page.locator('app-rirur')).toBeVisible();
  await scrollTo(page, 'Pedido 1');
  await expect(last).toContainText('7 / 12');
  // What is left of the credit did not come at first, and comes by itself.
  await page.unroute(OWN_COMMUNITIES);
  await page.clock.runFor(10_000);
  await expect(credit).not.toHaveText(before!);
  expect(sandbox.sent('loans/byUser').at(-1)).toMatchObject({ vault_id: 9 });

  // An own loan after it is none of the partner's, whose payment stays below.
  await last.getByRole('button', { name: 'Pagar' }).click();
  await expect(page.locator('app-credit-pay')).toContainText('Pedido 1');
  await page.evaluate(() => window.device.go('/dashboard-menu/home/credit-list'));
  const answerPayment = sandbox.hold('loans/nextPaymentInfo');
  await page
    .locator('app-credit-item', { hasText: 'Vitrina' })
    .getByRole('button', { name: 'Pagar' })
    .click();
  await expect(page.locator('app-credit-pay').getByRole('status', { name: 'Cargando' })).toBeVisible();
  answerPayment();
  await expect(page.locator('app-credit-pay')).toContainText('Vitrina');
  // Who gives it up is led to the own ones.
  await page.getByText('Próxima cuota').click();
  await page.getByRole('button', { name: 'Pagar' }).last().click();
  await page.locator('ion-modal').getByRole('button', { name: 'Cerrar' }).click();
  await expect(page.locator('app-credit-list')).toBeVisible();
});

test('who is interested in a programme to come says so once', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, LIST);
  await scrollTo(page, 'Tenderos RIRUR');
  const programme = page.locator('app-cofres-lista', { hasText: 'Tenderos RIRUR' }).getByRole('button');
  await programme.click();
  await expect(page.getByRole('button', { name: 'ACTIVAR' })).toBeVisible();

  await page.evaluate(() => window.device.go('/dashboard-menu/home/rirur-form-preregister'));
  const form = page.locator('app-rirur-form-preregister');
  const [customer, days] = [
    form.getByRole('textbox', { name: 'Número de cliente' }),
    form.getByRole('textbox', { name: 'Días de inventario' }),
  ];
  await customer.pressSequentially('12a34');
  await days.pressSequentially('30');
  await expect(form.getByText('El valor minimo es de 10 digitos')).toBeVisible();
  await customer.press('End');
  await customer.pressSequentially('567890');
  for (const question of ['2.', '3.', '4.', '5.', '6.', '7.', '8.']) {
    await form.getByRole('group', { name: question }).getByRole('combobox').click();
    await page.locator('app-modal-select').getByRole('button').nth(1).click();
    await expect(page.locator('ion-modal')).toHaveCount(0);
  }
  await form.getByRole('button', { name: 'ENVIAR FORMULARIO' }).click();
  await page.getByRole('button', { name: 'ENTENDIDO' }).click();

  const [sent] = sandbox.sent<{ answer: [{ answer: string }] }>('survey/save_answers');
  expect(JSON.parse(sent!.answer[0].answer)).toMatchObject({ customer_id: 1234567890, inventory_days: 30 });
  await page.getByRole('button', { name: 'Lista de comunidades' }).click();
  await scrollTo(page, 'Tenderos RIRUR');
  await programme.click();
  await expect(page.getByText('¡Pre registro exitoso!')).toBeVisible();
});
