import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { pressBack } from './back-button.ts';
import { typePin } from './keypads.ts';
import { openSignedIn } from './signed-in.ts';
import { answer, expect, test } from './test.ts';

const openProfile = (page: Page, sandbox: Sandbox) =>
  openSignedIn(page, sandbox, '/dashboard-menu/home/my-account');

async function askForNewNumber(page: Page, phone: string): Promise<void> {
  await page.getByRole('button', { name: 'Cambiar el número' }).click();
  await page.locator('#ChangeNumberInputPhone').fill(phone);
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
}

async function enterCode(page: Page, code: string): Promise<void> {
  await page.locator('#VerifyNumberInputCode').fill(code);
  await page.locator('app-account-verify-pin').getByRole('button', { name: 'CONTINUAR' }).click();
}

test('a new phone number takes the right code, and is the one to sign in with', async ({ page, sandbox }) => {
  await openProfile(page, sandbox);
  await askForNewNumber(page, '3123456789');
  await expect(page.getByText('ya está asociado a una cuenta Tavlo')).toBeVisible();
  await page.getByRole('button', { name: 'volver', exact: true }).click();

  // Somebody else had it, on this phone.
  const consent = 'CapacitorStorage.bre-b-consented:573005550000';
  await page.evaluate((name) => localStorage.setItem(name, '2026-01-02T15:00:00.000Z'), consent);
  await page.locator('#ChangeNumberInputPhone').fill('3005550000');
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await enterCode(page, '4321');
  await expect(page.getByText('errado o ya se venció')).toBeVisible();
  await page.getByRole('button', { name: 'volver', exact: true }).click();
  await expect(page.locator('#VerifyNumberInputCode')).toHaveValue('');
  await enterCode(page, '1234');
  await expect(page.locator('app-number-updated')).toContainText('ACTUALIZADO');
  expect(await page.evaluate((name) => localStorage.getItem(name), consent)).toBeNull();
  await expect(page.locator('app-my-account')).toContainText('300 555 0000');
  await page.locator('app-number-updated').getByRole('button').click();

  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  expect(await page.evaluate(() => sessionStorage.getItem('TAVLO_AUTH_TOKEN'))).toBeNull();
  await page.locator('#LoginInputPhone').fill('3005550000');
  await page.getByRole('button', { name: 'INGRESAR' }).click();
  await page.locator('#PinInputPin').pressSequentially('1234');
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
});

for (const [name, mishap, outcome] of [
  ['lost after the change', { lost: 'after' }, 'NÚMERO DE CELULAR ACTUALIZADO'],
  ['lost before the change', { lost: 'before' }, 'Aún no sabemos el resultado'],
  ['empty', { isEmpty: true }, 'NÚMERO DE CELULAR ACTUALIZADO'],
] as const) {
  test(`a phone number whose answer is ${name} is told as it is`, async ({ page, sandbox }) => {
    await openProfile(page, sandbox);
    await askForNewNumber(page, '3005550000');
    sandbox.next('settings/editPhoneNumber', mishap);
    await enterCode(page, '1234');
    await expect(page.getByText(outcome)).toBeVisible();
  });
}

test('a phone number that changed while the connection was away is the one to go on with', async ({
  page,
  sandbox,
}) => {
  await openProfile(page, sandbox);
  await askForNewNumber(page, '3005550000');
  sandbox.next('settings/editPhoneNumber', { lost: 'after' });
  await page.route('**/settings/getUser*', (route) => route.abort());
  await enterCode(page, '1234');
  await page.getByRole('button', { name: 'Entendido' }).click();
  await pressBack(page);
  await expect(page.getByRole('heading', { name: 'Cambio de número' })).toBeVisible();
  // Not the one of before.
  await expect(page.getByText('Número actual')).toHaveCount(0);
  await page.unroute('**/settings/getUser*');
  await expect(page.getByText('Número actual')).toContainText('300 555 0000');
  await page.evaluate(() => window.device.go('/visa'));
  await page.getByRole('button', { name: 'Ver información' }).click();
  await typePin(page.locator('app-pinkeyboard'));
  await expect(page.getByRole('button', { name: 'Ocultar información' })).toBeVisible();
});

test('a new number that is theirs already is not told as somebody else’s', async ({ page, sandbox }) => {
  await page.clock.install();
  await openProfile(page, sandbox);
  await askForNewNumber(page, '3005550000');
  sandbox.next('settings/editPhoneNumber', { lost: 'after' });
  await page.route('**/settings/getUser*', (route) => route.abort());
  await enterCode(page, '1234');
  await page.getByRole('button', { name: 'Entendido' }).click();
  await page.unroute('**/settings/getUser*');
  const known = page.waitForResponse(/settings\/getUser/);
  await page.clock.runFor(31_000);
  await known;
  await page.getByRole('button', { name: 'Reenviar código' }).click();
  await expect(page.getByText('Este ya es tu número')).toBeVisible();
  await page.getByRole('button', { name: 'volver', exact: true }).click();
  await enterCode(page, '1234');
  await expect(page.locator('app-number-updated')).toContainText('ACTUALIZADO');
});

test('the gender changes unless the answer says no', async ({ page, sandbox }) => {
  await openProfile(page, sandbox);
  const choose = async (gender: string) => {
    await page.getByRole('button', { name: 'Cambiar el género' }).click();
    await page.getByRole('radio', { name: gender }).click();
    await page.getByRole('button', { name: 'Guardar' }).click();
  };
  sandbox.next('settings/editGender', { answer: answer({ status: false }) });
  await choose('Masculino');
  await page.getByRole('button', { name: 'Volver a intentarlo' }).click();
  await expect(page.getByText('Femenino')).toBeVisible();
  await choose('Masculino');
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await expect(page.locator('app-my-account')).toContainText('Masculino');
});

test('an account is cancelled when it is empty, and nothing of its session stays', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await page.clock.install();
  await openProfile(page, sandbox);
  const cancel = async () => {
    await page.getByRole('button', { name: 'Cancelar mi Cuenta' }).click();
    await page.getByRole('button', { name: 'Siguiente' }).click();
    await page.getByPlaceholder('PIN').fill('1234');
    await page.getByRole('button', { name: 'Cancelar Cuenta' }).click();
  };
  await cancel();
  await expect(page.getByText('Tu saldo debe estar en 0.')).toBeVisible();
  await page.getByRole('button', { name: 'Volver a intentarlo' }).click();

  for (const purse of [laura, ...laura.vaults, ...laura.goals]) purse.balance = 0;
  await cancel();
  await expect(page.getByRole('button', { name: 'YA TENGO UNA CUENTA' })).toBeVisible();
  expect(sandbox.world.customers).not.toContain(laura);
  await page.clock.fastForward('10:00');
  await expect(page.getByText('sesión ha expirado')).toHaveCount(0);
});
