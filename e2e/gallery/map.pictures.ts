/*
 * Registers pictures of the map of points, its search and filter, and what is shown when the map
 * or the points fail. The helpers are functions that return functions: the outer call fixes a path
 * or a search text, the inner one takes the page and the sandbox, so a result can serve directly
 * as an entry.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { openSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures } from './gallery.ts';

const home = '/dashboard-menu/home';

const open =
  (path = 'maps') =>
  async (page: Page, sandbox: Sandbox): Promise<void> => {
    await openSignedIn(page, sandbox, `${home}/${path}`);
    // The canvas alone isn't enough: the loading cover may still lie over it, hence the second
    // wait.
    await page.locator('app-map canvas').waitFor();
    await page.locator('ion-loading').waitFor({ state: 'detached' });
  };

const search = (text: string) => async (page: Page, sandbox: Sandbox) => {
  await open()(page, sandbox);
  await page.getByLabel('Buscar').fill(text);
  // Either a distance or the notice that there are no results ends the wait, so one helper serves
  // searches that find something and those that don't.
  await page
    .locator('app-search-box')
    .getByText(/Km|hay resultados/)
    .first()
    .waitFor();
};

pictures('map', {
  points: open(),
  point: async (page, sandbox) => {
    await search('efecty')(page, sandbox);
    await page.getByRole('button', { name: 'Efecty Chapinero' }).click();
    await page.waitForTimeout(1000);
  },
  search: search('quib'),
  'search, nothing': search('zapatos'),
  filter: async (page, sandbox) => {
    await open(address('maps', { QUIB: true, QUIB_VISA: true, CORRESPONSAL_QUIB: true }))(page, sandbox);
    await page.getByRole('button', { name: 'Filtrar por tipo' }).click();
    await page.waitForTimeout(500);
  },
  'no map service': async (page, sandbox) => {
    // Blocked before the page opens, and opened without the helper, which would wait for a canvas
    // that never comes.
    await page.route('**/outside/mapa/**', (route) => route.abort());
    await openSignedIn(page, sandbox, `${home}/maps`);
    await page.locator('app-point-list').waitFor();
  },
  'no points': async (page, sandbox) => {
    // Refuses three calls in a row, so that a repeated request is refused too and the error stays
    // on the page.
    for (let call = 0; call < 3; call++)
      sandbox.next('maps/locations/polygon', { answer: refuse(500, 'ERROR', 'x') });
    await open()(page, sandbox);
    await page.getByText('No pudimos cargar los puntos').waitFor();
  },
  correspondents: async (page, sandbox) => {
    await open('retiro/corresponsales')(page, sandbox);
    await page.getByRole('button', { name: 'Efecty' }).click();
    await page.locator('ion-loading').waitFor({ state: 'detached' });
    await page.waitForTimeout(500);
  },
});
