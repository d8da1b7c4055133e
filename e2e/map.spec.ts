import type { Page } from '@playwright/test';
import { known, openSignedIn, startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

const card = (page: Page) => page.getByRole('dialog');
const loaded = (page: Page) => page.locator('ion-loading').waitFor({ state: 'detached' });
const withoutMapService = (page: Page) => page.route('**/outside/mapa/**', (route) => route.abort());

/** Where the map shows the point whose card was opened last. */
async function tapOpenedPoint(page: Page, covered: number): Promise<void> {
  const { x, y, width, height } = (await page.locator('app-map').boundingBox())!;
  await page.mouse.click(x + width / 2, y + (height - covered) / 2);
}

test('a point is found by its name and on the map, unless its type is hidden', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.getByRole('navigation').getByRole('button', { name: 'Mapa' }).click();
  await page.locator('app-map canvas').waitFor();
  await loaded(page);

  const name = 'efecty cha';
  await page.getByLabel('Buscar', { exact: true }).pressSequentially(name);
  await page.getByRole('button', { name: 'Efecty Chapinero' }).click();
  await expect(card(page)).toContainText('Disponibilidad para retiros :$500.000');
  await expect(card(page)).toBeFocused();
  // Not one for each letter; how many a busy machine types in time is its own affair.
  const searches = sandbox.calls.filter(({ path }) => path === 'maps/locations/text');
  expect(searches.length).toBeLessThan(name.length / 2);

  const { height } = (await card(page).boundingBox())!;

  // A short drag does not close the card, a long one does.
  const handle = card(page).getByRole('button', { name: 'Cerrar' });
  const { x, y } = (await handle.boundingBox())!;
  for (const distance of [60, 200]) {
    // Once it stands still.
    await handle.hover({ position: { x: 100, y: 10 } });
    await page.mouse.down();
    await page.mouse.move(x + 100, y + 10 + distance, { steps: 5 });
    await page.mouse.up();
    await expect(card(page)).toBeVisible({ visible: distance === 60 });
  }
  await tapOpenedPoint(page, height);
  await expect(card(page)).toContainText('Efecty Chapinero');

  await page.getByLabel('Buscar', { exact: true }).fill('efe');
  await page.getByRole('button', { name: 'Filtrar por tipo' }).click();
  await expect(page.getByLabel('Buscar', { exact: true })).toHaveValue('');
  await expect(page.getByRole('checkbox', { name: 'Todos' })).toBeChecked();
  await page.getByText('Corresponsal', { exact: true }).click();
  await expect(page.getByRole('checkbox', { name: 'Todos' })).not.toBeChecked();
  await page.getByRole('button', { name: 'Filtrar por tipo' }).click();
  await tapOpenedPoint(page, height);
  await expect(card(page)).toBeHidden();

  // From a point to where the customer is by now.
  await page.getByLabel('Buscar', { exact: true }).fill(name);
  await page.getByRole('button', { name: 'Efecty Chapinero' }).click();
  await page.evaluate(() => (window.device.position = { latitude: 4.61, longitude: -74.12 }));
  await page.getByRole('button', { name: 'Ir a mi ubicación' }).click();
  await expect(page.getByAltText('Tu ubicación')).toBeInViewport();
});

test('without the map service the points stand in a list, and the search goes on', async ({
  page,
  sandbox,
}) => {
  await withoutMapService(page);
  // Those of last time are no longer all.
  await page.addInitScript(() => localStorage.setItem('CapacitorStorage.MAP_POINT_CACHE', '[]'));
  await openSignedIn(page, sandbox, '/dashboard-menu/home/maps?QUIB=true');
  const list = page.locator('app-map-canvas');
  await expect(list.getByRole('button', { name: /^Quib Centro Comercial San Victorino/ })).toBeVisible();
  await expect(list).not.toContainText('Efecty');
  sandbox.next('maps/locations/text', { lost: 'before' });
  await page.getByLabel('Buscar', { exact: true }).fill('quib visa andino');
  await page.getByRole('search').getByRole('button', { name: 'Volver a intentar' }).click();
  await page.getByRole('button', { name: 'Quib Visa Andino' }).click();
  await expect(card(page)).toContainText('Puntos disponibles :1');
  await expect(card(page)).toContainText(/Sábado\s*09:00 - 14:00/);
});

test('nobody has to wait for a map that does not come', async ({ page, sandbox }) => {
  await page.route('**/outside/mapa/**', () => undefined);
  await openSignedIn(page, sandbox, '/dashboard-menu/home/maps');
  await page.locator('ion-loading').waitFor();
  await expect(page.locator('app-map-canvas > img')).toHaveAttribute('src', /\/[1-9]\d+x[1-9]\d+@2x/);
  await page.evaluate(() => window.device.back());
  await expect(page.locator('app-mapbox')).toHaveCount(0);
  await loaded(page);
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
});

test('the points of one correspondent stay until those of the other are known', async ({ page, sandbox }) => {
  await withoutMapService(page);
  await openSignedIn(page, sandbox, '/dashboard-menu/home/retiro/corresponsales');
  const list = page.locator('app-map-canvas');
  const chip = (name: string) => page.getByRole('button', { name, exact: true });
  await loaded(page);
  await expect(list).not.toContainText('Bogotá');
  await chip('Efecty').click();
  await expect(list).toContainText('Efecty La Candelaria');

  sandbox.next('maps/locations/polygon', {
    answer: refuse(500, 'ERROR', 'Hubo un error|Intenta más tarde.'),
  });
  await chip('Tiendas aliadas').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(chip('Efecty')).toHaveAttribute('aria-pressed', 'true');
  await chip('Tiendas aliadas').click();
  await expect(list).toContainText('Tienda Aliada Andino');
  await expect(list).not.toContainText('Efecty');
});

test.describe('on Android', () => {
  test.use({ phone: { platform: 'android', answer: 'denied', permissions: { location: 'prompt' } } });

  test('who has refused the position at the start is asked again by the map, and by nothing before', async ({
    page,
    sandbox,
  }) => {
    await known(page);
    await page.goto('/');
    await page.locator('#PermissionBtnGPS').click();
    await page.locator('#PinInputPin').last().pressSequentially('1234');
    await expect.poll(() => sandbox.calls.map(({ path }) => path)).toContain('maps/locations/polygon');
    await page.evaluate(() => (window.device.answer = 'granted'));
    await page.getByRole('navigation').getByRole('button', { name: 'Mapa' }).click();
    await expect(page.getByAltText('Tu ubicación')).toBeInViewport();
  });
});
