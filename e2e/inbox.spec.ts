import type { Page } from '@playwright/test';
import { pressBack } from './back-button.ts';
import { letSessionEnd } from './idle.ts';
import { typePin } from './keypads.ts';
import { andresAsks } from './requests.ts';
import { startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

const inbox = (page: Page) => page.locator('app-modal-notifications');
const openInbox = (page: Page) => page.getByRole('button', { name: 'Notificaciones' }).click();

test('a request is paid once, also when the inbox never hears of it', async ({ page, sandbox }) => {
  const [laura, andres] = sandbox.world.customers;
  const [before, his] = [laura.balance, andres.balance];
  const request = andresAsks(sandbox, 20_000);
  await startSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Notificaciones, hay nuevas' }).click();
  await expect(inbox(page)).toContainText('Andrés Rojas Peña');
  await inbox(page).getByRole('button', { name: 'Aprobar' }).click();
  await page.locator('#CostsResumeBtnContinue').click();
  await expect(
    page.getByText('Ingresa tu PIN para confirmar la solicitud a Andrés Rojas Peña'),
  ).toBeVisible();
  await typePin(page, '4321');
  await page.getByRole('button', { name: 'Volver a intentarlo' }).click();

  sandbox.next('home/inboxes/update', { answer: refuse(400, 'ERROR', 'No se pudo actualizar') });
  await typePin(page);
  await expect(page.locator('app-voucher-v2')).toContainText('Transacción aprobada');
  await expect(page.locator('app-voucher-v2')).toContainText('GMF (4x1000)$ 80');
  expect([laura.balance, andres.balance]).toEqual([before - 20_080, his + 20_000]);
  await pressBack(page);
  await expect(page).toHaveURL('/dashboard-menu/home');

  await openInbox(page);
  await expect(inbox(page)).toContainText('No tienes solicitudes pendientes');
  await expect.poll(() => laura.read).toContain(request.inboxId);
});

test('a request that was paid as the session ended does not wait in the next one', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  const request = andresAsks(sandbox, 20_000);
  await startSignedIn(page, sandbox);
  await openInbox(page);
  await inbox(page).getByRole('button', { name: 'Aprobar' }).click();
  await page.locator('#CostsResumeBtnContinue').click();
  const answerPayment = sandbox.hold('money/request');
  const payment = page.waitForRequest(/money\/request/);
  await typePin(page);
  const answered = (await payment).response();
  await letSessionEnd(page);
  answerPayment();
  await (await answered)?.finished();

  await page.getByRole('button', { name: 'Salir' }).click();
  await page.locator('#PinInputPin').pressSequentially('1234');
  await openInbox(page);
  await expect(inbox(page)).toContainText('No tienes solicitudes pendientes');
  await expect.poll(() => sandbox.world.customers[0].read).toContain(request.inboxId);
});

test('a request is rejected with the PIN, once, and costs nothing', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  const { balance } = laura;
  const request = andresAsks(sandbox, 20_000);
  const other = andresAsks(sandbox, 8_000, 'Helado');
  await startSignedIn(page, sandbox);
  const asked = page.locator('app-home-feed').getByText('te pide');
  const reject = (amount: string) =>
    inbox(page).locator('article', { hasText: amount }).getByRole('button', { name: 'Rechazar' }).click();
  await page.getByRole('heading', { name: 'Feed' }).scrollIntoViewIfNeeded();
  await expect(asked).toHaveCount(2);
  await openInbox(page);
  await reject('$20.000');
  await typePin(page, '4321');
  await expect(page.getByText('PIN incorrecto')).toBeVisible();
  expect(request.state).toBe('open');
  await page.getByRole('button', { name: 'Volver a intentarlo' }).click();
  await typePin(page);
  await expect(page).toHaveURL('/dashboard-menu/home');
  await expect(asked).toHaveCount(1);
  expect(request.state).toBe('cancelled');
  await expect
    .poll(() => sandbox.calls.map(({ body }) => body))
    .toContainEqual({ inbox_id: request.inboxId, inbox_status_id: 2 });

  // Carried out, though no answer came: nobody is asked for the PIN again.
  await openInbox(page);
  await reject('$8.000');
  sandbox.next('money/cancelrequest', { lost: 'after' });
  await typePin(page);
  await page.locator('#ModalAlertButtonEntendido').click();
  await expect(page).toHaveURL('/dashboard-menu/home');
  await expect(asked).toHaveCount(0);
  expect(other.state).toBe('cancelled');
  expect(laura.balance).toBe(balance);
});

test('an inbox that did not load is not an empty one, and read news go', async ({ page, sandbox }) => {
  sandbox.next('home/inboxes', { answer: refuse(500, 'ERROR', 'Hubo un error') });
  await startSignedIn(page, sandbox);
  await openInbox(page);
  await expect(inbox(page)).toContainText('No pudimos cargar tus notificaciones');
  await expect(inbox(page)).not.toContainText('No tienes');
  await inbox(page).getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(inbox(page)).toContainText('No tienes solicitudes pendientes');

  await inbox(page).getByRole('button', { name: 'Lo último' }).click();
  await inbox(page).getByRole('button', { name: 'Ver mas' }).click();
  await expect
    .poll(() => page.evaluate(() => window.device.opened))
    .toContainEqual(expect.stringContaining('sitio'));
  await inbox(page).getByRole('button', { name: 'Cerrar' }).click();
  await expect(inbox(page)).toContainText('No tienes notificaciones');
  await expect.poll(() => sandbox.world.customers[0].read).toEqual([52, 51]);
  await inbox(page).getByRole('button', { name: 'Volver al inicio' }).click();
  await expect(inbox(page)).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Notificaciones', exact: true })).toBeVisible();
});

test('news lead to a page of the application or to the browser, and stay when they lead nowhere', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  const [news] = laura.news;
  laura.news = ['tavlo://nada', 'http://tavlo.example/nota', 'tavlo://historial'].map((url, id) => ({
    ...news!,
    id: id + 1,
    url,
  }));
  await startSignedIn(page, sandbox);
  await openInbox(page);
  await inbox(page).getByRole('button', { name: 'Lo último' }).click();
  const more = inbox(page).getByRole('button', { name: 'Ver mas' });
  await more.first().click();
  await page.locator('app-alert').getByRole('button', { name: 'volver' }).click();
  await more.nth(1).click();
  await expect(more).toHaveCount(2);
  expect(await page.evaluate(() => window.device.opened)).toEqual(['http://tavlo.example/nota']);
  await more.nth(1).click();
  await expect(page).toHaveURL(/mi-historial/);
  await expect.poll(() => laura.read).toEqual([2, 3]);
});
