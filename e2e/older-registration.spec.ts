import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { address } from './address.ts';
import { pressBack } from './back-button.ts';
import { answer, expect, refuse, test } from './test.ts';

async function visit(page: Page, path: string): Promise<void> {
  await page.goto('/');
  await expect(page.getByText('REGISTRARME')).toBeVisible();
  await page.evaluate((path) => window.device.go(path), path);
}

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const bodyOf = (sandbox: Sandbox, of: string) => sandbox.calls.findLast(({ path }) => path === of)?.body;

test('a risky customer shows card and face, and is registered only with the approval of the provider', async ({
  page,
  sandbox,
}) => {
  await visit(page, '/register/read-document');
  const scan = async (outcome: 'unread' | 'completed', aprobado: boolean) => {
    await page.evaluate((phone) => Object.assign(window.device.scanner, phone), { outcome, aprobado });
    await tap(page, 'PERMITIR ACCESO');
  };
  await page.evaluate(() => {
    const scanner = window.device.plugins['documentScanner'] as Record<string, unknown>;
    scanner['saveBiometric'] = async (face: object) => Object.assign(window.device.profile, face);
  });
  const known = { names: 'VALENTINA', lastnames: 'RUIZ', expedition_date: '2008-06-02', rlevel: 7 };
  for (const pep of [true, false]) sandbox.next('check/document', { answer: answer({ ...known, pep }) });

  await scan('unread', true);
  await tap(page, 'Volver a intentar');
  await scan('completed', true);
  await expect(page.getByText('Valentina Ruiz')).toBeVisible();
  expect(bodyOf(sandbox, 'check/document')).toMatchObject({
    document: '1020304050',
    document_type_id: 1,
    document_expedition_date: '2008-06-02T00:00:00',
  });
  expect(await page.evaluate(() => window.device.profile)).toMatchObject({ image: 'face' });
  await tap(page, 'CONFIRMAR');
  await expect(page).toHaveURL(/pep-person/);

  await page.evaluate(() => window.device.go('/register/read-document'));
  await scan('completed', false);
  await tap(page, 'ENTENDIDO');
  await expect(page).toHaveURL(/onboarding/);
});

test('a minor fills in the form where the scanner does not work, and mends a refused number', async ({
  page,
  sandbox,
}) => {
  await visit(page, '/register/read-document');
  await page.evaluate(() => (window.device.scanner.outcome = 'broken'));
  await tap(page, 'PERMITIR ACCESO');
  await tap(page, 'ACEPTAR');

  const choose = async (field: string, option: string) => {
    await page.getByRole('combobox', { name: field }).click();
    await tap(page, option);
  };
  const date = async (field: string, day: string) => {
    await page.getByRole('combobox', { name: field }).click();
    await page.locator('ion-datetime').evaluate((picker, value) => Object.assign(picker, { value }), day);
    await tap(page, 'Ok');
  };
  const number = page.getByRole('textbox', { name: 'Número de documento' });
  const goOn = page.getByRole('button', { name: 'CONTINUAR' });

  await choose('Tipo de documento', 'Cédula de ciudadanía');
  await number.fill('1122000333');
  await choose('Tipo de documento', 'Tarjeta de identidad');
  await expect(number).toHaveValue('');
  await number.pressSequentially('01122000333');
  await expect(number).toHaveValue('1122000333');
  await date('Fecha de expedición', '2018-03-01');
  await date('Fecha de nacimiento', '2012-05-20');
  await expect(page.getByRole('combobox', { name: 'Fecha de nacimiento' })).toHaveText('01/03/2011');
  await date('Fecha de nacimiento', '2010-05-20');
  await choose('Sexo', 'Femenino');

  sandbox.next('check/document', { answer: refuse(409, 'CONFLICT', 'Documento|Ya tiene una cuenta.') });
  await goOn.click();
  await tap(page, 'volver');
  await expect(goOn).toBeDisabled();
  await number.fill('1122000334');
  await goOn.click();
  await expect(page.getByText('TI 1122000334')).toBeVisible();

  await pressBack(page);
  await expect(page).toHaveURL(/register-form/);
  await page.evaluate(() => window.device.go('/register/verify-data'));
  await tap(page, 'CONFIRMAR');
  await expect(page).toHaveURL(/parent-form/);
});

test('the barcode of a card must belong to what was typed; its owner answers, and secures the account', async ({
  page,
  sandbox,
}) => {
  const typed = { document_id: '2', document_number: '1122000333' };
  const scan = async (document_number: string) => {
    const requestCifin = { document_number, birth_date: '2010-05-20' };
    const camera = address('/register/camera', { requestCifin, verifyData: typed, documentScanner: typed });
    await page.evaluate((path) => window.device.go(path), camera);
    await tap(page, 'ESTOY LISTO');
  };
  await visit(page, '/register/verify-data');
  await page.evaluate(() => (window.device.photo = 'AAAA'));
  await scan('1122000334');
  await expect(page.getByText('no corresponden')).toBeVisible();
  await tap(page, 'Volver a Intentar');
  await expect(page).toHaveURL(/verify-data/);

  await scan('1122000333');
  await expect(page.getByText('MUNOZ')).toBeVisible();

  await page.evaluate(() => window.device.go('/register/questions-pep'));
  const goOn = page.getByRole('button', { name: 'CONTINUAR' }).last();
  for (const question of [0, 1]) {
    await expect(goOn).toBeDisabled();
    await page.getByRole('radio', { name: 'No' }).nth(question).check();
  }
  await goOn.click();

  for (const name of ['Correo electrónico', 'Confirmar correo electrónico'])
    await page.getByRole('textbox', { name, exact: true }).fill('sofia@correo.co');
  await page.getByRole('textbox', { name: 'PIN de seguridad', exact: true }).fill('1234');
  await tap(page, 'OK');
  await expect(page.locator('ion-popover')).toHaveCount(0);
  for (const name of ['PIN de seguridad', 'Confirmar PIN de seguridad'])
    await page.getByRole('textbox', { name, exact: true }).fill('4271');
  await page.getByRole('combobox', { name: 'Departamento' }).click();
  await tap(page, 'Antioquia');
  await goOn.click();
  await expect(page).toHaveURL(/acept-terms/);
  expect(bodyOf(sandbox, 'signup/verifyEmail')).toMatchObject({ email: 'sofia@correo.co' });
});
