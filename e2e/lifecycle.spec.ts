import type { Locator, Page } from '@playwright/test';
import { typePin } from './keypads.ts';
import { known, knownByFinger, openSignedIn, startSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

/** The customer puts the phone away from the home, and looks at it again two hours later. */
async function comeBackLate(page: Page): Promise<void> {
  await known(page);
  await page.clock.install();
  await page.goto('/');
  await page.locator('#PinInputPin').pressSequentially('1234');
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
  await page.evaluate(() => window.device.background());
  await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 120 * 60_000));
}

test('an iPhone that has ended only the page asks for the PIN after a long absence', async ({ page }) => {
  await comeBackLate(page);
  // `webViewWebContentProcessDidTerminate`: the page is loaded again, its session storage is still there.
  await page.reload();
  await page.locator('#PinInputPin').pressSequentially('1234');
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
  expect(await page.evaluate(() => window.device.errors)).toEqual([]);
});

test('a link that wakes the application after a long absence opens after the PIN', async ({ page }) => {
  await comeBackLate(page);
  await page.evaluate(() => {
    window.device.foreground();
    // While the session ends.
    setTimeout(() => window.device.open('tavlo://mapa'), 120);
  });
  const pin = page.locator('#PinInputPin');
  // The link may lead on to the PIN from under the finger, and a tap on a page that is still arriving goes nowhere.
  const leave = page.getByRole('button', { name: 'Salir' });
  await expect(async () => {
    if (!(await pin.isVisible())) await leave.click({ timeout: 3000 });
    await expect(pin).toBeVisible({ timeout: 3000 });
  }).toPass();
  await pin.pressSequentially('1234');
  await expect(page.locator('app-mapbox')).toBeVisible();
});

test.describe('an iPhone that has ended only the page', () => {
  test.use({ phone: { platform: 'ios', keyboardMode: 'none', statusBar: { visible: false } } });

  test('keeps nothing of what that page had set', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).waitFor();
    const { keyboardMode, statusBar } = await page.evaluate(() => window.device);
    expect([keyboardMode, statusBar.visible]).toEqual(['native', true]);
  });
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
  const enterPhone = async () => {
    await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
    await page.locator('#LoginInputPhone').fill('3004445566');
    await page.getByRole('button', { name: 'INGRESAR' }).click();
  };
  const toDevice = async () => {
    await enterPhone();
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
  await page.getByRole('button', { name: 'Ok' }).click();

  // The code has served: who forgets the new PIN as well gets another one.
  await restart(page);
  await enterPhone();
  await forgotten.click();
  await expect(page.getByText('Código reenviado')).toBeVisible();
});

test('an iPhone takes its picture for the list of open applications without the data of the card', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox, '/visa');
  const card = page.locator('app-card-picture');
  const tell = (isActive: boolean) =>
    page.evaluate((state) => window.device.emit('app', 'appStateChange', state), { isActive });
  const show = page.getByRole('button', { name: 'Ver información' });
  await show.waitFor();
  await tell(false);
  // There is nothing to hide yet.
  await expect(card).toHaveCSS('opacity', '1');
  await show.click();
  await typePin(page, '1234');
  await expect(page.locator('#VisaDivCardinformation')).toHaveText(/^\d{4}/);
  await expect(card).toHaveCSS('opacity', '0');
  // It was only a notice that lay over the application: the customer goes on reading.
  await tell(true);
  await expect(card).toHaveCSS('opacity', '1');
  await expect(page.locator('#VisaDivCardinformation')).toHaveText(/^\d{4}/);
  // The other card has another number.
  await page.getByRole('tab', { name: 'FÍSICA' }).click();
  await expect(page.locator('#VisaDivCardinformation')).toHaveText(/^\*{4}/);
});

test('who comes back from the bank’s application sees the money that has arrived meanwhile', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await startSignedIn(page, sandbox);
  const arrives = async (balance: number, where: Locator, text = balance.toLocaleString('es-CO')) => {
    await expect(where).not.toContainText(text);
    laura.balance = balance;
    // A page that was out of sight hears this when it is shown again.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
    await expect(where).toContainText(text);
  };
  const balances = page.getByRole('group', { name: 'Saldos' });
  await expect(balances).toContainText('Saldo disponible');
  await arrives(150_000, balances);

  await page.getByRole('navigation').getByRole('button', { name: 'Sacar' }).click();
  await page.locator('app-menu-sacar-option').getByRole('button', { name: 'Retirar' }).click();
  await page.getByRole('button', { name: 'Efecty' }).click();
  await page.getByRole('button', { name: 'COMENZAR' }).click();
  const pocket = page.locator('app-pocket-select label').first();
  await expect(pocket).toContainText('150.000');
  await arrives(31_190, pocket);

  await pocket.click();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  const most = page.locator('#WithdrawalLimits');
  await expect(most).toContainText('$30.000');
  await arrives(51_190, most, '$50.000');
  await page.getByLabel('Valor a retirar').fill('50000');
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  // The tax comes on top.
  const costs = page.locator('app-cost-resume-modal');
  await expect(costs).toContainText('Fondos insuficientes');
  await arrives(60_000, costs, 'aceptas estos costos');
  await costs.getByRole('button', { name: 'CONTINUAR' }).click();
  await expect(page.locator('#WithdrawalCode')).toBeVisible();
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
