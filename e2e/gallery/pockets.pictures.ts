/*
 * Registers pictures of the pockets: the introduction, the list, and the making of a new one from
 * its name to its picture and the last step. The helper stops with a picture chosen but not yet
 * confirmed, so the later entries start by confirming it.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { openSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures, unroll } from './gallery.ts';

const HOME = '/dashboard-menu/home';

async function choosePicture(page: Page, sandbox: Sandbox): Promise<void> {
  await openSignedIn(page, sandbox, `${HOME}/pocket-crear`);
  await page.getByLabel('Nombre de tu cofre').fill('Viaje al Cabo de la Vela');
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  // Left selected and unconfirmed, which is itself the state of one of the pictures.
  await page.getByRole('button', { name: 'Imagen 2' }).click();
}

pictures('pockets', {
  introduction: (page, sandbox) => openSignedIn(page, sandbox, `${HOME}/pocket-first`),
  list: async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/pocket-list`);
    await page.getByText('Imprevistos').waitFor();
  },
  'list, whole': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/pocket-list`);
    await page.getByText('Imprevistos').waitFor();
    await unroll(page);
  },
  name: (page, sandbox) => openSignedIn(page, sandbox, `${HOME}/pocket-crear`),
  'name, wrong': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/pocket-crear`);
    // Nothing is pressed, so any complaint about the exclamation mark comes from filling the
    // field. The helper's name, made of letters and spaces, goes through.
    await page.getByLabel('Nombre de tu cofre').fill('Viaje!');
  },
  picture: choosePicture,
  'the new one': async (page, sandbox) => {
    await choosePicture(page, sandbox);
    await page.getByRole('button', { name: 'SELECCIONAR' }).click();
    await page.getByRole('button', { name: 'CREAR COFRE' }).waitFor();
  },
  'the new one, refused': async (page, sandbox) => {
    await choosePicture(page, sandbox);
    await page.getByRole('button', { name: 'SELECCIONAR' }).click();
    // Queued just before the press that creates the pocket, so that this request is the one to be
    // refused.
    sandbox.next('pockets/activevaultbyuser', { answer: refuse(409, 'X', 'Ese nombre ya existe') });
    await page.getByRole('button', { name: 'CREAR COFRE' }).click();
    await page.locator('ion-alert').waitFor();
  },
});
