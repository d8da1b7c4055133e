import type { Page } from '@playwright/test';
import { refuse } from '../../sandbox/operations.ts';
import { register } from '../registration.ts';
import { pictures } from './gallery.ts';

type Step = 'code' | 'email' | 'identity' | 'summary' | 'pin' | 'contract' | 'biometrics' | 'welcome';

const visit = (page: Page, path: string) => page.evaluate((path) => window.device.go(path), path);

/** Registers an adult up to the page of a step. */
async function reach(page: Page, step: Step): Promise<void> {
  const steps = register(page);
  const ways: [Step, () => Promise<unknown>][] = [
    ['code', () => steps.phone()],
    ['email', () => steps.code()],
    ['identity', () => steps.email()],
    ['summary', () => steps.identity('Aprobar')],
    ['pin', () => page.locator('#resumenConfirmBtn').click()],
    ['contract', () => steps.pin()],
    ['biometrics', () => steps.contract()],
    ['welcome', () => page.getByText('EN OTRO MOMENTO').click()],
  ];
  for (const [reached, go] of ways) {
    await go();
    if (reached === step) break;
  }
  const heading = {
    code: 'Código de verificación',
    email: 'Soy mayor de edad',
    identity: 'Estamos listos',
    summary: 'Confirma la información',
    pin: 'PIN de seguridad',
    contract: 'Lo más importante',
    biometrics: 'ACTIVAR',
    welcome: 'EMPEZAR',
  }[step];
  await page.getByText(heading).first().waitFor();
  await page.locator('ion-loading').waitFor({ state: 'detached' });
}

pictures('registration', {
  'referral code': async (page) => {
    await page.goto('/');
    await page.getByText('REGISTRARME').click();
    await page.locator('#GuestCodeInputCode').fill('NADIE');
    await page.getByText('CONTINUAR').click();
    await page.getByText('Código invalido').waitFor();
  },
  phone: async (page) => {
    await page.goto('/');
    await page.getByText('REGISTRARME').click();
    await page.getByText('NO TENGO CÓDIGO').click();
    await page.locator('#RegisterInputPhone').pressSequentially('3005550000');
  },
  'phone, taken': async (page) => {
    await register(page).phone('3001234567');
    await page.getByText('ya está asociado').waitFor();
  },
  'SMS code': async (page) => {
    await reach(page, 'code');
    await page.locator('#VerifyPinInputCode').fill('12');
  },
  'SMS code, wrong': async (page) => {
    await reach(page, 'code');
    await register(page).code('9999');
    await page.getByText('Código errado').waitFor();
  },
  'e-mail': (page) => reach(page, 'email'),
  'e-mail, wrong': async (page) => {
    await reach(page, 'email');
    await page.locator('#EmailInputEmail').fill('valentina@correo.online');
    await page.locator('#EmailInputEmailConfirm').fill('valentina@correo.co');
    await page.getByText('Soy mayor').click();
  },
  'e-mail, refused': async (page) => {
    await reach(page, 'email');
    await register(page).email('mayor', 'laura@correo.co');
    await page.getByText('Correo electrónico invalido').waitFor();
  },
  identity: (page) => reach(page, 'identity'),
  'identity, in review': async (page) => {
    await reach(page, 'identity');
    await register(page).identity('Dejar en revisión');
    await page.getByText('está revisando').waitFor();
  },
  'identity, declined': async (page) => {
    await reach(page, 'identity');
    await register(page).identity('Rechazar');
    await page.getByText('No pudimos').waitFor();
  },
  summary: (page) => reach(page, 'summary'),
  guardian: async (page) => {
    await reach(page, 'pin');
    await visit(page, '/register/parent-form');
    await page.getByLabel('Correo electrónico').fill('rosa@correo');
    await page.getByLabel('Nombres').fill('Rosa');
  },
  'politically exposed': async (page) => {
    await reach(page, 'pin');
    await visit(page, '/register/pep-person');
    await page.getByText('Persona Expuesta').waitFor();
  },
  PIN: async (page) => {
    await reach(page, 'pin');
    await page.locator('#PinInsertInputPin').fill('1231');
    await page.locator('#PinInsertInputPinVerify').fill('12');
  },
  contract: (page) => reach(page, 'contract'),
  'contract, refused': async (page, sandbox) => {
    await reach(page, 'contract');
    sandbox.next('signup/v4', { answer: refuse(409, 'CONFLICT', 'Registro|No pudimos abrir tu cuenta.') });
    await register(page).contract();
    await page.getByText('No pudimos').waitFor();
  },
  biometrics: (page) => reach(page, 'biometrics'),
  welcome: (page) => reach(page, 'welcome'),
  'guest code': async (page) => {
    await reach(page, 'welcome');
    await visit(page, '/register/guest-code');
    await page.getByText('CÓDIGO PROMOCIONAL').waitFor();
  },
});
