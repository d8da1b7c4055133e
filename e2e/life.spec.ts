import type { Page } from '@playwright/test';
import { typePin } from './keypads.ts';
import { known, knownByFinger, openSignedIn, startSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

test('an iPhone that has ended only the page asks for the PIN after a long absence', async ({ page }) => {
  await known(page);
  await page.clock.install();
  await page.goto('/');
  await page.locator('#PinInputPin').pressSequentially('1234');
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
  await page.evaluate(() => window.device.background());
  await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 120 * 60_000));
  // `webViewWebContentProcessDidTerminate`: the page is loaded again, its session storage is still there.
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Tu sesión ha expirado' })).toBeVisible();
  await page.getByRole('button', { name: 'Salir' }).click();
  await page.locator('#PinInputPin').pressSequentially('1234');
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();

  // After a short one the session goes on, and a longer absence still ends it.
  await page.evaluate(() => window.device.background());
  await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 60_000));
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
  await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 5 * 60_000));
  await page.evaluate(() => window.device.foreground());
  await expect(page.getByRole('heading', { name: 'Tu sesión ha expirado' })).toBeVisible();
});

/** Android ends the process: what the phone keeps is still there, the page and its session are not. */
const restart = async (page: Page) => {
  await page.evaluate(() => sessionStorage.clear());
  await page.goto('/');
};

test('the code from the e-mail still counts when Android has ended the application meanwhile', async ({
  page,
  sandbox,
}) => {
  const sent = (path: string) => sandbox.calls.filter((call) => call.path === path).length;
  const toDevice = async () => {
    await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
    await page.locator('#LoginInputPhone').fill('3004445566');
    await page.getByRole('button', { name: 'INGRESAR' }).click();
    await page.getByRole('button', { name: 'ok', exact: true }).click();
  };
  await page.goto('/');
  await toDevice();
  await restart(page);
  await toDevice();
  expect(sent('login/sendEmailVerificationNumberImei')).toBe(1);
  await page.locator('#VerificationInputCode').fill('1234');
  await page.getByRole('button', { name: 'CONTINUAR' }).click();

  const forgotten = page.getByRole('button', { name: '¿Olvidaste el PIN?' });
  await forgotten.click();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await restart(page);
  await forgotten.click();
  await page.locator('app-pin-recovery input').first().fill('1234');
  expect(sent('settings/sendVerificationNumberForgottenPin')).toBe(1);
  for (const at of [1, 2]) await page.locator('app-pin-recovery input').nth(at).fill('2580');
  await page.getByRole('button', { name: 'Cambiar PIN' }).click();
  await expect(page.getByText('Tu PIN ha sido cambiado con éxito.')).toBeVisible();
});

test('an iPhone takes its picture for the list of open applications without the data of the card', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox, '/visa');
  await page.getByRole('button', { name: 'Ver información' }).click();
  await typePin(page, '1234');
  const number = page.locator('#VisaDivCardinformation');
  await expect(number).toHaveText(/^\d{4}/);
  await page.evaluate(() => window.device.emit('app', 'appStateChange', { isActive: false }));
  await expect(number).toHaveText(/^\*{4}/);
});

test('who comes back from the bank’s application sees the money that has arrived meanwhile', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  laura.balance = 100_000;
  await startSignedIn(page, sandbox);
  const balances = page.getByRole('group', { name: 'Saldos' });
  await expect(balances).toContainText('100.000');
  laura.balance = 150_000;
  // A page that was out of sight hears this when it is shown again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await expect(balances).toContainText('150.000');
});

test('a call that closes the question for the finger leaves the PIN, and is no trouble', async ({
  page,
  sandbox,
}) => {
  await knownByFinger(page, sandbox);
  await page.addInitScript(() => Object.assign(window.device, { prompt: 'interrupted' }));
  await page.goto('/');
  await page.getByRole('button', { name: 'Ingresar con huella/faceID' }).click();
  await expect(page.locator('#PinInputPin')).toBeFocused();
  await expect(page.getByText('Se ha presentado un inconveniente')).toBeHidden();
});
