import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { dayIn } from '../sandbox/time.ts';
import { address } from './address.ts';
import { pressBack } from './back-button.ts';
import { letSessionEnd } from './idle.ts';
import { typeDigits, typePin } from './keypads.ts';
import { chooseAndres, describeToAndres } from './send-to-andres.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

const HOME = '/dashboard-menu/home';
const button = (page: Page, name: string) => page.getByRole('button', { name }).last();
const card = (page: Page, name: string) => page.locator('app-cofres-lista').filter({ hasText: name });
const available = (page: Page) => page.locator('app-vault-balance .text-figure');

async function openCommunities(page: Page, sandbox: Sandbox): Promise<void> {
  await startSignedIn(page, sandbox);
  await page.locator('#HomeDivMenu').click();
  await page.locator('#MenuDivCommunity').click();
}

/** Each visit asks whether its terms are still accepted. */
async function enter(page: Page, name: string): Promise<void> {
  const checked = page.waitForResponse(/getstatustermcondition/);
  await card(page, name).getByRole('button').click();
  await checked;
}

test('a community is joined, and asks again when its terms change', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  const raices = sandbox.world.communities.find(({ name }) => name === 'Fondo Raíces')!;
  sandbox.world.communities.find(({ guests }) => guests)!.guests = [laura.phone];
  await openCommunities(page, sandbox);
  await button(page, 'Lista de comunidades').click();
  // Only for those on its list.
  await card(page, 'Empleados El Faro').getByRole('button').click();
  await expect(button(page, 'ACTIVAR')).toBeEnabled();
  await pressBack(page);
  await card(page, 'Fondo Raíces').getByRole('button').click();
  await button(page, 'ACTIVAR').click();
  await expect(page.getByText('reglas de ahorro')).toBeVisible();
  await page.getByText('acepto los términos').click();
  await expect(button(page, 'ACTIVAR')).toBeDisabled();
  await page.getByText('acepto el tratamiento de datos').click();

  const join = 'pockets/activevaultbyuser';
  sandbox.next(join, { answer: refuse(409, 'X', 'Espera un momento|El fondo abre mañana.') });
  await button(page, 'ACTIVAR').click();
  await expect(page.locator('ion-alert')).toContainText('El fondo abre mañana.');
  await button(page, 'VOLVER').click();
  // She is in, but nobody says so: the list does.
  sandbox.next(join, { lost: 'after' });
  await button(page, 'ACTIVAR').click();
  await page.locator('#ModalAlertButtonEntendido').click();
  await enter(page, 'Fondo Raíces');
  await expect(available(page)).toHaveText('$0');

  raices.termsVersion++;
  laura.vaults.find(({ id }) => id === raices.id)!.balance = 70_000;
  await pressBack(page);
  await enter(page, 'Fondo Raíces');
  sandbox.next('pockets/gettermconditions', { answer: refuse(500, 'X', 'x') });
  await button(page, 'LEER LOS NUEVOS').click();
  // Nobody accepts what they could not read.
  await expect(button(page, 'Volver a intentar')).toBeVisible();
  await expect(button(page, 'ACTIVAR')).toBeDisabled();
  await button(page, 'Volver a intentar').click();
  await button(page, 'ACTIVAR').click();
  await enter(page, 'Fondo Raíces');
  await expect(available(page)).toHaveText('$70.000');
  await expect(page.locator('ion-alert')).toHaveCount(0);

  raices.termsVersion++;
  await pressBack(page);
  await enter(page, 'Fondo Raíces');
  await button(page, 'LEER LOS NUEVOS').click();
  await page.getByText('NO acepto').click();
  await page.locator('ion-alert').getByRole('button', { name: 'VOLVER' }).click();
  await expect(button(page, 'ACTIVAR')).toBeEnabled();
  await page.getByText('NO acepto').click();
  await button(page, 'CONFIRMAR').click();
  await expect(card(page, 'Manos Unidas')).toBeVisible();
  await expect(card(page, 'Fondo Raíces')).toHaveCount(0);
  expect(laura.balance).toBe(1_320_000.5);
});

test('money that went in while the session ended is not sent twice, and comes out again', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await page.clock.install();
  await openCommunities(page, sandbox);
  await card(page, 'Manos Unidas').getByRole('button').click();
  await button(page, 'Meter dinero').click();
  await typeDigits(page, '050000');
  // The money moves at once, but the answer comes to a session that is over.
  const answerOrder = sandbox.hold('pockets/money/depositmoney');
  await page.locator('#PadBtnCheck').click();
  await expect.poll(() => laura.balance).toBe(1_200_000.5);
  await letSessionEnd(page);
  answerOrder();
  await button(page, 'Salir').click();
  await page.locator('#PinInputPin').pressSequentially('1234');

  await page.locator('#HomeDivMenu').click();
  await page.locator('#MenuDivCommunity').click();
  await card(page, 'Manos Unidas').getByRole('button').click();
  await expect(available(page)).toHaveText('$200.000');
  await button(page, 'Meter dinero').click();
  await typeDigits(page, '50000');
  await page.locator('#PadBtnCheck').click();
  await expect(page.getByText('¿Repetir la operación?')).toBeVisible();
  await page.locator('#ModalAlertButtonVolver').click();
  await button(page, 'Cerrar').click();

  await button(page, 'Sacar dinero').click();
  await typeDigits(page, '300000');
  await page.locator('#PadBtnCheck').click();
  await expect(page.getByText('El saldo de tu cofre es insuficiente')).toBeVisible();
  await page.getByText('VOLVER A INTENTARLO').click();
  await page.locator('#PadBtnBackspace').click();
  await page.locator('#PadBtnCheck').click();
  await expect(available(page)).toHaveText('$170.000');
  expect(laura.balance).toBe(1_230_000.5);

  // Neither the answer comes nor what is there now: what was there before is no answer.
  await button(page, 'Meter dinero').click();
  await typeDigits(page, '10000');
  sandbox.next('pockets/money/depositmoney', { lost: 'after' });
  sandbox.next('pockets/v1/getvaultstouser', { lost: 'before' });
  await page.locator('#PadBtnCheck').click();
  await page.locator('#ModalAlertButtonEntendido').click();
  await expect(page.getByText('No pudimos cargar cuánto dinero hay aquí.')).toBeVisible();
  await expect(available(page)).toHaveCount(0);
  await button(page, 'Volver a intentar').click();
  await expect(available(page)).toHaveText('$180.000');

  // Who would rather look first sees the movements, not the window that lay over them.
  await button(page, 'Meter dinero').click();
  await typeDigits(page, '10000');
  await page.locator('#PadBtnCheck').click();
  await button(page, 'Ver movimientos').click();
  await expect(page.getByRole('heading', { name: 'MI HISTORIAL' })).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('a community pays what is sent from it, and gets what is asked for', async ({ page, sandbox }) => {
  await openCommunities(page, sandbox);
  await card(page, 'Manos Unidas').getByRole('button').click();
  await button(page, 'Enviar').click();
  await chooseAndres(page, '20000', 'Almuerzo');
  await typePin(page);
  await expect(page.locator('app-voucher-v2')).toContainText('Fondo Manos Unidas');
  expect(sandbox.world.customers[0].vaults.find(({ id }) => id === 21)!.balance).toBe(130_000);

  await page.locator('#VoucherBtnClose').click();
  await page.locator('#HomeDivMenu').click();
  await page.locator('#MenuDivCommunity').click();
  await card(page, 'Manos Unidas').getByRole('button').click();
  await button(page, 'Solicitar').click();
  await describeToAndres(page, '15000', 'Cuota');
  await page.locator('#button-send').click();
  await expect(page.locator('app-voucher-v2')).toContainText('Fondo Manos Unidas');
  expect(sandbox.sent('money/request')).toMatchObject([{ pocket_id: 21 }]);
});

test('whoever leaves a pocket finds its money in the balance', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  laura.vaults = laura.vaults.filter(({ name }) => name === 'Imprevistos');
  await startSignedIn(page, sandbox);
  await button(page, 'Cofres').click();
  await button(page, 'Imprevistos').click();
  await page.locator('app-community-details-active #HomeDivMenu').click();
  await page.locator('ion-modal').getByRole('button', { name: 'Cofres' }).click();
  await card(page, 'Imprevistos').getByRole('button').click();
  // Back to the pockets, not to where another one was opened.
  await pressBack(page);
  await card(page, 'Imprevistos').getByRole('button').click();
  await button(page, 'Más opciones').click();
  await expect(page.getByText('FAQS')).toHaveCount(0);
  await button(page, 'Abandonar cofre').click();
  await button(page, 'CONFIRMAR').click();
  await expect(page.locator('app-cofres-first')).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole('group', { name: 'Saldos' })).toContainText('$1.295.000,50');
});

test('what is ordered in a marketplace becomes a goal, and comes by post once it is saved', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  laura.addresses = [];
  const community = {
    vault_id: 21,
    type_vault: 3,
    name_vault: 'Fondo Manos Unidas',
    provider_id: 7,
    segments_id: 'vecinos',
    first_color: '#7A2E8F',
  };
  const request = {
    main: true,
    address: 'Calle 10 # 43-12',
    address_type_id: 1,
    address_name: 'Casa',
    state_id: '01',
    city_id: '01001',
  };
  const special = { flowType: 'create', request, provider: 7, uid: laura.id, community };
  await openSignedIn(page, sandbox, address(`${HOME}/community-confirm-pin`, { special }));
  await typePin(page, '4321');
  await expect(page.getByText('El PIN ingresado no es válido')).toBeVisible();
  await button(page, 'VOLVER').click();
  await typePin(page);

  const shop = page.frameLocator('iframe');
  await shop.getByRole('button', { name: 'Licuadora' }).click();
  await expect(page.getByLabel('Nombre')).toHaveValue('Licuadora');
  await expect(page.getByLabel('Valor')).toBeDisabled();
  await page.getByLabel('Categoría', { exact: true }).click();
  await button(page, 'Tecnología').click();
  await page.getByLabel('Sub Categoría').click();
  await button(page, 'Celulares').click();
  await button(page, 'CREAR META').click();
  await button(page, 'Seguir en el marketplace').click();
  await shop.getByRole('button', { name: 'Morral escolar' }).click();
  await expect(page.getByLabel('Fecha')).toContainText(`${dayIn(7).slice(-2)}/`);
  await pressBack(page);
  await expect(page.getByLabel('Fecha')).toHaveCount(0);
  await pressBack(page);

  await button(page, 'Metas').click();
  await button(page, 'Licuadora').click();
  await button(page, 'Mover el dinero').click();
  await button(page, 'Dinero desde').click();
  await typeDigits(page.locator('app-goal-put-take-money'), '120000');
  await page.locator('#PadBtnCheck').click();
  await button(page, 'COMPRAR YA').click();
  await page.getByText('Casa', { exact: true }).click();
  await button(page, 'CONTINUAR').click();
  await button(page, 'CONTINUAR').click();
  await typePin(page.locator('app-confirm-marketplace'));
  await expect(page.locator('app-voucher-v2')).toContainText('COMPRA EN MARKETPLACE');
});

test('a fund that is offered after the registration is joined from there', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, '/register/comfama?vault_id=26');
  await button(page, 'ACTÍVALO').click();
  await page.getByText('acepto los términos').click();
  await page.getByText('acepto el tratamiento de datos').click();
  await button(page, 'ACTIVAR').click();
  await expect(page.locator('app-dashboard')).toBeVisible();
  expect(sandbox.sent('pockets/activevaultbyuser')).toMatchObject([{ vault_id: 26 }]);
});

test('whoever left all communities on another phone sees the next one as soon as it is joined', async ({
  page,
  sandbox,
}) => {
  await openCommunities(page, sandbox);
  await button(page, 'Lista de comunidades').click();
  await card(page, 'Fondo Raíces').getByRole('button').click();
  await button(page, 'ACTIVAR').waitFor();
  sandbox.world.customers[0].vaults = [];
  await pressBack(page);
  await expect(button(page, 'Mis comunidades')).toBeDisabled();
  await card(page, 'Fondo Raíces').getByRole('button').click();
  await button(page, 'ACTIVAR').click();
  await page.getByText('acepto los términos').click();
  await page.getByText('acepto el tratamiento de datos').click();
  await button(page, 'ACTIVAR').click();
  await expect(button(page, 'Mis comunidades')).toHaveAttribute('aria-pressed', 'true');
});

test('without a community its pages lead to all of them', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, `${HOME}/community-list/community-details-active/community-faq`);
  await expect(card(page, 'Manos Unidas')).toContainText('$150.000');
  // She has left it on another phone.
  sandbox.world.customers[0].vaults = [];
  await enter(page, 'Manos Unidas');
  await expect(card(page, 'Manos Unidas').getByText('Disponible')).toBeVisible();
});
