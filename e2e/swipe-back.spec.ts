import type { Page } from '@playwright/test';
import { typePin } from './keypads.ts';
import { sendToAndres } from './send-to-andres.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

test.use({ phone: { platform: 'ios' } });

/** A quick finger that comes in from the left edge, from place to place. */
async function swipe(page: Page, ...places: number[]): Promise<void> {
  // The browser would go back by itself.
  await page.addStyleTag({ content: 'html { overscroll-behavior-x: none }' });
  const glass = await page.context().newCDPSession(page);
  let timestamp = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    glass.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: (timestamp += 0.02) });
  await touch('touchStart', { x: 5, y: 300 });
  for (const x of places) await touch('touchMove', { x, y: 300 });
  await touch('touchEnd');
}

for (const reducedMotion of ['reduce', 'no-preference'] as const)
  test.describe(`motion: ${reducedMotion}`, () => {
    test.use({ contextOptions: { reducedMotion } });

    test('a swipe goes where the arrow leads, but not while an order is on its way', async ({
      page,
      sandbox,
    }) => {
      await startSignedIn(page, sandbox);
      await sendToAndres(page, '50000');
      // Taken back before it ends.
      await swipe(page, 30, 250, 40);
      const answerOrder = sandbox.hold('money/send');
      await typePin(page);
      await expect.poll(() => sandbox.sent('money/send').length).toBe(1);
      await swipe(page, 30, 250);
      answerOrder();
      await expect(page.getByText('Transacción aprobada')).toBeVisible();
      await expect(page).toHaveURL(/money-confirmation-pin/);
      await page.getByRole('button', { name: 'Cerrar' }).last().click();
      await expect(page.locator('app-dashboard')).toContainText('$1.199.800');

      // From the PIN it leads home, not to the step before. A page that is on its way cannot be tapped yet.
      await sendToAndres(page, '50000');
      await page.getByRole('button', { name: 'Volver', exact: true }).last().click({ trial: true });
      // So quick that nobody sees where it has been, and that a short way is enough.
      await swipe(page, 70);
      await expect(page.getByRole('navigation', { name: 'Menú principal' })).toBeVisible();
      await expect(page).toHaveURL(/dashboard-menu\/home$/);
    });
  });

test('a page that has gone from under the finger stands in its place whenever it comes back', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox, '/dashboard-menu/home/list-direction');
  const add = page.getByRole('button', { name: 'AGREGAR DIRECCIÓN' });
  await add.click({ trial: true });
  const glass = await page.context().newCDPSession(page);
  await glass.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 5, y: 300 }] });
  for (const x of [30, 200])
    await glass.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y: 300 }] });
  // Tapped just before.
  await add.dispatchEvent('click');
  const back = page.locator('app-create-edit-direction').getByRole('button', { name: 'Volver', exact: true });
  await back.click({ trial: true });
  await glass.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await back.click();
  await add.click();
  await back.click();
  await add.click({ trial: true });
  expect(await page.locator('app-list-direction').boundingBox()).toMatchObject({ x: 0 });
});

test('a hand that holds the phone at its edge leaves the other one its slider', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, '/dashboard-menu/home/credit-list');
  await page.getByRole('button', { name: 'Simular préstamo' }).click();
  await page.getByLabel('En cuántas cuotas').waitFor();
  const slider = page.getByLabel('Monto', { exact: true });
  await slider.click({ trial: true });
  const { y } = (await slider.boundingBox())!;
  const glass = await page.context().newCDPSession(page);
  const hand = { x: 5, y: y + 60, id: 0 };
  const finger = (x: number) => ({ x, y: y + 20, id: 1 });
  await glass.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand] });
  await glass.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand, finger(150)] });
  for (const x of [170, 250, 330])
    await glass.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [hand, finger(x)] });
  await glass.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [finger(330)] });
  await glass.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  // Who has been led away finds no such button.
  await page.getByLabel('En cuántas cuotas').click();
  await expect(page.getByRole('button', { name: '12 cuotas' })).toBeVisible();
});

test('on the map a finger from the edge moves the map', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Mapa' }).click();
  await page.locator('app-mapbox').waitFor();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await swipe(page, 30, 250);
  await page.locator('#HeaderDivBack').click();
  await expect(page.locator('app-dashboard')).toBeVisible();
});
