import type { Page } from '@playwright/test';
import { address } from './address.ts';
import { pressBack } from './back-button.ts';
import { choose } from './choose.ts';
import { typePin } from './keypads.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

const LIST = '/dashboard-menu/home/list-direction';
const FORM_FOR_CARD = address(`${LIST}/create-edit-direction`, {
  special: { flowType: 'create' },
  backUrl: '/visa/request-visa',
  origin: 'visa',
  visaNewAddress: true,
});

async function fillAddress(page: Page): Promise<void> {
  await choose(page, '#CreateEditDirectionSlctState', 'Antioquia');
  await choose(page, '#CreateEditDirectionSlctCity', 'Rionegro');
  await page.locator('#CreateEditDirectionInputAddress').fill(' Calle 50 # 48-20 ');
  await page.locator('#CreateEditDirectionInputDetailAddress').fill('Finca El Recreo');
  await page.locator('#CreateEditDirectionInputName').fill('Finca de Nubia');
}

test('an address is added, becomes the main one with the PIN, and is deleted', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  await startSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Menú lateral' }).click();
  await page.locator('#ModalSettingsDivAddresses').click();

  await page.getByRole('button', { name: 'AGREGAR DIRECCIÓN' }).click();
  await fillAddress(page);
  // Another department takes the city away, and a connection that goes with it nothing else.
  sandbox.next('signup/locations/states/04/cities', { lost: 'before' });
  await choose(page, '#CreateEditDirectionSlctState', 'Cundinamarca');
  await page.getByRole('alertdialog').getByRole('button').click();
  await page.getByRole('button', { name: 'Volver a cargar las listas' }).click();
  await expect(page.locator('#CreateEditDirectionBtnContinue')).toBeDisabled();
  await choose(page, '#CreateEditDirectionSlctCity', 'Chía');
  await page.locator('#CreateEditDirectionBtnContinue').click();
  await expect(page.locator('app-item-direction')).toHaveCount(3);
  const chia = { state_id: '04', city_id: '04001' };
  expect(laura.addresses.at(-1)).toMatchObject({ address: 'Calle 50 # 48-20', ...chia });

  await page.getByRole('button', { name: 'Editar Finca' }).click();
  await page.getByText('Definir está dirección').click();
  await page.locator('#CreateEditDirectionBtnContinue').click();
  await typePin(page, '4321');
  await page.locator('ion-alert').getByRole('button', { name: 'Volver' }).click();
  await page.locator('#CreateEditDirectionBtnContinue').click();
  // Until then the list holds what was there before, and another change would write that back.
  const answerList = sandbox.hold('users/getaddress');
  await typePin(page);
  await expect(page.locator('app-list-direction app-waiting')).toBeVisible();
  answerList();
  const finca = page.locator('app-item-direction', { hasText: 'Finca de Nubia' });
  await expect(finca).toContainText('Dirección principal');
  await expect(page.getByText('Dirección principal')).toHaveCount(1);

  // It stays that when it is edited.
  await finca.getByRole('button', { name: 'Editar' }).click();
  await page.locator('#CreateEditDirectionBtnContinue').click();
  await typePin(page);
  await expect(finca).toContainText('Dirección principal');

  await finca.getByRole('button', { name: 'Eliminar' }).click();
  await page.getByRole('button', { name: 'ELIMINAR', exact: true }).click();
  await typePin(page);
  await expect(finca).toHaveCount(0);
  expect(laura.addresses.filter(({ address_type_id }) => address_type_id === 1)).toHaveLength(2);
});

test('the main e-mail address cannot be deleted, another one can', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, '/dashboard-menu/home/list-email');
  await page.getByRole('button', { name: 'Eliminar laura@correo.co' }).click();
  await page.getByRole('button', { name: 'ACEPTAR' }).click();
  // Neither the answer comes nor the list: the one of before would tell that it is still there.
  sandbox.next('users/deleteaddress', { lost: 'after' });
  sandbox.next('users/getaddress', { answer: refuse(500, 'X', 'x') });
  await page.getByRole('button', { name: 'Eliminar laura.gomez@trabajo.co' }).click();
  await page.getByRole('button', { name: 'ELIMINAR', exact: true }).click();
  await page.locator('#ModalAlertButtonEntendido').click();
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(page.locator('app-item-email')).toHaveCount(1);
  expect(sandbox.calls.filter(({ path }) => path === 'users/deleteaddress')).toHaveLength(1);
});

test('an address is told as refused when the answer says no, and as neither when it is lost', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox, `${LIST}/create-edit-direction`);
  await fillAddress(page);
  sandbox.next('users/createaddress', {
    answer: answer({ status: false, message: 'Hoy no|Ya son muchas.' }),
  });
  await page.locator('#CreateEditDirectionBtnContinue').click();
  await expect(page.getByText('Ya son muchas.')).toBeVisible();
  await page.locator('ion-alert').getByRole('button').click();
  sandbox.next('users/createaddress', { lost: 'after' });
  await page.locator('#CreateEditDirectionBtnContinue').click();
  await page.locator('#ModalAlertButtonEntendido').click();
  // Whoever looks in the list finds it; what was typed stays for who has to send it again.
  await expect(page.locator('#CreateEditDirectionBtnContinue')).toBeEnabled();
  await page.evaluate((list) => window.device.go(list), LIST);
  await expect(page.locator('app-item-direction', { hasText: 'Finca de Nubia' })).toHaveCount(1);
});

test('the address for a card is confirmed, stored once and handed on', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, FORM_FOR_CARD);
  await fillAddress(page);
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await expect(page.locator('app-address-confirm-modal')).toContainText('Antioquia, Rionegro');
  await page.getByRole('button', { name: 'Editar información' }).click();
  sandbox.next('debitcards/costs', {
    answer: answer([{ enum: 'PHYSICAL', can_pay: true, delivery_fee: 9500 }]),
  });
  await page.getByRole('button', { name: 'GUARDAR' }).click();
  await page.getByRole('button', { name: 'CONFIRMAR' }).click();
  await page.waitForURL(/acept-terms/);
  const query = new URL(page.url()).searchParams;
  expect(JSON.parse(query.get('addressDelivery')!)).toMatchObject({ city_name: 'Rionegro', main: false });
  expect([query.get('canPay'), query.get('deliveryFee'), query.get('origin')]).toEqual([
    'true',
    '9500',
    '/visa/visa-address-list',
  ]);
});

test('an address for a card is found again by who had no connection, and stays signed in', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox, FORM_FOR_CARD);
  await fillAddress(page);
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  sandbox.next('debitcards/costs', { lost: 'before' });
  await page.getByRole('button', { name: 'CONFIRMAR' }).click();
  await page.locator('ion-alert').getByRole('button').click();
  await expect(page.getByRole('radio', { name: 'Finca de Nubia' })).toHaveCount(1);
});

test('a card goes to the address that was just added, whatever list comes late', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox, '/visa/visa-address-list');
  await expect(page.getByRole('radio', { name: 'Casa' })).toBeChecked();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await page.getByRole('button', { name: 'CONFIRMAR' }).click();
  await page.waitForURL(/acept-terms/);
  const answerEarlier = sandbox.hold('users/getaddress');
  await pressBack(page);
  await page.getByRole('button', { name: 'Agregar dirección' }).click();
  await fillAddress(page);
  await page.getByRole('button', { name: 'AGREGAR', exact: true }).click();
  await expect(page.getByRole('radio', { name: 'Finca de Nubia' })).toBeChecked();
  const earlier = page.waitForResponse(/getaddress/);
  answerEarlier();
  await (await earlier).finished();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await expect(page.locator('app-address-confirm-modal')).toContainText('Calle 50 # 48-20');
});

test('a page of its own takes the PIN for the main address', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  const request = { user_address_id: 'casa', main: true };
  const given = { special: { flowType: 'delete', request } };
  await openSignedIn(page, sandbox, address(`${LIST}/confirmation-pin-direction`, given));
  await typePin(page, '4321');
  await page.locator('ion-alert').getByRole('button', { name: 'Volver' }).click();
  await typePin(page);
  await expect(page.locator('app-item-direction')).toHaveCount(1);
  expect(laura.addresses.map(({ user_address_id }) => user_address_id)).not.toContain('casa');
});
