import type { Page } from '@playwright/test';
import { pressBack } from './back-button.ts';
import { typePin } from './keypads.ts';
import { startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

const pill = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const partner = (page: Page) =>
  page.frameLocator('iframe').getByRole('heading', { name: 'Página del aliado' });

const STORE = 'home/bazar/getLandings';
const SECTIONS = [
  ['Tarjetas', 'debitcards/list', 'tus tarjetas', 'Número de tarjeta'],
  ['Metas', 'pockets/getgoalsactivedsaved', 'tus metas', 'Bicicleta'],
  ['Cofres', 'pockets/v1/getvaultstouser', 'tus cofres', 'Vacaciones'],
] as const;

test('a section that cannot be loaded says so, and takes nothing else with it', async ({ page, sandbox }) => {
  const down = new Set<string>(['home/feed', STORE, ...SECTIONS.map(([, path]) => path)]);
  const { fetch } = sandbox;
  sandbox.fetch = async (request) =>
    down.has(new URL(request.url).pathname.replace('/api/', ''))
      ? refuse(500, 'ERROR', 'Hubo un error')
      : fetch(request);
  await page.addInitScript(() =>
    localStorage.setItem('CapacitorStorage.BAZAR_SEEN', '{"573001234567":true}'),
  );
  await startSignedIn(page, sandbox);
  await expect(page.getByRole('group', { name: 'Saldos' })).toContainText('$1.250.000,50');
  await expect(page.getByText('No pudimos cargar esta lista.')).toBeVisible();

  const section = page.locator('app-home-sections');
  for (const [name, path, what, content] of SECTIONS) {
    await pill(page, name).click();
    const failure = section.getByRole('alert').filter({ hasText: `No pudimos cargar ${what}.` });
    await expect(failure).toBeVisible();
    await expect(section.getByText(content)).toHaveCount(0);
    down.delete(path);
    await failure.getByRole('button').click();
    await expect(section.getByText(content).first()).toBeVisible();
  }

  // The way to the store stays; its services are asked for again by who comes back.
  await pill(page, 'Tienda').click();
  await expect(section.getByRole('button', { name: 'IR A LA TIENDA' })).toBeVisible();
  await expect(section.getByText('Seguros')).toHaveCount(0);
  down.delete(STORE);
  await pill(page, 'Metas').click();
  await pill(page, 'Tienda').click();
  await expect(section.getByText('Seguros')).toBeVisible();

  await expect(page.getByText('Librería del Parque')).toHaveCount(0);
  down.delete('home/feed');
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(page.getByText('Librería del Parque')).toBeVisible();
  // There it stays while it is renewed.
  const lastPage = () => sandbox.sent<{ page_number: number }>('home/feed').at(-1)!.page_number;
  await expect.poll(lastPage).toBe(2);
  const answerFeed = sandbox.hold('home/feed');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await expect.poll(lastPage).toBe(1);
  await expect(page.getByText('Librería del Parque')).toBeVisible();
  answerFeed();
});

test('the card shows its data for the PIN, until the customer comes back, and a locked one is unlocked', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await pill(page, 'Tarjetas').click();
  await pill(page, 'Ver').click();
  await typePin(page.locator('app-pinkeyboard'));
  await expect(page.getByText('4000 1234 5678 9010')).toBeVisible();
  await page.evaluate(() => window.device.go('/dashboard-menu/home/permissions'));
  await page.getByRole('heading', { name: 'Permisos que te pedimos' }).waitFor();
  sandbox.world.customers[0].cards.push({ card_id: 42, card_type_id: 2, card_status_id: 7 });
  await pressBack(page);
  await expect(page.getByText('4000 1234 5678 9010')).toHaveCount(0);

  sandbox.next('debitcards/cancel_lock', { lost: 'before' });
  await pill(page, 'DESBLOQUEAR').click();
  await typePin(page.locator('app-pinkeyboard'));
  await page.getByRole('alertdialog').getByRole('button').click();
  await pill(page, 'DESBLOQUEAR').click();
  // Unlocked, it is not shown as locked because the list does not come.
  sandbox.next('debitcards/list', { answer: refuse(503, 'X', 'Hay un problema|Intenta más tarde') });
  await typePin(page.locator('app-pinkeyboard'));
  await pill(page, 'Volver a intentar').click();
  await expect(pill(page, 'Ver')).toBeVisible();
  await expect(pill(page, 'DESBLOQUEAR')).toHaveCount(0);
});

test('a community that waits for the crypto partner leads to its page and back', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  laura.vaults.push({ id: 22, type: 6, status: 3, name: 'Criptos', balance: 0, logo: '' });
  await startSignedIn(page, sandbox);
  await pill(page, 'Comunidades').click();
  await page.getByRole('button', { name: 'Criptos' }).click();
  await page.getByRole('button', { name: 'IR A BANEXCOIN' }).click();
  await expect(partner(page)).toBeVisible();
  expect(sandbox.calls.find(({ path }) => path === 'thirdparty/request_handshake')?.body).toMatchObject({
    ip: '190.24.10.20',
    pocket_id: 22,
  });
  await page.getByRole('button', { name: 'Cerrar' }).last().click();
  await expect(page).toHaveURL('/dashboard-menu/home');
});

test('the store introduces itself once, opens partners, and the crypto partner only with consent', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await pill(page, 'Tienda').click();
  await pill(page, 'Conoce más').click();
  await expect(page.getByRole('button', { name: 'Suscripciones' })).toBeDisabled();
  await page.getByRole('button', { name: 'Recargas' }).last().click();
  await expect(partner(page)).toBeVisible();
  await pill(page, 'Cerrar').click();
  await expect(partner(page)).toHaveCount(0);

  const consent = page.locator('app-banexcoin-onboarding');
  const open = () => page.getByRole('button', { name: 'Banexcoin' }).click();
  await open();
  await expect(pill(page, 'CONTINUAR')).toBeDisabled();
  await pressBack(page);
  await expect(consent).toHaveCount(0);
  sandbox.next('agreements/acceptAgreement', { answer: Response.json({}) });
  await open();
  await consent.getByRole('checkbox').check();
  await pill(page, 'CONTINUAR').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  expect(await page.evaluate(() => window.device.pages)).toEqual([]);
  await open();
  await consent.getByRole('checkbox').check();
  await pill(page, 'CONTINUAR').click();
  await expect(partner(page)).toBeVisible();
  await pill(page, 'Cerrar').click();

  await page.getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByRole('button', { name: 'IR A LA TIENDA' })).toBeVisible();
  await page.evaluate(() => window.device.open('tavlo://banexcoin'));
  await expect(consent).toBeVisible();
});
