import type { Page } from '@playwright/test';
import type { Card } from '../sandbox/areas/card/state.ts';
import { book } from '../sandbox/ledger.ts';
import { Operation } from '../src/app/core/backend/money/operation.ts';
import { pressBack } from './back-button.ts';
import { typePin } from './keypads.ts';
import { slideTo } from './scroll.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

const click = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const typeAccountPin = (page: Page, pin?: string) => typePin(page.locator('app-pinkeyboard'), pin);

/** From the terms to the PIN that pays for the card. */
async function pay(page: Page): Promise<void> {
  await page.getByRole('checkbox').check();
  await click(page, 'ACEPTO');
  await page.locator('#CostsResumeBtnContinue').click();
  await typeAccountPin(page);
}

const physical: Card = { card_id: 42, card_type_id: 2, card_status_id: 1 };

test('a customer without a card gets a digital one, and reads its number for as long as somebody looks', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  const { balance } = laura;
  laura.cards = [];
  await startSignedIn(page, sandbox);
  await click(page, 'Tarjetas');
  await page.locator('#HomeDivActivateCard').click();
  await expect(page.getByText('$5.950').first()).toBeAttached();
  await slideTo(page, 2);
  await click(page, 'CONTINUAR');
  await click(page, 'ACTÍVALA');
  await pay(page);
  await click(page, 'ENTENDIDO');
  expect(laura.balance).toBe(balance - 5950 - 20);

  const reveal = () => click(page, 'Ver información');
  await reveal();
  await expect(page.getByText('está siendo creada')).toBeVisible();
  await click(page, 'CONTINUAR');
  sandbox.pass(2);
  await page.getByRole('tab', { name: 'DIGITAL' }).click();
  await expect.poll(() => laura.cards[0]?.card_status_id).toBe(1);
  await reveal();
  await typeAccountPin(page, '4321');
  await page.getByRole('alertdialog').getByRole('button').first().click();
  await typeAccountPin(page);
  const number = page.locator('#VisaDivCardinformation');
  await expect(number).toHaveText(/^4000/);
  const kept = await page.evaluate(() =>
    JSON.stringify([localStorage, sessionStorage, location.href, window.device.log]),
  );
  expect(kept).not.toContain(await number.locator('span').last().textContent());

  const hidden = '****'.repeat(4);
  await page.evaluate(() => window.device.background());
  await expect(number).toHaveText(hidden);
  await reveal();
  await typeAccountPin(page);
  await expect(number).toHaveText(/^4000/);
  await click(page, 'Ayuda');
  await expect(page.locator('app-info')).toContainText('Activación (incluye IVA)$5.950');
  await expect(number).toHaveText(hidden);
});

test('a card whose answer is lost is neither told as refused nor paid twice', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  laura.cards = [];
  await openSignedIn(page, sandbox, '/dashboard-menu/home/permissions');
  await page.evaluate(() => window.device.open('tavlo://visa'));
  await page.locator('app-visa-onboarding-modal').waitFor();
  await slideTo(page, 3);
  await click(page, 'ACTIVAR TARJETA DIGITAL');
  sandbox.next('debitcards/create_card', { lost: 'after' });
  await pay(page);
  await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();
  await click(page, 'Entendido');
  // The home of the cards knows that there is one.
  await expect(page.getByRole('button', { name: 'Bloquear' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'ACTÍVALA' })).toHaveCount(0);
  expect(laura.cards).toHaveLength(1);

  // Who has cancelled it reads what the next one costs.
  laura.cards = [{ card_id: 41, card_type_id: 1, card_status_id: 2 }];
  await page.getByRole('tab', { name: 'DIGITAL' }).click();
  await click(page, 'ACTÍVALA');
  await expect(page.locator('app-card-cost')).toContainText('$5.950');
});

test('a physical card comes to another address, is activated and gets its PIN', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  await openSignedIn(page, sandbox, '/visa?tab=physical');
  await click(page, 'SOLICÍTALA');
  await click(page, 'Solicitar domicilio');
  // The address that was just corrected is the chosen one.
  await click(page, 'Editar Oficina de mamá');
  await page.getByLabel('Detalle de tu dirección').fill('Torre 2, piso 9');
  await click(page, 'GUARDAR');
  await expect(page.getByRole('radio', { name: 'Oficina de mamá' })).toBeChecked();
  // The page before holds it as it was, and does not learn that this has changed.
  sandbox.next('users/getaddress', { lost: 'before' });
  await pressBack(page);
  await click(page, 'Solicitar domicilio');
  await page.getByText('Oficina de mamá').click();
  await click(page, 'CONTINUAR');
  await expect(page.locator('app-address-confirm-modal')).toContainText('Calle 10 # 43E-31');
  await click(page, 'CONFIRMAR');
  await pay(page);
  await expect(page.getByRole('alertdialog')).toContainText('Calle 10 # 43E-31');
  await click(page, 'CONTINUAR');
  await expect(page.locator('app-requested-card')).toContainText('llegará a "Calle 10 # 43E-31"');
  expect(sandbox.calls.find(({ path }) => path === 'debitcards/create_card')?.body).toEqual({
    account_id: laura.id,
    card_type_id: 2,
    country: 'Colombia',
    region: 'Antioquia',
    city: 'Medellín',
    complement: 'Torre 2, piso 9',
    delivery_address: 'Calle 10 # 43E-31',
    user_address_id: 'oficina',
  });

  sandbox.pass(2);
  await page.getByRole('tab', { name: 'FÍSICA' }).click();
  await expect.poll(() => laura.cards[1]?.card_status_id).toBe(6);
  await click(page, 'ACTIVAR');
  await page.getByLabel('Código de activación').fill('tavlo2');
  await click(page, 'CONTINUAR');
  await expect(page.getByText('Código incorrecto')).toBeVisible();
  await click(page, 'Volver');
  await page.getByLabel('Código de activación').fill('tavlo1');
  await click(page, 'CONTINUAR');

  const [pin, repeated] = [
    page.locator('#PinPhysicalCardInputPin'),
    page.locator('#PinPhysicalCardInputConfirmPin'),
  ];
  await pin.fill('2890');
  await repeated.fill('2890');
  await click(page, 'CONFIRMAR MI PIN');
  await expect(page.getByText('Evita 3 digitos')).toBeVisible();
  await pin.fill('2901');
  await repeated.fill('2901');
  await click(page, 'CONFIRMAR MI PIN');
  await typeAccountPin(page);
  await expect(page.getByText('TARJETA VISA ACTIVADA')).toBeVisible();
  await click(page, 'CONTINUAR');
  await expect(page.getByRole('button', { name: 'Cambiar pin' })).toBeVisible();
  expect(laura.cards[1]).toMatchObject({ card_status_id: 1, pin: '2901' });
});

test('a card from a kiosk has terms before its code', async ({ page, sandbox }) => {
  const kiosk = { ...physical, card_status_id: 6, pb_description: 'Centro Andino' };
  sandbox.world.customers[0].cards.push(kiosk);
  await openSignedIn(page, sandbox, '/visa?tab=physical');
  await expect(page.locator('app-requested-card')).toContainText('"Centro Andino"');
  await click(page, 'ACTIVAR');
  await expect(page.getByRole('button', { name: 'ACEPTO' })).toBeDisabled();
  await page.getByRole('checkbox').check();
  await click(page, 'ACEPTO');
  await expect(page.getByLabel('Código de activación')).toBeVisible();
});

test('limits are saved when they fit together', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  laura.cards.push(physical);
  await openSignedIn(page, sandbox, '/visa?tab=physical');
  sandbox.next('money/limits_by_op', { isEmpty: true });
  await click(page, 'Configurar topes');
  await click(page, 'Volver a intentar');
  const change = async (row: string, amount: string) => {
    await page.getByRole('button', { name: row }).click();
    await expect(page.getByLabel('Ingresa el valor')).toBeFocused();
    await page.getByLabel('Ingresa el valor').fill(amount);
    await click(page, 'Cambiar');
  };
  await change('Monto máximo por compra', '3000000');
  await expect(page.getByRole('alertdialog')).toContainText('no puede ser mayor');
  await click(page, 'ok');
  await page.getByLabel('Ingresa el valor').fill('1200000');
  await click(page, 'Cambiar');
  await expect(page.locator('#TopDivMaxAmountBuy')).toHaveText('$1.200.000');
  // One purchase may take all of the day.
  await change('compras diarias', '1200000');
  await change('cajeros ATM', '');
  await expect(page.getByRole('alertdialog')).toContainText('Solo se permiten números');
  await click(page, 'ok');
  await click(page, 'Cancelar');
  await change('cajeros ATM', '700000');
  await expect(page.getByRole('button', { name: 'cajeros ATM' })).toContainText('$700.000');
  expect([laura.limits[18], laura.limits[20]]).toEqual([
    { max_amount_per_op: 1_200_000, max_amount_in_interval: 1_200_000 },
    { max_amount_per_op: 700_000 },
  ]);

  // The next change would bring back a limit that is shown although it holds no longer.
  page.on('response', (response) => {
    if (response.request().method() === 'PUT') sandbox.next('money/limits_by_op', { lost: 'before' });
  });
  await change('Monto máximo por compra', '100000');
  await click(page, 'Volver a intentar');
  await expect(page.locator('#TopDivMaxAmountBuy')).toHaveText('$100.000');

  page.removeAllListeners('response');
  await pressBack(page);
  await page.getByRole('tab', { name: 'DIGITAL' }).click();
  await click(page, 'Configurar topes');
  await change('Monto máximo por compra', '50000');
  await expect(page.locator('#TopDivMaxAmountBuy')).toHaveText('$50.000');
  expect([laura.limits[18], laura.limits[19]]).toMatchObject([
    { max_amount_per_op: 100_000 },
    { max_amount_per_op: 50_000 },
  ]);
});

test('a card that was unlocked on another phone is shown as it is', async ({ page, sandbox }) => {
  const [card] = sandbox.world.customers[0].cards;
  card!.card_status_id = 7;
  await openSignedIn(page, sandbox, '/visa');
  await page.getByRole('button', { name: 'DESBLOQUEAR' }).waitFor();
  card!.card_status_id = 1;
  await click(page, 'DESBLOQUEAR');
  await typeAccountPin(page);
  await page.locator('ion-alert').getByRole('button').click();
  await expect(page.getByText('Ver información')).toBeVisible();
});

test('a card is locked in the customer’s own words, unlocked, and cancelled for good', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  laura.cards.push({ ...physical, card_status_id: 7 });
  const purchase = { operation: Operation.POS_VIRTUAL_VISA, sign: '-', title: 'Compra' } as const;
  book(sandbox.world, laura, { ...purchase, amount: 9000, party: 'Cine Colón' });
  await startSignedIn(page, sandbox);
  await click(page, 'Menú');
  await page.getByRole('button', { name: 'Tarjeta Visa' }).click();
  await expect(page.locator('app-card-movements')).toContainText('Cine Colón');
  await click(page, 'Bloquear');
  await page.getByText('Otra razón').click();
  await click(page, 'BLOQUEAR');
  await expect(page.getByText('Debes ingresar la razón.')).toBeVisible();
  await page.locator('#LockInputOtherReason').fill('Viaje');
  await click(page, 'BLOQUEAR');
  await page.locator('#AlertModalBtnLock').evaluate((button: HTMLElement) => {
    // The second tap of an impatient finger asks for no second PIN.
    button.closest('ion-alert')!.addEventListener('ionAlertWillDismiss', () => button.click());
    button.click();
  });
  await typeAccountPin(page);
  await expect(page.locator('app-pinkeyboard')).toHaveCount(0);
  await expect(page.getByText('Has bloqueado tu tarjeta VISA digital.')).toBeVisible();
  expect(sandbox.calls.findLast(({ path }) => path === 'debitcards/cancel_lock')?.body).toMatchObject({
    card_id: 41,
    card_lock_reason_id: 0,
    card_status_id: 7,
    others_coment: 'Viaje',
  });

  sandbox.next('debitcards/cancel_lock', { lost: 'after' });
  await click(page, 'DESBLOQUEAR');
  await typeAccountPin(page);
  await click(page, 'Entendido');
  // The home of the cards shows what became of it.
  await expect(page.getByText('Ver información')).toBeVisible();

  await page.getByRole('tab', { name: 'FÍSICA' }).click();
  await click(page, 'DESBLOQUEAR');
  await typeAccountPin(page);
  await click(page, 'Cancelar');
  await page.getByText('Me la robaron').click();
  await click(page, 'CANCELAR');
  await page.locator('#AlertModalBtnCancel').click();
  await typeAccountPin(page);
  await expect(page.getByRole('tab', { name: 'DIGITAL' })).toHaveAttribute('aria-selected', 'true');
  expect(laura.cards[1]?.card_status_id).toBe(2);
  await page.getByRole('tab', { name: 'FÍSICA' }).click();
  await expect(page.getByRole('button', { name: 'SOLICÍTALA' })).toBeVisible();
});
