/*
 * Pictures the inbox with its requests and its news. Requests, an emptied news list or a refused
 * answer are put into the sandbox first; open then signs in and brings up the inbox, which starts
 * on the requests.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { andresAsks } from '../requests.ts';
import { startSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures } from './gallery.ts';

async function open(page: Page, sandbox: Sandbox): Promise<void> {
  await startSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Notificaciones' }).click();
  await page.locator('app-modal-notifications').waitFor();
}

pictures('inbox', {
  requests: async (page, sandbox) => {
    andresAsks(sandbox, 20_000, 'Taxi al aeropuerto, y lo que te debía del almuerzo del viernes');
    andresAsks(sandbox, 1_250_000, '');
    await open(page, sandbox);
    // Two requests give two such buttons, and without first the wait would fail on more than one
    // match.
    await page.getByRole('button', { name: 'Aprobar' }).first().waitFor();
  },
  'requests, none': open,
  news: async (page, sandbox) => {
    await open(page, sandbox);
    await page.getByRole('button', { name: 'Lo último' }).click();
  },
  'news, none': async (page, sandbox) => {
    sandbox.world.customers[0].news = [];
    await open(page, sandbox);
    await page.getByRole('button', { name: 'Lo último' }).click();
  },
  failed: async (page, sandbox) => {
    sandbox.next('home/inboxes', { answer: refuse(500, 'X', 'x') });
    await open(page, sandbox);
  },
  rejected: async (page, sandbox) => {
    andresAsks(sandbox, 20_000);
    await open(page, sandbox);
    await page.getByRole('button', { name: 'Rechazar' }).click();
    // The way stops at the PIN, so the picture shows the question and the rejection is not yet
    // confirmed.
    await page.getByText('Ingresa tu PIN').waitFor();
  },
});
