import type { Page } from '@playwright/test';
import { address } from './address.ts';
import { openSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

const COMMUNITY = address('/dashboard-menu/home/community-list/community-details-active', {
  community: { vault_id: 21 },
});

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const asked = (page: Page, question: string) => expect(page.getByText(question)).toBeVisible();

test('the diagnosis leads from module to module to its result, past a lost answer and one thought over', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await openSignedIn(page, sandbox, COMMUNITY);
  // The whole card is its button.
  await page.getByText('Conoce cómo están').click({ force: true });
  sandbox.next('survey/getmodules', { isEmpty: true });
  await tap(page, 'EMPEZAR');
  await tap(page, 'Volver a intentar');
  await page.getByRole('button', { name: 'Presupuesto' }).click();
  await tap(page, 'EMPEZAR SECCIÓN');

  await asked(page, '¿Anotas en qué gastas');
  await tap(page, 'Sí');
  await asked(page, '¿Qué haces cuando');
  await tap(page, 'Anterior');
  await asked(page, '¿Anotas en qué gastas');
  await tap(page, 'No');
  await page.getByText('Lo ahorro').click();
  sandbox.next('survey/question', { lost: 'after' });
  await tap(page, 'Siguiente');
  await page.locator('#ModalAlertButtonVolver').click();
  await tap(page, 'Siguiente');
  await asked(page, '¿Sabes cuánto necesitas');
  await tap(page, 'Sí');
  await expect(page.getByText('1.500 puntos que te ganaste')).toBeVisible();
  expect(laura.diagnosis.answers).toEqual({ 100: 1001, 101: 1010, 102: 1020 });

  await tap(page, 'Salir');
  await page.getByRole('button', { name: 'Presupuesto' }).click();
  await expect(page.getByText('Al parecer ya completaste este módulo')).toBeVisible();
  await tap(page, 'Cerrar');
  await page.getByRole('button', { name: 'Deudas' }).click();
  await tap(page, 'EMPEZAR SECCIÓN');
  await asked(page, '¿Tienes deudas');
  await tap(page, 'No');
  // Who has none is not asked how much they pay.
  await asked(page, '¿Comparas antes');
  await tap(page, 'Sí');

  await tap(page, 'IR AL SIGUIENTE MODULO');
  await expect(page.getByText('Hablemos de ahorro')).toBeVisible();
  await tap(page, 'EMPEZAR SECCIÓN');
  await asked(page, '¿Tienes ahorros');
  await tap(page, 'Sí');
  await asked(page, '¿Ahorras todos');
  await tap(page, 'Sí');
  await tap(page, 'VER MI RESULTADO');
  await expect(page.getByText('De acuerdo a tus respuestas')).toBeVisible();
  await expect(page.getByText('Paga primero la deuda')).toBeVisible();

  for (const name of ['app-financial-result', 'app-financial-diagnosis-list'])
    await page.locator(name).getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByRole('button', { name: 'Ver diagnóstico' })).toBeVisible();
});
