/*
 * Pictures the home page by section, by hour and in its states of loading, failure and first use.
 * at and section fix the sandbox's clock and then sign in, so their pictures do not depend on the
 * hour of the run. Emptied lists, requests and queued answers likewise have to be in place before
 * the home asks for them.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { lauraAsks } from '../requests.ts';
import { openSignedIn, startSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures } from './gallery.ts';

const QUERIES = [
  'home/missions/byid',
  'home/stats/monthlysaving',
  'quib/getUserQuibPng',
  'money/balance',
  'pockets/money/availablebalance',
];

/** Another hour of today, in Bogotá. */
const setClock = ({ world }: Sandbox, hour: number) => {
  // Bogotá is five hours behind UTC, so 10 becomes 15:00 UTC. 21 becomes 26, which setUTCHours
  // carries over to 02:00 of the next day, again 21:00 in Bogotá. The time is computed once, so
  // the clock then stands still.
  const time = new Date().setUTCHours(hour + 5);
  world.now = () => time;
};

const at = (hour: number) => async (page: Page, sandbox: Sandbox) => {
  setClock(sandbox, hour);
  await startSignedIn(page, sandbox);
  await page.getByText('este mes').waitFor();
};

const section = (name: string) => async (page: Page, sandbox: Sandbox) => {
  setClock(sandbox, 10);
  await startSignedIn(page, sandbox);
  const pill = page.locator(`[id="${name}"]`);
  await pill.click();
  // An instant scroll leaves no movement under way when the picture is taken.
  await pill.evaluate((element) => element.scrollIntoView({ block: 'start', behavior: 'instant' }));
};

/** Laura as she was on her first day. */
function newcomer({ world }: Sandbox): void {
  Object.assign(world.customers[0], { movements: [], cards: [], vaults: [], goals: [] });
}

pictures('home', {
  breb: section('Bre-B'),
  cards: section('Tarjetas'),
  store: section('Tienda'),
  goals: section('Metas'),
  pockets: section('Cofres'),
  communities: section('Comunidades'),
  'store, known': async (page, sandbox) => {
    // Runs before the page's own scripts, so the mark that the store was seen is there when the
    // app first reads its storage.
    await page.addInitScript(() =>
      localStorage.setItem('CapacitorStorage.BAZAR_SEEN', '{"573001234567":true}'),
    );
    await section('Tienda')(page, sandbox);
  },
  'store page': (page, sandbox) => openSignedIn(page, sandbox, '/dashboard-menu/home/bazar'),
  'store page, consent': async (page, sandbox) => {
    await openSignedIn(page, sandbox, '/dashboard-menu/home/bazar');
    await page.getByRole('button', { name: 'Banexcoin' }).click();
    await page.getByRole('checkbox').check();
  },
  'feed with a request': async (page, sandbox) => {
    lauraAsks(sandbox, 35_000);
    await at(10)(page, sandbox);
    await page
      .getByRole('heading', { name: 'Feed' })
      .evaluate((heading) => heading.scrollIntoView({ behavior: 'instant' }));
  },
  newcomer: async (page, sandbox) => {
    newcomer(sandbox);
    await startSignedIn(page, sandbox);
    await page.locator('[id="Tarjetas"]').click();
    await page.getByText('BIENVENIDO A TU FEED').scrollIntoViewIfNeeded();
  },
  'newcomer, goals': async (page, sandbox) => {
    newcomer(sandbox);
    await section('Metas')(page, sandbox);
  },
  'newcomer, feed explained': async (page, sandbox) => {
    newcomer(sandbox);
    await startSignedIn(page, sandbox);
    await page.getByText('BIENVENIDO A TU FEED').click();
    await page.getByRole('heading', { name: 'CONOCE TU FEED' }).waitFor();
  },
  day: at(10),
  'night, total shown': async (page, sandbox) => {
    await at(21)(page, sandbox);
    await page.getByRole('button', { name: 'Mostrar saldo total' }).click();
  },
  loading: async (page, sandbox) => {
    setClock(sandbox, 10);
    await startSignedIn(page, sandbox, '/kit');
    // From here on nobody waits for the network.
    await page.waitForLoadState('networkidle');
    // The delays are queued after /kit has settled, so they meet the calls of the home. The idle
    // state already reached holds for this document as long as go stays within it: the wait in
    // pictures then returns at once, and the picture is taken within the 5 seconds.
    for (const path of [...QUERIES, 'home/feed']) sandbox.next(path, { delay: 5000 });
    await page.evaluate(() => window.device.go('/dashboard-menu/home'));
    await page.getByRole('heading', { name: 'Inicio' }).waitFor();
  },
  'feed failed': async (page, sandbox) => {
    sandbox.next('home/feed', { answer: refuse(500, 'ERROR', 'Hubo un error') });
    await at(10)(page, sandbox);
    await page.getByText('No pudimos cargar esta lista.').scrollIntoViewIfNeeded();
  },
  failed: async (page, sandbox) => {
    // The feed is not among the refused paths, so it still answers; its failure has a picture of
    // its own.
    for (const path of [...QUERIES, 'home/getbackground'])
      sandbox.next(path, { answer: refuse(500, 'ERROR', 'Hubo un error') });
    await startSignedIn(page, sandbox);
    await page.getByRole('heading', { name: 'Inicio' }).waitFor();
  },
});
