import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { startSignedIn } from '../signed-in.ts';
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
  const time = new Date().setUTCHours(hour + 5);
  world.now = () => time;
};

const at = (hour: number) => async (page: Page, sandbox: Sandbox) => {
  setClock(sandbox, hour);
  await startSignedIn(page, sandbox);
  await page.getByText('este mes').waitFor();
};

pictures('home', {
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
    for (const path of QUERIES) sandbox.next(path, { delay: 5000 });
    await page.evaluate(() => window.device.go('/dashboard-menu/home'));
    await page.getByRole('heading', { name: 'Inicio' }).waitFor();
  },
  failed: async (page, sandbox) => {
    for (const path of [...QUERIES, 'home/getbackground'])
      sandbox.next(path, { answer: refuse(500, 'ERROR', 'Hubo un error') });
    await startSignedIn(page, sandbox);
    await page.getByRole('heading', { name: 'Inicio' }).waitFor();
  },
});
