import { pressBack } from './back-button.ts';
import { openBreB, typeCode } from './bre-b.ts';
import { letSessionEnd } from './idle.ts';
import { startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

test('who comes for the first time reads, accepts, and has a key to share', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Bre-B', exact: true }).click();
  await page.getByRole('button', { name: 'Registra o edita tus llaves' }).click();
  const next = page.getByRole('button', { name: 'Continuar' });
  for (const title of ['¿Qué es Bre-B?', 'Pagos en segundos', 'Usa llaves digitales', 'Menos costos']) {
    await expect(page.getByRole('heading', { name: title })).toBeInViewport();
    await next.click();
  }
  await page.getByRole('button', { name: 'Términos y condiciones' }).click();
  await expect
    .poll(() => page.evaluate(() => window.device.pages.at(-1)?.url))
    .toContain('personas/terminos');
  await pressBack(page);
  await expect(next).toBeDisabled();
  await page.getByText('He leído y acepto').click();
  await next.click();

  await page.getByRole('button', { name: 'Registro' }).click();
  await page.getByRole('button', { name: 'Registrar' }).first().click();
  await typeCode(page);
  await expect(page.getByText('¡Listo! Esta es tu llave')).toBeVisible();
  await page.getByRole('button', { name: 'VER MIS LLAVES' }).click();
  await page.locator('app-active-keys').getByText('laura@correo.co').click();
  expect(await page.evaluate(() => window.device.shared.at(-1)?.text)).toBe('laura@correo.co');

  // The way back leads past the pages that are done with, and the next visit to the menu at once.
  await pressBack(page);
  await expect(page.getByText('Zona Bre-B')).toBeVisible();
  await pressBack(page);
  await expect(page.locator('app-init-bre-b, app-terms, app-bre-b-zone')).toHaveCount(0);
  await page.reload();
  await page.locator('app-dashboard').waitFor();
  await page.evaluate(() => window.device.go('/dashboard-menu/home/bre-b'));
  await expect(page.getByText('Zona Bre-B')).toBeVisible();
});

test('a key that is refused stays free, whoever refuses it', async ({ page, sandbox }) => {
  const saved = () => sandbox.calls.filter(({ path }) => path === 'v1/spi/keys/save').length;
  await openBreB(page, sandbox, 'register');
  const register = page.getByRole('button', { name: 'Registrar' }).first();
  await register.click();
  await typeCode(page, '54321');
  await expect(page.getByText('El código no coincide')).toBeVisible();
  await page.locator('#ModalAlertButtonVolver').click();
  expect(saved()).toBe(0);

  sandbox.next('v1/spi/keys/save', { answer: refuse(409, 'X', 'Hoy no|Esta llave es de otra persona.') });
  await register.click();
  await typeCode(page);
  await expect(page.getByText('Esta llave es de otra persona.')).toBeVisible();
  await page.locator('#ModalAlertButtonVolver').click();
  await expect(register).toBeEnabled();
  // The first code was still good for the second check.
  expect(sandbox.calls.filter(({ path }) => path.endsWith('sendotp'))).toHaveLength(1);
});

test('a key is blocked and comes back, with a finger for a code', async ({ page, sandbox }) => {
  await page.addInitScript(() =>
    localStorage.setItem('CapacitorStorage.biometric_flag', '{"isActive":true}'),
  );
  await openBreB(page, sandbox, 'lock');
  const key = page.locator('app-suspend-keys').getByText('3001234567');
  // A second tap opens no second question.
  await key.dblclick();
  await page.getByRole('button', { name: 'VOLVER', exact: true }).click();
  await key.click();
  await page.evaluate(() => (window.device.prompt = 'cancel'));
  await page.getByRole('button', { name: 'BLOQUEAR LLAVE' }).click();
  const again = page.getByRole('button', { name: 'Reintentar' });
  await again.waitFor();
  await page.evaluate(() => (window.device.prompt = 'accept'));
  await again.click();
  await expect(page.getByText('Tu llave ha sido bloqueada')).toBeVisible();
  await page.locator('app-info-modal').getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByText('Aún no tienes llaves registradas')).toBeVisible();

  await page.evaluate(() => window.device.go('/dashboard-menu/home/bre-b/unlock'));
  await page.locator('app-unlock-keys').getByText('3001234567').click();
  const longer = page.getByRole('button', { name: 'Prorrogar' });
  await expect(longer).toContainText('Podrás prorrogar el plazo en 30 días hábiles.');
  await expect(longer).toBeDisabled();
  await page.getByRole('button', { name: 'Reactivar' }).click();
  await expect(page.locator('app-info-modal')).toContainText(/3001234567.*Activa/);
  await page.locator('app-info-modal').getByRole('button', { name: 'Continuar' }).click();

  // The other one has been blocked for so long that it can stay so.
  await page.locator('app-unlock-keys').getByText('1001234567').click();
  await longer.click();
  await expect(page.getByText('Tu llave ha sido prorrogada')).toBeVisible();
  expect(sandbox.calls.some(({ path }) => path.endsWith('sendotp'))).toBe(false);
});

test('who has shown the wrong finger too often proves with a code who they are', async ({
  page,
  sandbox,
}) => {
  await page.addInitScript(() =>
    localStorage.setItem('CapacitorStorage.biometric_flag', '{"isActive":true}'),
  );
  await openBreB(page, sandbox, 'lock');
  await page.locator('app-suspend-keys').getByText('3001234567').click();
  await page.evaluate(() => (window.device.prompt = 'no match'));
  await page.getByRole('button', { name: 'BLOQUEAR LLAVE' }).click();
  const again = page.getByRole('button', { name: 'Reintentar' });
  await again.waitFor();
  // What an iPhone says from then on.
  await page.evaluate(() => (window.device.biometrics = 'none'));
  await again.click();
  await typeCode(page);
  await expect(page.getByText('Tu llave ha sido bloqueada')).toBeVisible();
});

test('a change whose answer is lost is told as neither made nor failed', async ({ page, sandbox }) => {
  await openBreB(page, sandbox, 'change');
  await page.locator('app-change-keys').getByText('3001234567').click();
  sandbox.next('v1/spi/keys/save', { lost: 'after' });
  await page.getByRole('button', { name: 'Usar esta llave' }).last().click();
  await typeCode(page);
  await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();
  await page.locator('#ModalAlertButtonEntendido').click();
  // The list has been asked again: nothing takes the place of a key that is replaced already.
  await expect(page.locator('app-change-key')).toHaveCount(0);
  await expect(page.locator('app-change-keys')).toContainText('@LAURA4567');

  // Made, but the answer tells nothing of the new key.
  await page.locator('app-change-keys').getByText('@LAURA4567').click();
  sandbox.next('v1/spi/keys/save', { isEmpty: true });
  await page.getByRole('button', { name: 'Usar esta llave' }).first().click();
  await typeCode(page);
  await expect(page.locator('app-info-modal')).toContainText(/3001234567.*Activa/);
});

test('keys that cannot be read again stay as they are known, unless nobody knows what became of one', async ({
  page,
  sandbox,
}) => {
  /** The list is asked for twice before it counts as lost. */
  const loseList = () => [1, 2].forEach(() => sandbox.next('v1/spi/keys/get', { lost: 'before' }));
  const lists = () => sandbox.calls.filter(({ path }) => path === 'v1/spi/keys/get').length;
  await openBreB(page, sandbox, 'change');
  await page.locator('app-change-keys').getByText('3001234567').click();
  const sheet = page.locator('app-change-key');
  const free = sheet.getByRole('button', { name: 'Usar esta llave' });
  await free.last().waitFor();

  let asked = lists();
  loseList();
  sandbox.next('v1/spi/keys/save', { answer: refuse(409, 'X', 'Hoy no|Esta llave es de otra persona.') });
  await free.last().click();
  await typeCode(page);
  await page.locator('#ModalAlertButtonVolver').click();
  await expect.poll(lists).toBe(asked + 2);
  await expect(free).toHaveCount(2);

  asked = lists();
  loseList();
  sandbox.next('v1/spi/keys/save', { lost: 'before' });
  await free.last().click();
  await typeCode(page);
  await page.locator('#ModalAlertButtonEntendido').click();
  await expect(free).toHaveCount(0);
  await expect(sheet).toContainText('No pudimos cargar tus llaves.');
  expect(lists()).toBe(asked + 2);
  await sheet.getByRole('button', { name: 'Volver a intentar' }).click();

  // Made, though the answer does not tell the key.
  await free.last().waitFor();
  loseList();
  sandbox.next('v1/spi/keys/save', { isEmpty: true });
  await free.last().click();
  await typeCode(page);
  await page.locator('app-info-modal').getByRole('button', { name: 'Continuar' }).click();
  await expect(page.locator('app-change-keys')).toContainText('@LAURA4567');
  // Nobody shares the one that it has replaced.
  await expect(page.locator('app-change-keys')).not.toContainText('3001234567');
});

test('a change whose answer outlives the session shows nothing', async ({ page, sandbox }) => {
  await page.clock.install();
  await openBreB(page, sandbox, 'register');
  await page.getByRole('button', { name: 'Registrar' }).first().click();
  const answerChange = sandbox.hold('v1/spi/keys/save');
  const change = page.waitForRequest(/keys\/save/);
  await typeCode(page);
  const answered = (await change).response();
  await letSessionEnd(page);
  answerChange();
  await (await answered)?.finished();
  await page.clock.runFor(1000);
  await expect(page.getByRole('heading', { name: 'Tu sesión ha expirado' })).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
});
