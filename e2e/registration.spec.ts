import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { pressBack } from './back-button.ts';
import { letSessionEnd } from './idle.ts';
import { PERSON, register } from './registration.ts';
import { expect, refuse, test } from './test.ts';

const PHONE = '573005550000';
test('an adult registers from the carousel to the home page, and signs in with the new PIN', async ({
  page,
  sandbox,
}) => {
  const steps = register(page);
  // What says nothing holds nobody up.
  for (const path of ['check/checkBurstLocks', 'check/rLevel']) sandbox.next(path, { isEmpty: true });
  await steps.phone('3005550001', { code: 'amigo2024' });
  await page.locator('#VerifyPinInputCode').waitFor();
  // The number was wrong; the code of a friend stays.
  await pressBack(page);
  await steps.number('3005550000');
  await steps.code();
  await steps.email();
  await steps.identity('Aprobar');
  // The phone's back button leads where the arrow does, and not out of the application.
  for (const shown of ['Editar', 'Soy mayor de edad']) {
    await page.getByText(shown).waitFor();
    await expect(page.locator('ion-loading')).toHaveCount(0);
    await pressBack(page);
  }
  await page.getByText('Editar').click();
  await steps.email('mayor', 'vale@correo.co');
  await expect(page.locator('app-document-resume')).toContainText('vale@correo.co');
  // Otherwise a screen reader does not pair names and values.
  await expect(page.locator('app-document-resume dl > div > :not(dt, dd)')).toHaveCount(0);
  await steps.summary();
  for (const id of ['#PinInsertInputPin', '#PinInsertInputPinVerify']) await page.locator(id).fill('1231');
  await expect(page.locator('#PinInsertBtnContinue')).toBeDisabled();
  await steps.pin('2580');
  await steps.contract();
  await page.getByText('ACTIVAR', { exact: true }).click();
  await expect(page.locator('#WelcomeH1Title')).toContainText('Valentina Ruiz Mora');
  await page.locator('#WelcomeBtnBegin').click();
  await expect(page).toHaveURL(/dashboard-menu\/home/);

  const sent = sandbox.calls.filter(({ path }) => path === 'signup/sendSmsVerificationNumber');
  expect(sent).toHaveLength(2);
  const signUp = sandbox.calls.find(({ path }) => path === 'signup/v4');
  expect(signUp?.body).toMatchObject({
    phone_number: PHONE,
    email: 'vale@correo.co',
    document_id: '1',
    gender_id: '2',
    id_country: 45,
    parent_info: null,
  });
  const customer = sandbox.world.customers.find(({ phone }) => phone === PHONE)!;
  await expect.poll(() => customer.movements.map(({ title }) => title)).toEqual(['Premio por referidos']);
  // The PIN leaves the phone with the sign-up and no other way.
  const traces = await page.evaluate(() =>
    JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state, window.device]),
  );
  expect(traces).not.toContain('2580');

  // A later start, at which the customer does not want to show a finger.
  await page.addInitScript(() => Object.assign(window.device, { prompt: 'cancel' }));
  await page.evaluate(() => sessionStorage.clear());
  await page.goto('/');
  await page.locator('#PinInputPin').pressSequentially('2580');
  await expect(page).toHaveURL(/dashboard-menu\/home/);
  expect(sandbox.calls.findLast(({ path }) => path === 'signup/login/v3')?.body).toMatchObject({
    pin: '2580',
  });
});

test('a minor names a guardian, and has accepted nothing that the owner of the number before has', async ({
  page,
  sandbox,
}) => {
  const others = {
    [`bre-b-consented:${PHONE}`]: '2026-01-02T15:00:00.000Z',
    sign_in_secret_owner: PHONE,
    known_outside: PHONE,
  };
  await page.addInitScript((kept) => {
    for (const [name, value] of Object.entries(kept)) localStorage.setItem(`CapacitorStorage.${name}`, value);
  }, others);
  const steps = register(page);
  await steps.phone('3005550000', { code: 'amigo2024' });
  await steps.code();
  await steps.email('menor');
  await steps.identity('Aprobar');
  await expect(page.getByText('TI 1105550000')).toBeVisible();
  await steps.summary();
  for (const [label, value] of [
    ['Nombres', 'Rosa'],
    ['Apellidos', 'Mora'],
    ['Correo electrónico', 'rosa.mora@correo.com.co'],
  ])
    await page.locator('app-parental-form').getByLabel(label!).fill(value!);
  const next = page.locator('app-parental-form').getByText('CONTINUAR');
  await expect(next).toBeDisabled();
  await page.getByText('Certifico que').click();
  await next.click();
  await steps.pin();
  const answerSignUp = sandbox.hold('signup/v4');
  await steps.contract();
  await expect
    .poll(() => sandbox.sent('signup/v4'))
    .toMatchObject([
      {
        document_id: '2',
        parent_info: { names: 'Rosa', last_names: 'Mora', email: 'rosa.mora@correo.com.co' },
      },
    ]);
  // By now: without an answer the customer may come back another day, and sign in.
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).not.toMatch(/bre-b-consented|(known_outside|sign_in_secret_owner)":"573005550000/);
  // Nor does a refused reward take the new account away.
  sandbox.next('prizes/referal/createReward', { answer: refuse(400, 'CONFLICT', 'Código usado|') });
  answerSignUp();
  await page.getByText('EN OTRO MOMENTO').click();
  await page.locator('#WelcomeBtnBegin').click();
  await expect(page).toHaveURL(/dashboard-menu\/home/);
});

test('an identity check is taken up where it was left, and its outcome waits for a connection', async ({
  page,
  sandbox,
}) => {
  const steps = register(page);
  await steps.phone();
  await steps.code();
  await steps.email();
  await steps.identity('Salir sin terminar');
  await page.locator('#RedirectScanDocBtn').click();
  const reject = page.frameLocator('iframe').getByText('Rechazar');
  await reject.waitFor();
  sandbox.next('kycbiometric/session/get', { lost: 'before' });
  await reject.click();
  await page.getByText('Revisa tu conexión').waitFor();
  await page.getByText('volver', { exact: true }).click();
  await page.locator('#RedirectScanDocBtn').click();
  await expect(page.getByText('No pudimos verificar tu información')).toBeVisible();
  expect(sandbox.calls.filter(({ path }) => path === 'kycbiometric/session/create')).toHaveLength(1);
  await page.getByText('ENTENDIDO').click();
  await expect(page.getByText('REGISTRARME')).toBeVisible();
});

/** The customer had an identity check before the application was started anew. */
const checkedBefore = (
  { world }: Sandbox,
  status: string,
  person?: typeof PERSON,
  phonenumber = '3005550000',
) =>
  world.identitySessions.push({
    serial_id: 'earlier',
    process_id: 1,
    status: status as 'APPROVED',
    domain: 'tavlo://didit?',
    document_type: 'CC',
    email: 'valentina@correo.co',
    phonenumber,
    person,
  });

/** A restart after the identity check: its link leads to the summary. */
async function startAtSummary(page: Page, sandbox: Sandbox, person = PERSON): Promise<void> {
  checkedBefore(sandbox, 'APPROVED', person);
  const sms = { id: 'sms', phone: PHONE, purpose: 'registration', code: '1234', date: 0, verified: true };
  sandbox.world.codes.push(sms);
  await page.addInitScript(() => {
    const country = { list_id: '45', description: 'Colombia', flag: '', idd_root: '57', code: 'CO' };
    const kept = JSON.stringify({ earlier: country });
    localStorage.setItem('CapacitorStorage.IDENTITY_CHECK', kept);
  });
  await page.goto('/');
  await page.getByText('REGISTRARME').waitFor();
  await page.evaluate(() => window.device.open('tavlo://didit?serial_id=earlier'));
}

test('a child does not register', async ({ page, sandbox }) => {
  await startAtSummary(page, sandbox, { ...PERSON, date_of_birth: `${new Date().getFullYear() - 10}-01-01` });
  await register(page).summary();
  await expect(page.getByText('Edad mínima requerida')).toBeVisible();
});

for (const [status, next] of [
  ['APPROVED', 'Valentina Ruiz'],
  ['DECLINED', 'Soy mayor de edad'],
  ['EXPIRED', 'Soy mayor de edad'],
] as const) {
  test(`the SMS code leads on from an earlier identity check: ${status}`, async ({ page, sandbox }) => {
    checkedBefore(sandbox, status, status === 'APPROVED' ? PERSON : undefined);
    const steps = register(page);
    await steps.phone();
    await steps.code();
    await expect(page.getByText(next)).toBeVisible();
  });
}

test('a number is written as at home, and its digits in another country belong to somebody else', async ({
  page,
  sandbox,
}) => {
  checkedBefore(sandbox, 'APPROVED', PERSON, '4121234567');
  const steps = register(page);
  await steps.phone('04121234567', { country: 'Venezuela' });
  await steps.code();
  await expect(page.getByText('Soy mayor de edad')).toBeVisible();
  expect(sandbox.sent('signup/sendSmsVerificationNumber')).toMatchObject([{ phone_number: '584121234567' }]);
  await page.evaluate(() => window.device.open('tavlo://didit?serial_id=earlier'));
  await expect(page.getByText('Enlaza tu número')).toBeVisible();
});

test('an earlier check that is unfinished first asks for the data that it needs', async ({
  page,
  sandbox,
}) => {
  checkedBefore(sandbox, 'IN_PROGRESS');
  const steps = register(page);
  await steps.phone();
  await steps.code();
  await page.locator('#RedirectScanDocBtn').click();
  await steps.email();
  // The age range can still be changed.
  await page.locator('#RedirectScanDocBtn').waitFor();
  await pressBack(page);
  await steps.email();
  await steps.identity('Aprobar');
  await expect(page.getByText('Confirma la información')).toBeVisible();
});

test('a check that ends after a restart still leads to an account, also of a number from abroad', async ({
  page,
  sandbox,
}) => {
  const steps = register(page);
  await steps.phone('987654321', { country: 'Perú' });
  await steps.code();
  await steps.email();
  await steps.identity('Salir sin terminar');
  const session = Object.assign(sandbox.world.identitySessions[0], { status: 'APPROVED', person: PERSON });
  await page.goto('/');
  await page.getByText('REGISTRARME').waitFor();
  await page.evaluate((id) => window.device.open(`tavlo://didit?serial_id=${id}`), session.serial_id);
  await steps.summary();
  await steps.pin();
  await steps.contract();
  await expect(page.getByText('ACTIVAR', { exact: true })).toBeVisible();
  expect(sandbox.calls.find(({ path }) => path === 'signup/v4')?.body).toMatchObject({
    phone_number: '51987654321',
    id_country: 168,
    log_signup_id: session.process_id,
  });
});

for (const [name, lost] of [
  ['after the account was opened', 'after'],
  ['before it was', 'before'],
] as const) {
  test(`a connection lost at the last step, ${name}, registers nobody twice`, async ({ page, sandbox }) => {
    const steps = register(page);
    await startAtSummary(page, sandbox);
    await steps.summary();
    await steps.pin();

    // Neither the sign-up nor the question whether it arrived is answered.
    sandbox.next('signup/v4', { lost });
    sandbox.next('login/verifyDirectLogin', { lost: 'before' });
    await steps.contract();
    await page.getByText('Revisa tu conexión').waitFor();
    await page.getByText('volver', { exact: true }).click();
    // Meanwhile the customer chooses another PIN.
    await page.locator('app-acept-terms').getByRole('button', { name: 'Volver' }).click();
    await steps.pin('9630');
    await steps.contract();
    await page.getByText('EN OTRO MOMENTO').click();
    await expect(page.locator('#WelcomeH1Title')).toContainText('Valentina');

    const customers = sandbox.world.customers.filter(({ phone }) => phone === PHONE);
    expect(customers.map(({ pin }) => pin)).toEqual(['9630']);
    expect(sandbox.calls.filter(({ path }) => path === 'signup/v4')).toHaveLength(lost === 'after' ? 1 : 2);
    const outcomes = await page.evaluate(() =>
      window.device.analytics
        .filter(({ name }) => name === 'Sign_Up_User_registered')
        .map(({ params }) => params),
    );
    expect(outcomes).toEqual([{ Success: false }, { Success: true }]);
    // No way back leads to a second sign-up.
    await pressBack(page);
    await expect(page.locator('#WelcomeBtnBegin')).toBeVisible();
  });
}

test('a new account does not stay open for whoever takes the phone next', async ({ page, sandbox }) => {
  const steps = register(page);
  await startAtSummary(page, sandbox);
  await page.clock.install();
  await steps.summary();
  await steps.pin();
  sandbox.next('signup/v4', { lost: 'after' });
  sandbox.next('login/verifyDirectLogin', { lost: 'before' });
  await steps.contract();
  await page.getByText('volver', { exact: true }).click();
  await page.locator('app-acept-terms').getByRole('button', { name: 'Volver' }).click();
  await steps.pin('9630');
  // The account opens with the first PIN, which then stays.
  sandbox.next('settings/editPin', { lost: 'before' });
  await steps.contract();
  await page.getByText('Revisa tu conexión').waitFor();
  await letSessionEnd(page);
});

test('a number, a code and an address are refused in words', async ({ page, sandbox }) => {
  const steps = register(page);
  await page.clock.install();
  await steps.phone('3001234567');
  await expect(page.getByText('El número +57 300 1234567 ya está asociado')).toBeVisible();
  expect(sandbox.calls.map(({ path }) => path)).not.toContain('signup/sendSmsVerificationNumber');
  await page.getByText('volver', { exact: true }).click();
  await page.locator('#RegisterInputPhone').pressSequentially('3005550000');
  sandbox.next('signup/sendSmsVerificationNumber', { lost: 'before' });
  await page.locator('#RegisterBtnSendCode').click();
  await expect(page.getByText('Revisa tu conexión')).toBeVisible();
  await page.getByText('volver', { exact: true }).click();
  await page.locator('#RegisterBtnSendCode').click();

  await steps.code('9999');
  await expect(page.getByText('Código errado')).toBeVisible();
  await page.getByText('volver', { exact: true }).click();
  await expect(page.locator('#VerifyPinInputCode')).toBeFocused();
  // From now on only the one that is sent again counts.
  await page.clock.runFor('00:31');
  await page.getByRole('button', { name: 'Reenviar código' }).click();
  await page.getByText('volver', { exact: true }).click();
  sandbox.next('signup/verifyNumber', { lost: 'before' });
  await steps.code();
  await expect(page.getByText('Revisa tu conexión')).toBeVisible();
  await page.getByText('volver', { exact: true }).click();
  sandbox.next('signup/verifyNumber', { isEmpty: true });
  await steps.code();
  await page.getByText('Volver a intentarlo').click();
  await steps.code();

  await steps.email('mayor', 'laura@correo.co');
  await expect(page.getByText('Correo electrónico invalido')).toBeVisible();
  sandbox.next('check/email', { lost: 'before' });
  await steps.email();
  await expect(page.getByText('Revisa tu conexión')).toBeVisible();
  await page.getByText('volver', { exact: true }).click();
  await page.locator('#EmailInputEmailConfirm').press('Enter');
  await expect(page.getByText('Estamos listos para verificar')).toBeVisible();

  // Who tries many addresses cannot go on.
  await pressBack(page);
  await expect(page.getByRole('radio', { name: 'Soy mayor de edad' })).not.toBeChecked();
  sandbox.world.bannedDevices.push('browser');
  await steps.email('mayor', 'laura@correo.co');
  await expect(page.getByText('REGISTRARME')).toBeVisible();
});

test.describe('on a phone that has not told its position', () => {
  test.use({ phone: { platform: 'ios', permissions: { location: 'prompt' }, answer: 'denied' } });

  test('nobody registers before it does, nor on a locked device', async ({ page, sandbox }) => {
    await page.goto('/');
    await page.getByText('REGISTRARME').click();
    await page.getByText('ACTIVAR EL GPS').click();
    await expect(page.getByText('Permiso de ubicación requerido')).toBeVisible();
    await page.getByText('volver', { exact: true }).click();

    await page.evaluate(() => (window.device.permissions.location = 'granted'));
    sandbox.world.bannedDevices.push('browser');
    await page.getByText('REGISTRARME').click();
    await expect(page.getByText('Algo salió mal')).toBeVisible();
    await page.getByText('volver', { exact: true }).click();

    sandbox.world.bannedDevices = [];
    await page.getByText('REGISTRARME').click();
    // A code that nobody has judged can be sent again.
    sandbox.next('prizes/referal/checkCode', { lost: 'before' });
    await page.locator('#GuestCodeInputCode').fill('amigo2024');
    await page.locator('#GuestCodeBtnContinue').click();
    await expect(page.getByText('Revisa tu conexión')).toBeVisible();
    await page.getByText('volver', { exact: true }).click();
    await page.locator('#GuestCodeBtnContinue').click();
    await expect(page.locator('app-referral-code')).toHaveCount(0);
  });
});

test.describe('on an iPhone', () => {
  test.use({ phone: { platform: 'ios' } });

  test('the identity check comes once it has loaded, and leads back by its link', async ({ page }) => {
    const steps = register(page);
    await steps.phone();
    await steps.code();
    await steps.email();
    let load!: () => void;
    const mayLoad = new Promise<void>((resolve) => (load = resolve));
    await page.route('**/outside/identidad?*', async (route) => {
      await mayLoad;
      await route.fallback();
    });
    const asked = page.waitForRequest(/outside\/identidad/);
    await page.locator('#RedirectScanDocBtn').click();
    await asked;
    await expect(page.locator('ion-loading')).toBeVisible();
    load();
    await page.frameLocator('iframe').getByText('Aprobar').click();
    await expect(page.getByText('Editar')).toBeVisible();
  });
});
