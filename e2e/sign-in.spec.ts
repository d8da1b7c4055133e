import type { Page } from '@playwright/test';
import { pressBack } from './back-button.ts';
import { choose } from './choose.ts';
import { known, knownByFinger } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

const LAURA = '573001234567';
const ANDRES = '573123456789';
const CAMILA = '573004445566';

const shown = (page: Page) => page.locator('.ion-page:not(.ion-page-hidden)').last();
const pin = (page: Page) => shown(page).locator('#PinInputPin');
const home = (page: Page) => page.getByRole('heading', { name: 'Inicio' });

async function enterPhone(page: Page, phone: string): Promise<void> {
  await page.locator('#LoginInputPhone').fill(phone);
  await page.getByRole('button', { name: 'INGRESAR' }).click();
}

/** A partner's page signs the customer in, and answers who was signed in there before. */
async function visitPartner(page: Page, name: string): Promise<string> {
  const address = '/dashboard-menu/home/webview?webViewBanexCoin=/outside/aliado';
  await page.evaluate((to) => window.device.go(to), address);
  const title = page.frameLocator('iframe').getByRole('heading', { name: 'Página del aliado' });
  const before = await title.evaluate((_, customer) => {
    const { cookie } = document;
    document.cookie = `cliente=${customer}; path=/; max-age=9999`;
    return cookie;
  }, name);
  await page.getByRole('button', { name: 'Cerrar' }).click();
  return before;
}

test('a first start leads over carousel, phone and PIN to the home; nobody is forgotten but on purpose', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  await enterPhone(page, '3009998877');
  await expect(page.getByText('Este número celular no tiene cuenta Tavlo')).toBeVisible();
  await page.getByRole('button', { name: 'Volver', exact: true }).last().click();

  await enterPhone(page, '3001234567');
  await expect(page.getByText('300 123 4567').last()).toBeVisible();
  await pin(page).pressSequentially('1234');
  await expect(home(page)).toBeVisible();
  const [session] = Object.keys(sandbox.world.sessions);
  expect(await page.evaluate(() => sessionStorage.getItem('TAVLO_AUTH_TOKEN'))).toBe(session);

  const restart = async () => {
    await page.evaluate(() => sessionStorage.removeItem('TAVLO_AUTH_TOKEN'));
    await page.goto('/');
  };
  expect(await visitPartner(page, 'Laura')).toBe('');
  await restart();
  await pin(page).pressSequentially('1234');
  await expect(home(page)).toBeVisible();
  expect(await visitPartner(page, 'Laura')).toBe('cliente=Laura');

  // Another customer on the same phone: nothing of Laura is left.
  await restart();
  await page.getByRole('button', { name: 'Más opciones' }).click();
  await page.getByRole('button', { name: 'Cambiar usuario' }).click();
  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  await enterPhone(page, '3123456789');
  await expect(page.getByText('312 345 6789').last()).toBeVisible();
  sandbox.calls.length = 0;
  await pin(page).pressSequentially('1234');
  await expect(home(page)).toBeVisible();
  await expect.poll(() => sandbox.calls.map(({ path }) => path)).toContain('settings/getUser');
  expect(JSON.stringify(sandbox.calls)).not.toContain(LAURA);
  expect(await page.evaluate(() => localStorage.getItem('CapacitorStorage.PHONE_NUMBER'))).toBe(ANDRES);
  expect(await visitPartner(page, 'Andrés')).toBe('');
});

test.describe('without a connection', () => {
  test.use({ phone: { offline: true } });

  test('a new customer waits for it and goes on with the number that was typed', async ({
    page,
    sandbox,
  }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
    await expect(page.getByText('Revisa tu conexión a internet.')).toBeVisible();
    // An empty list of countries is asked for again, too.
    sandbox.next('signup/listCountries', { isEmpty: true });
    await page.evaluate(() => (window.device.offline = false));
    await expect(page.getByText('+57')).toBeVisible();

    sandbox.next('login/verifyDirectLogin', { lost: 'before' });
    await enterPhone(page, '3001234567');
    await page.getByRole('button', { name: 'Intentar de nuevo' }).click();
    await expect(page.getByText('300 123 4567')).toBeVisible();
    await pin(page).pressSequentially('1234');
    await expect(home(page)).toBeVisible();
  });
});

test('a sound that cannot be had is told, and PIN entry is there again', async ({ page }) => {
  await known(page);
  await page.goto('/');
  await expect(page.getByRole('button', { name: '¿Olvidaste el PIN?' })).toBeVisible();
  await page.evaluate(() => (window.device.offline = true));
  await page.getByRole('button', { name: 'Autenticarme' }).click();
  await expect(page.getByText('Error al obtener tu autenticación')).toBeVisible();
  await page.getByRole('button', { name: 'Volver a intentarlo' }).click();
  await expect(page.locator('ion-modal, ion-alert')).toHaveCount(0);
});

test('the back button leads to the page before, and from the first one out of the application', async ({
  page,
}) => {
  const back = () => pressBack(page);
  const storedPhone = () => page.evaluate(() => localStorage.getItem('CapacitorStorage.PHONE_NUMBER'));
  await page.goto('/');
  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  await enterPhone(page, '3001234567');
  await page.getByRole('button', { name: '¿Olvidaste el PIN?' }).click();
  await page.getByRole('button', { name: 'Aceptar' }).waitFor();
  await back();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  for (const before of [/pin-insert/, /login\?/, /onboarding/]) {
    await back();
    await expect(page).toHaveURL(before);
  }
  await expect.poll(storedPhone).toBeNull();
  await back();
  await expect.poll(() => page.evaluate(() => window.device.opened)).toEqual(['launcher']);
});

test('three wrong PINs lock the account, and it opens when the lock ends', async ({ page, sandbox }) => {
  await page.clock.install();
  await known(page);
  await page.goto('/');

  // Without an answer no attempt is counted.
  sandbox.next('signup/login/v3', { lost: 'before' });
  await pin(page).pressSequentially('9999');
  await expect(page.getByText('Revisa tu conexión e intenta de nuevo.')).toBeVisible();
  await page.getByRole('button', { name: 'volver', exact: true }).last().click();
  await expect(page.getByText('PIN incorrecto')).toBeHidden();

  await pin(page).pressSequentially('9999');
  await expect(page.getByText('Tienes 2 intentos más')).toBeVisible();
  await expect(pin(page)).toBeFocused();
  await page.reload();
  await expect(page.getByText('Tienes 2 intentos más')).toBeVisible();
  await pin(page).pressSequentially('9999');
  await expect(page.getByText('Este es tu último intento')).toBeVisible();
  await expect(pin(page)).toBeFocused();
  await pin(page).pressSequentially('9999');
  await expect(page.getByText('Intenta nuevamente en 15 minutos.')).toBeVisible();
  await page.getByRole('button', { name: 'ENTENDIDO' }).click();
  await expect(page.getByText('vuelve a intentarlo en 15 minutos.')).toBeVisible();
  await expect(pin(page)).toBeDisabled();

  // Neither a new start nor another way in opens the lock.
  await page.reload();
  await expect(page.getByText('vuelve a intentarlo en 15 minutos.')).toBeVisible();
  await page.getByRole('button', { name: 'Más opciones' }).click();
  await page.getByRole('button', { name: 'Cambiar usuario' }).click();
  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  await enterPhone(page, '3001234567');
  await expect(page.locator('#PinH3AccountLockMessage')).toContainText('15 minutos');
  await expect(page.getByText('300 123 4567').last()).toBeVisible();

  // Who waits on the page sees the time run down.
  sandbox.pass(12);
  await page.clock.fastForward('01:00');
  await expect(page.locator('#PinH3AccountLockMessage')).toContainText('en 3 minutos');

  sandbox.pass(3);
  await page.evaluate(() => window.device.foreground());
  await expect(pin(page)).toBeEnabled();
  await expect(page.getByText('PIN incorrecto')).toBeHidden();

  // Locked from elsewhere meanwhile: the tries begin anew after that as well.
  const [laura] = sandbox.world.customers;
  laura.lockedUntil = sandbox.world.now() + 5 * 60_000;
  await pin(page).pressSequentially('1234');
  await expect(pin(page)).toBeDisabled();
  sandbox.pass(5);
  await page.evaluate(() => window.device.foreground());
  await expect(pin(page)).toBeEnabled();
  await expect(page.getByText('PIN incorrecto')).toBeHidden();
  await pin(page).pressSequentially('1234');
  await expect(home(page)).toBeVisible();
});

test.describe('by finger', () => {
  test.beforeEach(({ page, sandbox }) => knownByFinger(page, sandbox));

  test('a start asks for it and opens the home', async ({ page, sandbox }) => {
    await page.goto('/');
    await expect(home(page)).toBeVisible();
    expect(sandbox.calls.find(({ path }) => path === 'signup/login/v3')?.body).toMatchObject({
      phonenumber: LAURA,
      token_biometric: 'secret',
    });
  });

  test('it is asked of nobody but its owner', async ({ page, sandbox }) => {
    await page.addInitScript(
      (phone) => localStorage.setItem('CapacitorStorage.sign_in_secret_owner', phone),
      ANDRES,
    );
    await page.goto('/');
    await page.getByRole('button', { name: 'Ingresar con huella/faceID' }).click();
    await expect(page.getByText('Aún no has configurado tu acceso con huella.')).toBeVisible();
    expect(sandbox.calls.map(({ path }) => path)).not.toContain('signup/login/v3');
  });

  test.describe('refused', () => {
    test.use({ phone: { prompt: 'cancel' } });

    test('leaves the PIN, and the button for another try', async ({ page }) => {
      await page.goto('/');
      const button = page.getByRole('button', { name: 'Ingresar con huella/faceID' });
      await button.click();
      await expect(pin(page)).toBeFocused();
      await page.evaluate(() => (window.device.prompt = 'accept'));
      await button.click();
      await expect(home(page)).toBeVisible();
    });
  });

  test.describe('on Android, where its question counts as another application', () => {
    test.use({ phone: { platform: 'android' } });

    for (const change of ['other fingers', 'other lock'] as const)
      test(`it is for nothing once the phone has ${change}, and only a new secret helps`, async ({
        page,
      }) => {
        await page.addInitScript(() => Object.assign(window.device, { prompt: 'cancel' }));
        await page.goto('/');
        const button = page.getByRole('button', { name: 'Ingresar con huella/faceID' });
        await button.click();
        await expect(pin(page)).toBeFocused();
        await page.evaluate((prompt) => (window.device.prompt = prompt), change);
        await button.click();
        await expect(page.getByText('Aún no has configurado tu acceso con huella.')).toBeVisible();
      });

    test('the number is not checked while it signs in: a lost check would lead away', async ({
      page,
      sandbox,
    }) => {
      await page.goto('/');
      await expect(home(page)).toBeVisible();
      const asked = sandbox.calls.map(({ path }) => path);
      const since = asked.slice(asked.indexOf('signup/consultBiometrics'));
      expect(since).toContain('signup/login/v3');
      expect(since).not.toContain('login/verifyDirectLogin');
    });
  });
});

test('an account comes to a new device with a code sent by e-mail', async ({ page, sandbox }) => {
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  // Whoever has had three codes in an hour need not try a fourth time.
  sandbox.next('login/sendEmailVerificationNumberImei', { answer: refuse(406, 'LIMIT', 'Límite|') });
  await enterPhone(page, '3004445566');
  await expect(page.getByText('espera una hora')).toBeVisible();
  await page.getByRole('button', { name: 'Volver', exact: true }).last().click();
  // The code is sent; the address that was not answered is asked for once more.
  sandbox.next('signup/emailMask', { lost: 'before' });
  await page.locator('#LoginBtnLogin').click();
  await page.getByRole('button', { name: 'ok', exact: true }).click();
  await expect(page.getByText('ca****@correo.co')).toBeVisible();

  const resend = page.getByRole('button', { name: 'Reenviar código' });
  await expect(resend).toBeDisabled();
  // An answer that names no code is none: the earlier one stays good.
  sandbox.next('login/sendEmailVerificationNumberImei', { answer: answer({ status: true }) });
  for (const outcome of ['no pudo ser reenviado', 'Se ha enviado de nuevo']) {
    await page.clock.runFor('00:31');
    await resend.click();
    await expect(page.getByText(outcome)).toBeVisible();
    await page.getByRole('button', { name: 'volver', exact: true }).last().click();
  }

  const code = page.locator('#VerificationInputCode');
  const goOn = page.getByRole('button', { name: 'CONTINUAR' });
  await code.fill('9999');
  await goOn.click();
  await expect(page.getByText('Código inválido')).toBeVisible();
  await page.getByRole('button', { name: 'volver', exact: true }).last().click();
  await expect(code).toBeFocused();
  // The account has moved, whether or not that is answered.
  sandbox.next('login/updateImei', { lost: 'after' });
  await code.fill('1234');
  await goOn.click();
  await expect(pin(page)).toBeVisible();
  await pin(page).pressSequentially('1234');
  await expect(home(page)).toBeVisible();
  expect(sandbox.world.customers.find(({ phone }) => phone === CAMILA)?.imei).toBe('browser');
});

test('who registered with the zero in front comes to a new device with it, and gets no second account', async ({
  page,
  sandbox,
}) => {
  const camila = sandbox.world.customers.find(({ phone }) => phone === CAMILA)!;
  camila.phone = '5930991234567';
  await page.goto('/');
  await page.getByText('REGISTRARME').click();
  await page.getByText('NO TENGO CÓDIGO').click();
  await page.locator('app-referral-code').waitFor({ state: 'detached' });
  await choose(page, '#RegisterSlctCountry', 'Ecuador (+593)');
  await page.locator('#RegisterInputPhone').fill('0991234567');
  await page.getByText('He leído y acepto la').click({ position: { x: 60, y: 12 } });
  await page.locator('#RegisterBtnSendCode').click();
  await expect(page.getByText('ya está asociado a una cuenta')).toBeVisible();
  await page.getByText('volver', { exact: true }).click();
  await expect(page.locator('app-alert')).toHaveCount(0);
  await pressBack(page);

  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  await choose(page, '#LoginSlctCountry', 'Ecuador (+593)');
  await enterPhone(page, '0991234567');
  await page.getByRole('button', { name: 'ok', exact: true }).click();
  await page.locator('#VerificationInputCode').fill('1234');
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await pin(page).pressSequentially('1234');
  await expect(home(page)).toBeVisible();
});

test('an account that has moved to another device meanwhile leads to the way back', async ({
  page,
  sandbox,
}) => {
  await known(page);
  await page.goto('/');
  await expect.poll(() => sandbox.calls.at(-1)?.path).toBe('signup/consultBiometrics');
  sandbox.world.customers[0].imei = 'another';
  await pin(page).pressSequentially('1234');
  await expect(page.getByText('Se ha presentado un inconveniente')).toBeVisible();
  await expect(page).toHaveURL('/onboarding');
});

test('a forgotten PIN is replaced with a code sent by e-mail', async ({ page, sandbox }) => {
  await known(page);
  await page.goto('/');
  await page.getByRole('button', { name: '¿Olvidaste el PIN?' }).click();
  await page.getByRole('button', { name: 'Aceptar' }).click();

  const change = page.getByRole('button', { name: 'Cambiar PIN' });
  const field = (name: string) => page.getByRole('textbox', { name });
  await field('Código de verificación').fill('9999');
  await field('Ingresa tu nuevo PIN').fill('1239');
  await expect(page.getByText('Evita 3 digitos consecutivos')).toBeVisible();
  await field('Ingresa tu nuevo PIN').fill('4271');
  await field('Confirma tu nuevo PIN').fill('4272');
  await expect(page.getByText('El PIN de seguridad no coincide.')).toBeVisible();
  await expect(change).toBeDisabled();
  await field('Confirma tu nuevo PIN').clear();
  await expect(page.getByText('El PIN de seguridad no coincide.')).toBeHidden();
  await expect(change).toBeDisabled();
  await field('Confirma tu nuevo PIN').fill('4271');
  await field('Confirma tu nuevo PIN').press('Enter');
  await expect(page.getByText('El código de confirmación ingresado no existe')).toBeVisible();
  await page.getByRole('button', { name: 'Volver', exact: true }).last().click();

  // From now on only the one that is sent again counts.
  await page.getByRole('button', { name: 'Enviarme el código nuevamente' }).click();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  expect(sandbox.sent('settings/sendVerificationNumberForgottenPin')).toHaveLength(2);
  await field('Código de verificación').fill('1234');
  sandbox.next('settings/forgottenPinChange', { lost: 'before' });
  await change.click();
  await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();
  await page.getByRole('button', { name: 'Entendido' }).click();
  await change.click();
  await expect(page.getByText('Tu PIN ha sido cambiado con éxito.')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.getByRole('button', { name: 'YA TENGO UNA CUENTA' }).click();
  await enterPhone(page, '3001234567');
  await pin(page).pressSequentially('4271');
  await expect(home(page)).toBeVisible();
});
