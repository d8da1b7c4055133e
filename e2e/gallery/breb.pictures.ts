import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { confirmPin, fillTransfer, openBreB, payKey, typeCode } from '../bre-b.ts';
import { typeDigits } from '../keypads.ts';
import { openSignedIn } from '../signed-in.ts';
import { answer, refuse } from '../test.ts';
import { pictures, unroll } from './gallery.ts';

const home = '/dashboard-menu/home';

/** A sheet is there when it has risen. */
const sheet = (page: Page) => page.locator('ion-modal.sheet.show-modal').waitFor();

const open =
  (path: string, ...taps: string[]) =>
  async (page: Page, sandbox: Sandbox) => {
    await openBreB(page, sandbox, path);
    for (const tap of taps) await page.getByText(tap).first().click();
    if (taps.length) await sheet(page);
  };

const atPin = async (page: Page, sandbox: Sandbox) => {
  await openBreB(page, sandbox, 'transfer-key');
  await payKey(page, '3157778899', '150000');
};

pictures('breb', {
  introduction: (page, sandbox) => openSignedIn(page, sandbox, `${home}/bre-b`),
  terms: (page, sandbox) => openSignedIn(page, sandbox, `${home}/bre-b/terms`),
  zone: open(''),
  keys: async (page, sandbox) => {
    const [laura] = sandbox.world.customers;
    laura.keys[1]!.status = 1;
    laura.keys[3]!.status = 5;
    await openBreB(page, sandbox, 'active');
  },
  'keys, loading': async (page, sandbox) => {
    sandbox.next('v1/spi/keys/get', { delay: 3000 });
    await openBreB(page, sandbox, 'active');
    await page.locator('app-active-keys app-skeleton').waitFor();
  },
  'keys, failed': async (page, sandbox) => {
    for (const message of ['x', 'y']) sandbox.next('v1/spi/keys/get', { answer: refuse(409, 'X', message) });
    await openBreB(page, sandbox, 'active');
    await page.getByText('Reintentar').waitFor();
  },
  'keys, none': async (page, sandbox) => {
    sandbox.next('v1/spi/keys/get', { answer: answer([]) });
    await openBreB(page, sandbox, 'active');
  },
  register: open('register'),
  registered: async (page, sandbox) => {
    await open('register', 'Registrar')(page, sandbox);
    await typeCode(page);
    await page.getByText('VER MIS LLAVES').waitFor();
  },
  'identity, code': async (page, sandbox) => {
    await open('register', 'Registrar')(page, sandbox);
    await typeCode(page, '123');
  },
  'identity, no code': async (page, sandbox) => {
    sandbox.next('v1/spi/keys/sendotp', { lost: 'before' });
    await open('register', 'Registrar')(page, sandbox);
    await page.getByText('No pudimos enviarte el código').waitFor();
  },
  'identity, finger': async (page, sandbox) => {
    await page.addInitScript(() =>
      localStorage.setItem('CapacitorStorage.biometric_flag', '{"isActive":true}'),
    );
    await openBreB(page, sandbox, 'register');
    await page.evaluate(() => (window.device.prompt = 'no match'));
    await page.getByText('Registrar').first().click();
    await page.getByText('Reintentar').waitFor();
    await sheet(page);
  },
  change: open('change', '3001234567'),
  cancel: open('cancel', '3001234567'),
  lock: open('lock', '3001234567'),
  unlock: open('unlock', '1001234567'),
  'unlock, too early': async (page, sandbox) => {
    sandbox.world.customers[0].keys[2]!.updated = Date.now() - 10 * 24 * 60 * 60_000;
    await open('unlock', '1001234567')(page, sandbox);
  },

  'recipient, refused': async (page, sandbox) => {
    await openBreB(page, sandbox, 'transfer-key');
    await page.getByLabel('Llave').fill('@NADIE');
    await page.getByRole('button', { name: 'Continuar' }).click();
    await page.getByText('no es válida').waitFor();
  },
  recipient: async (page, sandbox) => {
    await openBreB(page, sandbox, 'transfer-key');
    await page.getByLabel('Llave').fill('3157778899');
    await page.getByRole('button', { name: 'Continuar' }).click();
    await sheet(page);
  },
  amount: async (page, sandbox) => {
    await openBreB(page, sandbox, 'transfer-key');
    await page.getByLabel('Llave').fill('@sanjose');
    await page.getByRole('button', { name: 'Continuar' }).click();
    await page.locator('app-detail-transfer-modal').getByText('Continuar').click();
    await typeDigits(page, '1500000');
  },
  summary: async (page, sandbox) => {
    await openBreB(page, sandbox, 'transfer-key');
    await fillTransfer(page, '3157778899', '150000');
    await page.getByText('Total de costos').waitFor();
    await unroll(page);
  },
  'summary, too much': async (page, sandbox) => {
    sandbox.world.customers[0].balance = 150_000;
    await openBreB(page, sandbox, 'transfer-key');
    await fillTransfer(page, '3157778899', '150000');
    await page.getByText('Saldo insuficiente').waitFor();
    await unroll(page);
  },
  'summary, no costs': async (page, sandbox) => {
    await openBreB(page, sandbox, 'transfer-key');
    for (let time = 0; time < 2; time++) sandbox.next('cash/get_costs', { lost: 'before' });
    await fillTransfer(page, '3157778899', '150000');
    await page.getByText('No pudimos consultar').waitFor();
  },
  pin: async (page, sandbox) => {
    await atPin(page, sandbox);
    await page.locator('#otp-code').fill('12');
  },
  processing: async (page, sandbox) => {
    await page.clock.install();
    await atPin(page, sandbox);
    sandbox.next('v1/spi/transfer/send', { delay: 2000 });
    await confirmPin(page);
    await page.getByText('Procesando').waitFor();
    // The answer comes before the picture is taken; nothing follows from it while the time stands still.
    await page.clock.pauseAt(Date.now() + 60_000);
  },
  refused: async (page, sandbox) => {
    await atPin(page, sandbox);
    const message = 'El banco de destino no recibe transferencias en este momento.';
    sandbox.next('v1/spi/transfer/send', { answer: answer({ success: false, message }) });
    await confirmPin(page);
    await page.getByText('No pudimos').waitFor();
  },
});
