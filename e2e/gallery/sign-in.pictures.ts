import type { Page } from '@playwright/test';
import { known } from '../signed-in.ts';
import { pictures } from './gallery.ts';

async function pinEntry(page: Page): Promise<void> {
  await known(page);
  await page.goto('/');
  await page.getByText('300 123 4567').waitFor();
}

const tryPin = (page: Page, pin: string) => page.locator('#PinInputPin').pressSequentially(pin);

async function login(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByText('YA TENGO').click();
  await page.locator('#LoginSlctCountry img').waitFor();
}

async function enterPhone(page: Page, phone: string): Promise<void> {
  await page.locator('#LoginInputPhone').fill(phone);
  await page.getByText('INGRESAR').click();
}

async function recovery(page: Page): Promise<void> {
  await pinEntry(page);
  await page.getByText('¿Olvidaste el PIN?').click();
  await page.getByText('Aceptar').click();
}

pictures('sign-in', {
  'PIN entry': pinEntry,
  'PIN entry, wrong': async (page) => {
    await pinEntry(page);
    await tryPin(page, '9999');
    await page.getByText('PIN incorrecto').waitFor();
    await tryPin(page, '12');
  },
  'PIN entry, no connection': async (page, sandbox) => {
    await pinEntry(page);
    sandbox.next('signup/login/v3', { lost: 'before' });
    await tryPin(page, '1234');
    await page.getByText('Revisa tu conexión').waitFor();
  },
  'PIN entry, locked': async (page, sandbox) => {
    await pinEntry(page);
    for (const left of ['2 intentos', 'último intento', 'ENTENDIDO']) {
      await tryPin(page, '9999');
      await page.getByText(left).waitFor();
    }
    await page.getByText('ENTENDIDO').click();
    sandbox.pass(5);
    await page.evaluate(() => window.device.foreground());
    await page.getByText('10 minutos').waitFor();
  },
  'PIN entry, menu': async (page) => {
    await pinEntry(page);
    await page.getByRole('button', { name: 'Más opciones' }).click();
    await page.getByText('Cambiar usuario').waitFor();
  },
  sound: async (page) => {
    await pinEntry(page);
    await page.getByText('Autenticarme').click();
    await page.getByRole('button', { name: 'Reproducir el sonido' }).waitFor();
  },
  carousel: async (page) => {
    await page.goto('/');
    await page.getByText('YA TENGO').waitFor();
  },
  'phone number': login,
  'phone number, no connection': async (page) => {
    await page.addInitScript(() => Object.assign(window.device, { offline: true }));
    await page.goto('/');
    await page.getByText('YA TENGO').click();
    await page.getByText('Revisa tu conexión').waitFor();
  },
  'phone number, unknown': async (page) => {
    await login(page);
    await enterPhone(page, '3009998877');
    await page.getByText('no tiene cuenta').waitFor();
  },
  'phone number, country': async (page) => {
    await login(page);
    await page.locator('#LoginSlctCountry').click();
    await page.getByText('Ecuador').waitFor();
  },
  'new device': async (page) => {
    await login(page);
    await enterPhone(page, '3004445566');
    await page.getByRole('button', { name: 'ok', exact: true }).click();
    await page.locator('#VerificationInputCode').fill('12');
  },
  'new device, wrong code': async (page) => {
    await login(page);
    await enterPhone(page, '3004445566');
    await page.getByRole('button', { name: 'ok', exact: true }).click();
    await page.locator('#VerificationInputCode').fill('9999');
    await page.getByText('CONTINUAR').click();
    await page.getByText('Código inválido').waitFor();
  },
  'PIN recovery': recovery,
  'PIN recovery, wrong': async (page) => {
    await recovery(page);
    for (const [name, value] of [
      ['Código', '1234'],
      ['Ingresa tu nuevo', '1235'],
      ['Confirma tu nuevo', '12'],
    ])
      await page.getByRole('textbox', { name }).fill(value!);
  },
  'PIN recovery, help': async (page) => {
    await recovery(page);
    await page.getByRole('button', { name: 'Ayuda' }).click();
    await page.getByText('Te recomendamos').waitFor();
  },
  'PIN recovery, refused': async (page) => {
    await recovery(page);
    for (const name of ['Código', 'Ingresa tu nuevo', 'Confirma tu nuevo'])
      await page.getByRole('textbox', { name }).fill('4271');
    await page.getByText('Cambiar PIN').click();
    await page.getByText('no existe').waitFor();
  },
});
