import type { Page, Route } from '@playwright/test';
import { pressBack } from './back-button.ts';
import { changeToAndres, startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

test.use({ phone: { platform: 'ios' } });

const bar = (page: Page, name: string) =>
  page.getByRole('navigation', { name: 'Menú principal' }).getByRole('button', { name });
const sheet = (page: Page, name: 'Sacar' | 'Meter') => page.getByRole('dialog', { name: `${name} dinero` });

async function drag(page: Page, from: number, to: number): Promise<void> {
  await page.mouse.move(200, from);
  await page.mouse.down();
  await page.mouse.move(200, to, { steps: 5 });
  await page.mouse.up();
}

test('who signs out leaves nothing to the next customer, though the backend does not answer', async ({
  page,
  sandbox,
}) => {
  let end = () => undefined as void;
  const isOver = new Promise<void>((resolve) => (end = resolve));
  const answer = { status: 401, json: { code: 'UNAUTHORIZED', message: 'Sesión terminada' } };
  const late = (route: Route) => isOver.then(() => route.fulfill(answer));
  await page.route('**/users/get_document*', late, { times: 1 });
  await page.clock.install();
  await startSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Menú lateral' }).click();
  await expect(page.getByRole('heading', { name: 'Hola Laura' })).toBeVisible();

  sandbox.next('logout', { delay: 3000 });
  await page.getByRole('button', { name: 'Cerrar sesión' }).click();
  await expect.poll(() => sandbox.calls.at(-1)?.path).toBe('logout');
  // Another call learns first that the session is over.
  const answered = page.waitForResponse(/get_document/);
  end();
  await (await answered).finished();
  await page.clock.fastForward(3000);
  await expect(page).toHaveURL('/login/pin-insert?phone=573001234567&noBack=true');
  await expect(page.locator('ion-modal, ion-loading')).toHaveCount(0);
  expect(await page.evaluate(() => sessionStorage.getItem('TAVLO_AUTH_TOKEN'))).toBeNull();
  await page.evaluate(() => window.device.go('/dashboard-menu/home/my-money/list-contact?action=send'));
  await expect(page).toHaveURL('/login/pin-insert?isStart=true');

  // Nor does the backend keep the session.
  await expect.poll(() => sandbox.world.sessions).toEqual({});

  await changeToAndres(page);
  await page.getByRole('button', { name: 'Menú lateral' }).click();
  await expect(page.getByRole('heading', { name: 'Hola Andrés' })).toBeVisible();
  await expect(page.getByText('Hola Laura')).toHaveCount(0);
  await expect(page.getByText('$1.250.000')).toHaveCount(0);
});

test('support opens over the side menu, permissions in its place, and the back button closes both', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await page.locator('app-dashboard').waitFor();
  // A phone without live updates runs what was installed.
  await page.evaluate(() => delete window.device.plugins['liveUpdate']);
  await page.getByRole('button', { name: 'Menú lateral' }).click();
  await expect(page.getByText('v1.0.0')).toBeVisible();
  await page.getByRole('button', { name: 'Soporte' }).click();
  await expect.poll(() => page.evaluate(() => window.device.pages.length)).toBe(1);
  await pressBack(page);
  await page.getByRole('button', { name: 'Permisos' }).click();
  await expect(page.getByRole('heading', { name: 'Permisos que te pedimos' })).toBeVisible();
  await expect.poll(() => page.evaluate(() => window.device.statusBar.visible)).toBe(false);
  await expect(page.locator('ion-modal')).toHaveCount(1);
  await pressBack(page);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page).toHaveURL('/dashboard-menu/home');
  expect(await page.evaluate(() => window.device.statusBar.visible)).toBe(true);
});

test.describe('the bottom bar', () => {
  test.beforeEach(({ page, sandbox }) => startSignedIn(page, sandbox));

  test('opens one sheet at a time, and each way of closing it lets it open again', async ({ page }) => {
    const open = async () => {
      await bar(page, 'Sacar').click();
      await expect(sheet(page, 'Sacar')).toBeVisible();
      await expect(bar(page, 'Sacar')).toHaveAttribute('aria-expanded', 'true');
    };
    const ways = {
      tap: () => bar(page, 'Sacar').click(),
      back: () => page.evaluate(() => window.device.back()),
      // As a link or the end of the session does.
      'another part': () =>
        page
          .locator('ion-modal')
          .evaluate((modal: HTMLElement & { dismiss(data: object): unknown }) =>
            modal.dismiss({ deeplink: true }),
          ),
      drag: async () => {
        await page.locator('ion-modal').getByText('Enviar').first().hover();
        await drag(page, 600, 650);
      },
    };
    for (const [name, close] of Object.entries(ways)) {
      await test.step(name, async () => {
        await open();
        await close();
        await expect(page.locator('ion-modal')).toHaveCount(0);
      });
    }
  });

  test('shows the last entry of a long sheet, and only a drag from its top closes that', async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 400 });
    await bar(page, 'Meter').click();
    await expect(sheet(page, 'Meter')).toBeVisible();
    const last = page.getByRole('button', { name: 'Depositar En un Quib' });
    await expect(last).not.toBeInViewport();
    await drag(page, 250, 150);
    await last.scrollIntoViewIfNeeded();
    await expect(last).toBeInViewport({ ratio: 1 });
    await drag(page, 150, 250);
    await expect(bar(page, 'Meter')).toHaveAttribute('aria-expanded', 'true');
    await page.getByRole('button', { name: 'Solicitar' }).scrollIntoViewIfNeeded();
    await page.mouse.wheel(0, -500);
    await expect(page.getByRole('button', { name: 'Solicitar' })).toBeInViewport({ ratio: 1 });
    await drag(page, 150, 250);
    await expect(page.locator('ion-modal')).toHaveCount(0);
  });

  test('stays in sight below its sheets on phones without a home button', async ({ page }) => {
    await page.addStyleTag({ content: 'html { --ion-safe-area-bottom: 34px !important }' });
    await bar(page, 'Sacar').click();
    const top = (await page.getByRole('navigation', { name: 'Menú principal' }).boundingBox())!.y;
    const bottom = () =>
      page.locator('app-menu-sacar-option').evaluate((it) => it.getBoundingClientRect().bottom);
    await expect.poll(bottom).toBe(top);
  });

  test('drops taps while a sheet arrives, and puts one sheet in the place of another', async ({ page }) => {
    await bar(page, 'Sacar').evaluate((button: HTMLElement) => {
      button.click();
      button.click();
      document.getElementById('HomeDivMenu')!.click();
    });
    await expect(sheet(page, 'Sacar')).toBeVisible();
    await expect(page.locator('ion-modal')).toHaveCount(1);
    await bar(page, 'Meter').click();
    await expect(sheet(page, 'Meter')).toBeVisible();
    await expect(page.locator('ion-modal')).toHaveCount(1);
    await bar(page, 'Sacar').click();
    await expect(sheet(page, 'Sacar')).toBeVisible();
    expect(await page.evaluate(() => window.device.socialEvents)).toEqual([{ event: 'Select withdraw' }]);
    await bar(page, 'Ultrasonido').click();
    await expect(page.getByText('TOCA PARA REPRODUCIR')).toBeVisible();
    await expect(page.locator('ion-modal')).toHaveCount(1);
  });

  test('leads to the page of each entry', async ({ page }) => {
    for (const [button, entry, address] of [
      ['Sacar', 'Enviar', 'my-money/list-contact?action=send'],
      ['Sacar', 'Transferencia', 'ach/ach-primera-vez'],
      ['Sacar', 'Retirar', 'retiro?reference=withdrawals'],
      ['Meter', 'Solicitar', 'my-money/list-contact?action=new-request'],
      [
        'Meter',
        'En corresponsal',
        'maps?QUIB=false&CORRESPONSAL_QUIB=true&COMERCIO_ALIADO=false&ALIADO_PERSONA_NATURAL=false',
      ],
      ['Menú', 'Metas', 'goal-list'],
      ['Menú', 'Cofres', 'pocket-list'],
      ['Menú', 'Préstamos', 'credit-list'],
      ['Menú', 'Mundo Cripto', 'mundo-cripto'],
      ['Menú', 'Historial', 'mi-historial'],
    ] as const)
      await test.step(`${button}, ${entry}`, async () => {
        await bar(page, button).click();
        await page.locator('ion-modal').getByRole('button', { name: entry }).dblclick();
        await expect(page).toHaveURL(`/dashboard-menu/home/${address}`);
        await expect(page.locator('ion-modal')).toHaveCount(0);
        await pressBack(page);
        await expect(page.locator('app-dashboard ~ .ion-page')).toHaveCount(0);
      });
  });

  test('looks before it leads: newcomers are introduced, and a failed check opens nothing', async ({
    page,
    sandbox,
  }) => {
    const [laura] = sandbox.world.customers;
    const failures = {
      'Hoy no hay retiros': { answer: refuse(500, 'X', 'Ups|Hoy no hay retiros') },
      'Algo salió mal': { isEmpty: true },
    };
    await bar(page, 'Sacar').click();
    for (const [text, failure] of Object.entries(failures)) {
      sandbox.next('correspondents/correspondentsWithdrawal', failure);
      await page.getByRole('button', { name: 'Retirar' }).click();
      await expect(page.getByText(text)).toBeVisible();
      await expect(page).toHaveURL('/dashboard-menu/home');
      await page.getByRole('button', { name: 'volver' }).click();
    }

    laura.vaults = laura.vaults.filter(({ type }) => type !== 4);
    await bar(page, 'Menú').click();
    await page.locator('ion-modal').getByRole('button', { name: 'Cofres' }).click();
    await expect(page).toHaveURL('/dashboard-menu/home/pocket-first');
  });
});
