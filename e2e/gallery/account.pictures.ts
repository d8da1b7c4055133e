import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { openSignedIn, startSignedIn } from '../signed-in.ts';
import { pictures, unroll } from './gallery.ts';

const open = (page: Page, sandbox: Sandbox, path: string) =>
  openSignedIn(page, sandbox, `/dashboard-menu/home/${path}`);

const profile = async (page: Page, sandbox: Sandbox) => {
  await open(page, sandbox, 'my-account');
  await page.getByText('Femenino').waitFor();
};

const changeNumber = async (page: Page, sandbox: Sandbox, phone: string) => {
  await profile(page, sandbox);
  await page.getByRole('button', { name: 'Cambiar el número' }).click();
  await page.locator('#ChangeNumberInputPhone').fill(phone);
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
};

pictures('account', {
  profile,
  'profile, whole': async (page, sandbox) => {
    await profile(page, sandbox);
    await unroll(page);
  },
  'account number': async (page, sandbox) => {
    await profile(page, sandbox);
    await page.getByRole('button', { name: 'Qué es' }).click();
    await page.getByText('instituciones financieras').waitFor();
  },
  gender: async (page, sandbox) => {
    await profile(page, sandbox);
    await page.getByRole('button', { name: 'Cambiar el género' }).click();
    await page.getByText('Cambiar género').waitFor();
  },
  'cancel the account': async (page, sandbox) => {
    await profile(page, sandbox);
    await page.getByRole('button', { name: 'Cancelar mi Cuenta' }).click();
    await page.getByRole('button', { name: 'Siguiente' }).click();
    await page.getByPlaceholder('PIN').waitFor();
  },
  'new number': async (page, sandbox) => {
    await profile(page, sandbox);
    await page.getByRole('button', { name: 'Cambiar el número' }).click();
    await page.getByText('Cambio de número').waitFor();
  },
  'new number, taken': async (page, sandbox) => {
    await changeNumber(page, sandbox, '3123456789');
    await page.getByText('ya está asociado').waitFor();
  },
  'code of the new number': async (page, sandbox) => {
    await changeNumber(page, sandbox, '3005550000');
    await page.getByText('Código de verificación').waitFor();
  },
  'number updated': async (page, sandbox) => {
    await changeNumber(page, sandbox, '3005550000');
    await page.locator('#VerifyNumberInputCode').fill('1234');
    await page.getByRole('button', { name: 'CONTINUAR' }).click();
    await page.getByText('NÚMERO DE CELULAR ACTUALIZADO').waitFor();
  },
  security: async (page, sandbox) => {
    await open(page, sandbox, 'security-and-auth');
    await page.getByRole('switch').click();
    await page.getByRole('button', { name: 'ACTIVAR' }).click();
    await page.getByRole('switch', { checked: true }).waitFor();
  },
  biometrics: async (page, sandbox) => {
    await open(page, sandbox, 'security-and-auth');
    await page.getByRole('switch').click();
    await page.getByRole('button', { name: 'ACTIVAR' }).waitFor();
  },
  'new PIN': async (page, sandbox) => {
    await open(page, sandbox, 'security-and-auth');
    await page.getByRole('button', { name: 'Cambiar PIN' }).click();
    await page.getByPlaceholder('PIN actual').fill('12a4');
    await page.getByRole('button', { name: 'Cambiar', exact: true }).click();
    await page.getByText('Solo se permiten').waitFor();
  },
  limits: async (page, sandbox) => {
    await open(page, sandbox, 'limits');
    await page.getByRole('button', { name: 'Envíos a usuarios' }).click();
    await unroll(page);
  },
  'limits of an ordinary account': async (page, sandbox) => {
    sandbox.world.customers[0].ordinary = true;
    await open(page, sandbox, 'limits');
    await page.getByText('Depósito ordinario').waitFor();
  },
  'limits, explained': async (page, sandbox) => {
    await open(page, sandbox, 'limits');
    await page.getByRole('button', { name: 'cuánto puedes gastar' }).click();
    await page.getByText('4x1000').waitFor();
  },
  'limits, refused': async (page, sandbox) => {
    await open(page, sandbox, 'limits');
    await page.getByRole('button', { name: 'Envíos a usuarios' }).click();
    await page.locator('#op-35').fill('20000000');
    await page.locator('#op-35').press('Enter');
    await page.getByText('Límite no permitido').waitFor();
  },
  'ordinary account': async (page, sandbox) => {
    await open(page, sandbox, 'change-account');
    await page.getByRole('button', { name: 'COMENZAR' }).waitFor();
  },
  'ordinary account, whole': async (page, sandbox) => {
    await open(page, sandbox, 'change-account');
    await page.getByRole('button', { name: 'COMENZAR' }).waitFor();
    await unroll(page);
  },
  'ordinary account, questions': async (page, sandbox) => {
    await open(page, sandbox, 'change-account-survey');
    await page.getByText('No', { exact: true }).first().waitFor();
    await unroll(page);
  },
  'ordinary account, under way': async (page, sandbox) => {
    await open(page, sandbox, 'pending-ordinary');
    await page.getByText('¡Ya falta poco!').waitFor();
  },
  'e-mail not confirmed': async (page, sandbox) => {
    sandbox.world.customers[0].emailConfirmed = false;
    await startSignedIn(page, sandbox);
    await page.getByText('Aún no has confirmado').waitFor();
  },
  'e-mail not confirmed, another one': async (page, sandbox) => {
    sandbox.world.customers[0].emailConfirmed = false;
    await startSignedIn(page, sandbox);
    await page.getByRole('button', { name: 'Cambiar correo' }).click();
  },
});
