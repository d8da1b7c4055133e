import { pressBack } from './back-button.ts';
import { PERSON } from './registration.ts';
import { changeToAndres, known, startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

test('the identity check leads back into the registration, and a number of an unknown country is asked for again', async ({
  page,
  sandbox,
}) => {
  const known = {
    email: 'v@correo.co',
    phonenumber: '3005550000',
    document_type: 'CC',
    domain: 'tavlo://didit?',
  };
  sandbox.world.identitySessions = [
    { ...known, serial_id: 'a', status: 'IN_REVIEW', person: PERSON },
    { ...known, serial_id: 'b', status: 'IN_REVIEW' },
    { ...known, serial_id: 'c', status: 'DECLINED' },
  ] as typeof sandbox.world.identitySessions;
  await page.goto('/');
  await expect(page).toHaveURL(/pin-insert|onboarding/);
  for (const [serial, target] of [
    ['a', '/register'],
    ['b', '/register/in-review-identity'],
    ['c', '/register/disapproved-identity'],
    ['made-up', '/onboarding'],
  ]) {
    await page.evaluate((link) => window.device.open(link), `tavlo://didit?serial_id=${serial}`);
    await expect(page).toHaveURL(target);
  }
});

test('a link that needs a session waits for it and opens over the home', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'REGISTRARME' })).toBeVisible();
  await page.evaluate(() => window.device.open('tavlo://historial'));
  await page.locator('#LoginInputPhone').fill('3001234567');
  await page.getByRole('button', { name: 'INGRESAR' }).click();
  await page.locator('#PinInputPin').pressSequentially('1234');
  await expect(page).toHaveURL('/dashboard-menu/home/mi-historial');
  await pressBack(page);
  await expect(page).toHaveURL('/dashboard-menu/home');
});

test('a link that comes before the PIN opens after it', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  await page.locator('#LoginInputPhone').fill('3001234567');
  await page.getByRole('button', { name: 'INGRESAR' }).click();
  await expect(page.getByText('300 123 4567')).toBeVisible();
  await page.evaluate(() => window.device.open('tavlo://historial'));
  await page.locator('#PinInputPin').pressSequentially('1234');
  await expect(page).toHaveURL('/dashboard-menu/home/mi-historial');
});

test('a link leaves nothing of a registration above the page that it leads to', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'REGISTRARME' }).click();
  await expect(page.locator('app-referral-code')).toBeVisible();
  await page.evaluate(() => window.device.open('tavlo://historial'));
  await expect(page.locator('#LoginInputPhone')).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('a link that waits for the PIN of one customer does not open for the next', async ({ page }) => {
  await page.clock.install();
  await known(page);
  await page.goto('/');
  await page.getByRole('button', { name: 'Más opciones' }).waitFor();
  await page.evaluate(() => window.device.open('tavlo://historial'));
  await changeToAndres(page);
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
  await page.clock.runFor(3000);
  // By the time that this is there the link would have opened, too.
  await page.getByRole('button', { name: 'Menú lateral' }).click();
  await expect(page.getByRole('heading', { name: 'Hola Andrés' })).toBeVisible();
  await expect(page).toHaveURL('/dashboard-menu/home');
});

test.describe('with a session', () => {
  test.beforeEach(async ({ page, sandbox }) => {
    await page.addInitScript(() => localStorage.setItem('CapacitorStorage.send', '{"vault_id":7}'));
    await page.clock.install();
    await startSignedIn(page, sandbox);
    await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
  });

  test('a link to send money takes back an open question, and the community from which money was to leave', async ({
    page,
  }) => {
    await page.evaluate(() => window.device.go('/dashboard-menu/home/my-account'));
    await page.getByRole('button', { name: 'Cambiar el género' }).click();
    await page.locator('ion-alert').waitFor();
    await page.evaluate(() => window.device.open('tavlo://enviar?action=other'));
    await page.clock.runFor(1500);
    await expect(page).toHaveURL('/dashboard-menu/home/my-money/list-contact?action=send');
    await expect(page.locator('ion-alert')).toHaveCount(0);
    expect(await page.evaluate(() => localStorage.getItem('CapacitorStorage.send'))).toBeNull();
  });

  test('a link waits for what was tapped before, and nothing of that opens above its page', async ({
    page,
    sandbox,
  }) => {
    const answerTap = sandbox.hold('home/remittance/userExists');
    await page.getByRole('button', { name: 'Menú', exact: true }).click();
    await page.locator('ion-modal').getByRole('button', { name: 'Remesas' }).click();
    await expect(page.locator('ion-loading')).toBeAttached();
    await page.evaluate(() => window.device.open('tavlo://referidos'));
    await page.clock.runFor(2000);
    answerTap();
    await expect(page.locator('ion-loading')).toHaveCount(0);
    await page.clock.runFor(2000);
    await expect(page.locator('#SharedSocialDivCode')).toBeVisible();
    await page.clock.runFor(2000);
    await expect(page.locator('ion-modal')).toHaveCount(0);
  });

  test('a link closes the page of the bank that a tap before it has opened', async ({ page, sandbox }) => {
    await page.evaluate(
      (address) => window.device.go(address),
      '/dashboard-menu/home/my-money/pse/historic-pse',
    );
    await page.getByRole('button', { name: 'Recargar' }).click();
    await page.locator('app-pocket-select label').first().click();
    const answerTap = sandbox.hold('v3/pse/load_request');
    const tap = page.waitForRequest(/load_request/);
    await page.getByRole('button', { name: 'CONTINUAR' }).click();
    await tap;
    await page.evaluate(() => window.device.open('tavlo://referidos'));
    answerTap();
    await page.clock.runFor(2000);
    await expect(page.locator('#SharedSocialDivCode')).toBeVisible();
    expect(await page.evaluate(() => window.device.pages)).toEqual([]);
  });

  test('a link waits until the customer has read why a change was refused', async ({ page, sandbox }) => {
    await page.evaluate(() => window.device.go('/dashboard-menu/home/my-account'));
    await page.getByRole('button', { name: 'Cambiar el género' }).click();
    sandbox.next('settings/editGender', { answer: refuse(409, 'X', 'Ups|Hoy no se puede') });
    await page.locator('ion-alert').getByRole('radio').last().click();
    await page.locator('ion-alert').getByRole('button').last().click();
    await expect(page.getByText('Hoy no se puede')).toBeVisible();
    await page.evaluate(() => window.device.open('tavlo://referidos'));
    await page.clock.runFor(2000);
    await page.getByText('Hoy no se puede').waitFor();
    await page.locator('ion-alert').getByRole('button').last().click();
    await page.clock.runFor(2000);
    await expect(page.locator('#SharedSocialDivCode')).toBeVisible();
  });

  test('no second top-up starts while one is pending', async ({ page, sandbox }) => {
    sandbox.world.customers[0].topUps.push({
      id: '1',
      date: 0,
      bank: 'BANCO ANDINO',
      amount: 50_000,
      state: 'pending',
    });
    // Another link is still at work.
    const answerFirst = sandbox.hold('home/remittance/userExists');
    await page.evaluate(() => window.device.open('tavlo://remesas'));
    await page.clock.runFor(1500);
    await expect(page.locator('ion-loading')).toBeAttached();
    await page.evaluate(() => window.device.open('tavlo://pse'));
    await page.clock.runFor(1500);
    answerFirst();
    await expect(page.getByRole('heading', { name: 'RECARGA PENDIENTE' })).toBeVisible();
  });

  test('a partner’s page keeps the session and leads back when it closes', async ({ page, sandbox }) => {
    const query =
      'isBanexCoin=true&webViewBanexCoin=/outside/aliado&returnTo=/dashboard-menu/home/community-list';
    await page.evaluate((address) => window.device.go(address), `/dashboard-menu/home/webview?${query}`);
    const partner = page.frameLocator('iframe');
    await expect(partner.getByRole('heading', { name: 'Página del aliado' })).toBeVisible();
    await page.clock.runFor('06:00');
    await expect(partner.getByRole('heading', { name: 'Página del aliado' })).toBeVisible();
    expect(sandbox.calls.filter(({ path }) => path === 'signup/refreshtoken')).toHaveLength(6);
    await page.getByRole('button', { name: 'Cerrar' }).click();
    await expect(page).toHaveURL('/dashboard-menu/home/community-list');
  });

  test('an address that is not secure opens nothing', async ({ page }) => {
    for (const query of ['isBanexCoin=1&webViewBanexCoin=', 'typeOfWebView=iframe&urlToOpen=']) {
      await page.evaluate(
        (address) => window.device.go(address),
        `/dashboard-menu/home/webview?${query}javascript:alert(1)`,
      );
      await expect(page.getByText('Se ha presentado un inconveniente')).toBeVisible();
      await expect(page.locator('iframe')).toHaveCount(0);
      await page.getByRole('button', { name: 'Volver' }).click();
    }
  });
});
