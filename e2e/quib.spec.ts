import type { Locator, Page } from '@playwright/test';
import { layersOf } from '../sandbox/areas/savings/wardrobe.ts';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { pressBack } from './back-button.ts';
import { typePin } from './keypads.ts';
import { openSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

async function openQuib(page: Page, sandbox: Sandbox): Promise<void> {
  await openSignedIn(page, sandbox, '/dashboard-menu/home/quib');
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await expect(page.locator('app-quib')).toContainText('12.480 Pts');
}

test('a reward is paid with points once the PIN is right', async ({ page, sandbox }) => {
  await openQuib(page, sandbox);
  await page.getByRole('button', { name: 'Redimir' }).click();
  const rewards = page.locator('app-redem');
  await expect(rewards.getByRole('button', { name: 'NVL 12' })).toBeDisabled();
  await rewards.getByText('Sombrero vueltiao').click();
  await typePin(page, '4321');
  await page.getByRole('button', { name: 'Volver a intentarlo' }).click();
  await typePin(page);
  await expect(page.locator('ion-alert')).toContainText('ya esta disponible para que lo estrenes');
  await page.getByRole('button', { name: 'IR A MI MARRANO' }).click();
  await expect(page.locator('app-quib')).toContainText('11.680 Pts');
  expect(sandbox.sent('quib/setRedemptions')).toEqual([
    { redemption_id: 1, redemption_type: 1, pin: '4321' },
    { redemption_id: 1, redemption_type: 1, pin: '1234' },
  ]);
});

test('a reward whose answer was lost is not paid again unasked', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox, '/dashboard-menu/home/quib/quib-redem');
  const rewards = page.locator('app-redem');
  await rewards.getByText('Bono de cine').click();
  await page.locator('app-detail').getByRole('button', { name: 'Redimir' }).click();
  sandbox.next('quib/setRedemptions', { lost: 'after' });
  await typePin(page);
  await expect(page.getByText('Mira si tus puntos bajaron')).toBeVisible();
  await page.getByRole('button', { name: 'Entendido' }).click();
  await expect(rewards).toContainText('9.980 pts');

  await rewards.getByText('Bono de cine').click();
  await page.locator('app-detail').getByRole('button', { name: 'Redimir' }).click();
  await typePin(page);
  await expect(page.getByText('¿Repetir la operación?')).toBeVisible();
  expect(sandbox.sent('quib/setRedemptions')).toHaveLength(1);
});

test('the piggy keeps what it was dressed in, everywhere', async ({ page, sandbox }) => {
  await openQuib(page, sandbox);
  const dress = page.getByRole('button', { name: 'Cambiar mi marrano' });
  await dress.click();
  const editor = page.locator('app-custom');
  await editor.getByRole('button', { name: 'Accesorios de cabeza' }).click();
  const hat = editor.locator('[aria-pressed]').nth(1);
  /** Who is in a hurry leaves before the piggy is dressed. */
  const tapAndLeave = async (button: Locator) => {
    await button.evaluate((it: HTMLElement) => {
      it.click();
      window.device.back();
    });
    await expect(editor).toHaveCount(0);
  };
  const portrait = page.locator('app-quib app-ring #main__quib');
  const undressed = await portrait.getAttribute('src');
  await tapAndLeave(hat);
  await expect(portrait).not.toHaveAttribute('src', undressed!);

  const [look] = sandbox.sent<{ quib_png_64_bist: string }>('quib/setUserQuib');
  expect(look!.quib_png_64_bist).toMatch(/^data:image\/png;base64,.{5000}/);
  await dress.click();
  await editor.getByRole('button', { name: 'Accesorios de cabeza' }).click();
  await expect(hat).toHaveAttribute('aria-pressed', 'true');

  await tapAndLeave(editor.getByRole('button', { name: 'Sin accesorio' }));
  const { look: kept } = sandbox.world.customers[0].quib;
  expect(kept.map(({ category_id }) => category_id)).toEqual([100, 1, 3]);
});

test('a piggy that did not come is not undressed', async ({ page, sandbox }) => {
  await openQuib(page, sandbox);
  sandbox.next('quib/getUserQuib', { answer: refuse(500, 'X', 'x') });
  await page.getByRole('button', { name: 'Cambiar mi marrano' }).click();
  await page.locator('#ModalAlertButtonVolver').click();
  await page.locator('app-custom').getByRole('button', { name: 'Volver', exact: true }).click();
  await expect(page.locator('app-custom')).toHaveCount(0);
  expect(sandbox.sent('quib/setUserQuib')).toHaveLength(0);
});

test('a piggy without a look is left so, or gets a hat', async ({ page, sandbox }) => {
  const { quib } = sandbox.world.customers[0];
  quib.look = [];
  await openQuib(page, sandbox);
  const editor = page.locator('app-custom');
  const wear = async (name?: string) => {
    await page.getByRole('button', { name: 'Cambiar mi marrano' }).click();
    await editor.getByRole('button', { name: 'Accesorios de cabeza' }).click();
    if (name) await editor.getByRole('button', { name }).click();
    await pressBack(page);
    await expect(editor).toHaveCount(0);
  };
  await wear();
  expect(sandbox.sent('quib/setUserQuib')).toHaveLength(0);
  await wear('Accesorios de cabeza 2');
  expect(quib.look).toHaveLength(1);
  await wear('Sin accesorio');
  expect(quib.look).toHaveLength(0);
});

test('a piggy that was kept in nothing but a costume has eyes in its new colour', async ({
  page,
  sandbox,
}) => {
  const { quib } = sandbox.world.customers[0];
  quib.look = layersOf(6, 60);
  await openQuib(page, sandbox);
  await page.getByRole('button', { name: 'Cambiar mi marrano' }).click();
  const editor = page.locator('app-custom');
  await editor.getByRole('button', { name: 'Colores' }).click();
  await editor.getByRole('button', { name: 'Colores 2' }).click();
  await pressBack(page);
  await expect(editor).toHaveCount(0);
  expect(quib.look.map(({ category_id }) => category_id)).toEqual([100, 1, 3]);
});

test('a mission gives way to another one', async ({ page, sandbox }) => {
  await openQuib(page, sandbox);
  await page.getByRole('button', { name: 'Cambiar misión' }).first().click();
  const missions = page.locator('app-feed');
  await expect(missions.filter({ hasText: 'Invita a un amigo' })).toBeVisible();
  await expect(missions.filter({ hasText: 'Paga con tu tarjeta' })).toHaveCount(0);
});

test('an invitation carries the code, and closing the share sheet sends nothing', async ({
  page,
  sandbox,
}) => {
  // Some codes are written as numbers.
  sandbox.next('prizes/referal/getReferalCode', { answer: answer({ code: 20244567 }) });
  await openSignedIn(page, sandbox, '/dashboard-menu/home/shared-social');
  await expect(page.locator('#SharedSocialDivCode')).toHaveText('20244567');
  await expect(page.locator('#SharedSocialPAmount')).toContainText('$5000');
  await page.evaluate(() => (window.device.shareSheet = 'closed'));
  await page.locator('#SharedSocialBtnSend').click();
  await page.evaluate(() => (window.device.shareSheet = 'sent'));
  await page.locator('#SharedSocialBtnSend').click();
  await expect
    .poll(() => page.evaluate(() => window.device.shared))
    .toEqual([
      expect.objectContaining({
        text: expect.stringContaining('LAURA4567'),
        url: 'https://tavlo.example/invitacion/LAURA4567',
        title: '¡Descarga Tavlo!',
      }),
    ]);
});
