/*
 * Pictures the history of transactions, the receipts and the older record page. open signs in and
 * waits for the first row; receipt builds on it, clicks the first button with the given name and
 * waits for the receipt number. The entries for an empty and a refused list sign in themselves,
 * since open would wait for a row that does not come.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { openSignedIn } from '../signed-in.ts';
import { answer, refuse } from '../test.ts';
import { pictures, unroll } from './gallery.ts';

const history = '/dashboard-menu/home/mi-historial';
/**
 * Handed to the history page through address, like the goal below, for the pictures of one pocket
 * and one goal.
 */
const cofre = { vault_id: 11, name_vault: 'Vacaciones', balance: 320_000 };
const goal = { goal_id: 31, name_goal: 'Bicicleta', balance: 270_000 };

const open =
  (path = history) =>
  async (page: Page, sandbox: Sandbox) => {
    await openSignedIn(page, sandbox, path);
    await page.locator('app-long-list article').first().waitFor();
  };

const receipt = (name: string) => async (page: Page, sandbox: Sandbox) => {
  await open()(page, sandbox);
  await page.getByRole('button', { name }).first().click();
  await page.getByText('Comprobante Nº').waitFor();
};

pictures('history', {
  transactions: open(),
  'all states': async (page, sandbox) => {
    // Made 4500 high before the page opens, so the list has room for its older rows and the failed
    // reversal is found without scrolling.
    await page.setViewportSize({ width: page.viewportSize()!.width, height: 4500 });
    await open()(page, sandbox);
    await page.getByText('Reverso fallido').waitFor();
  },
  activity: async (page, sandbox) => {
    await open()(page, sandbox);
    await page.getByRole('button', { name: 'Actividad' }).click();
    await page.getByText('Carga de cofre').first().waitFor();
  },
  'of a pocket': open(address(history, { isCofre: true, cofre, isChest: true })),
  'of a goal': open(address(history, { isGoal: true, goal, seleccionadoBotonActividad: true })),
  failed: async (page, sandbox) => {
    sandbox.next('home/historial', { answer: refuse(500, 'X', 'x') });
    await openSignedIn(page, sandbox, history);
    await page.getByRole('button', { name: 'Volver a intentar' }).waitFor();
  },
  empty: async (page, sandbox) => {
    // The queued answer stands in for the sandbox's own list, so the customer's movements stay
    // untouched.
    sandbox.next('home/historial', { answer: answer({ count: 0, historic_items: [] }) });
    await openSignedIn(page, sandbox, history);
    await page.getByText('Aún no hay').waitFor();
  },
  help: async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${history}/mi-historial-ayuda`);
    await page.getByRole('heading', { name: 'Saldos' }).waitFor();
    await unroll(page);
  },
  receipt: receipt('Camila Torres'),
  'receipt, reversed': receipt('Banco Cordillera'),
  'receipt, in process': receipt('Banco Andino'),
  'receipt, came back': receipt('Reintegro'),
  older: async (page, sandbox) => {
    await openSignedIn(page, sandbox, '/dashboard-menu/home/my-record');
    await page.locator('app-long-list time').first().waitFor();
  },
});
