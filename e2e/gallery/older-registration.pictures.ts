/*
 * Registers pictures of the older registration pages. Most are reached by a helper that loads the
 * start page, then moves inside the running application to the wanted path and waits for a text.
 * The confirmation is different: it goes through the first steps of registering, then jumps to the
 * reading of the document.
 */
import type { Page } from '@playwright/test';
import { address } from '../address.ts';
import { register } from '../registration.ts';
import { pictures } from './gallery.ts';

async function visit(page: Page, path: string, text: string): Promise<void> {
  await page.goto('/');
  // The start page must be up before the next line, which calls an object that the running
  // application puts on window.
  await page.getByText('REGISTRARME').waitFor();
  await page.evaluate((path) => window.device.go(`/register/${path}`), path);
  await page.getByText(text).first().waitFor();
  await page.locator('ion-loading').waitFor({ state: 'detached' });
}

async function barcode(page: Page): Promise<void> {
  // The same card is handed over under three names, so that the page finds equal data whichever it
  // reads.
  const card = { document_id: '2', document_number: '1122000333', birth_date: '2010-05-20' };
  const typed = { requestCifin: card, verifyData: card, documentScanner: card };
  await visit(page, address('camera', typed), 'ALISTA');
}

pictures('older registration', {
  scan: (page) => visit(page, 'read-document', 'Escanea'),
  'scan, broken': async (page) => {
    await visit(page, 'read-document', 'Escanea');
    // Set before permission is given, since the press is what starts the scan.
    await page.evaluate(() => (window.device.scanner.outcome = 'broken'));
    await page.getByText('PERMITIR').click();
    await page.getByText('ACEPTAR').waitFor();
  },
  'manual form': (page) => visit(page, 'register-form', 'Datos personales'),
  confirmation: async (page) => {
    const steps = register(page);
    await steps.phone();
    await steps.code();
    await steps.email();
    await page.getByText('Estamos listos').waitFor();
    // Moving inside the application keeps what the three steps left in memory; loading the address
    // anew would drop it.
    await page.evaluate(() => window.device.go('/register/read-document'));
    await page.getByText('PERMITIR').click();
    await page.getByText('Confirma tus datos').waitFor();
  },
  barcode,
  'barcode, names': async (page) => {
    await barcode(page);
    await page.evaluate(() => (window.device.photo = 'AAAA'));
    await page.getByText('ESTOY LISTO').click();
    await page.getByText('VERIFICA').waitFor();
  },
  questions: async (page) => {
    await visit(page, 'questions-pep', 'cercano');
    await page.getByLabel('No').first().check();
  },
  'questions, explained': async (page) => {
    await visit(page, 'questions-pep', 'cercano');
    await page.getByText('PEP', { exact: true }).click();
    await page.getByText('Cónyuge').waitFor();
  },
  security: async (page) => {
    await visit(page, 'register-security', 'Departamento');
    await page.getByLabel('Correo electrónico', { exact: true }).fill('sofia@correo.co');
    // Every pair here disagrees on purpose: the addresses end in .co and .com, and the PINs are
    // 427 and 12, so both mismatches can show in one picture.
    await page.getByLabel('Confirmar correo').fill('sofia@correo.com');
    await page.getByLabel('PIN de seguridad', { exact: true }).fill('427');
    await page.getByLabel('Confirmar PIN').fill('12');
  },
  'security, rules': async (page) => {
    await visit(page, 'register-security', 'Departamento');
    await page.getByLabel('PIN de seguridad', { exact: true }).fill('123');
    await page.getByText('OK', { exact: true }).waitFor();
  },
  'partner fund': (page) => visit(page, 'comfama?vault_id=1', 'ACTÍVALO'),
});
