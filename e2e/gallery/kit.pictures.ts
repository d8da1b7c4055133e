/*
 * Registers pictures of the page at /kit, each entry leaving the page in one state. An entry
 * either loads the page and presses a control by its id, or goes through the shared helper, which
 * presses a sheet button by its label. The entry for the PIN differs in starting from a signed-in
 * session.
 */
import type { Page } from '@playwright/test';
import { typePin } from '../keypads.ts';
import { startSignedIn } from '../signed-in.ts';
import { pictures, unroll } from './gallery.ts';

pictures('kit', {
  everything: async (page) => {
    await page.goto('/kit');
    await unroll(page);
    await page.locator('#KitEmail').fill('laura@correo');
  },
  calendar: async (page) => {
    await page.goto('/kit');
    await page.locator('#KitBirthDate').click();
  },
  'calendar, years': async (page) => {
    await page.goto('/kit');
    await page.locator('#KitBirthDate').click();
    await page.locator('.calendar-month-year-toggle').click();
  },
  options: async (page) => {
    await page.goto('/kit');
    await page.locator('#KitDocument').click();
  },
  'options, searched': async (page) => {
    await page.goto('/kit');
    await page.locator('#KitCountry').click();
    await page.locator('#ModalSelectInputSearch').fill('col');
  },
  'money step': (page) => open(page, 'Paso de dinero'),
  sheet: (page) => open(page, 'Hoja'),
  address: (page) => open(page, 'Confirmar dirección'),
  'status of a request': (page) => open(page, 'Estado de una solicitud'),
  'PIN of the account': async (page, sandbox) => {
    await startSignedIn(page, sandbox, '/kit');
    await page.getByRole('button', { name: 'PIN de la cuenta' }).click();
    await typePin(page.locator('app-pinkeyboard'), '12');
  },
  help: (page) => open(page, 'Ayuda'),
});

/**
 * The search stays inside app-kit-sheets, so an equal label elsewhere on the page can't match.
 * Names match by part, so two sheet buttons containing the same text would make the click fail.
 */
async function open(page: Page, name: string): Promise<void> {
  await page.goto('/kit');
  await page.locator('app-kit-sheets').getByRole('button', { name }).click();
}
