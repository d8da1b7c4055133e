import type { Page } from '@playwright/test';
import { openSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

const LIST = '/dashboard-menu/home/community-list?addCommunity=true';

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

test('a shopkeeper applies for the credit of a partner, and is a member once the contract is accepted', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  await openSignedIn(page, sandbox, LIST);
  await page.locator('app-cofres-lista', { hasText: 'Crédito Vecino' }).getByRole('button').click();
  await tap(page, 'ACTIVAR');
  await page.getByRole('checkbox').first().check();
  await page.getByRole('checkbox').last().check();
  await tap(page, 'ACTIVAR');

  await tap(page, 'Enviar solicitud');
  await expect(page.getByText('Campo requerido*').first()).toBeVisible();
  await page.getByLabel('¿Qué vendes en tu negocio?').fill('Abarrotes');
  await page.getByText('De 1 a 3').click();
  await tap(page, 'Enviar solicitud');

  await expect(page.getByText('$2.000.000')).toBeVisible();
  await expect(page.getByText('aliados.example/tarifas')).toHaveAttribute(
    'data-url',
    'https://aliados.example/tarifas',
  );
  await page.getByRole('checkbox').last().check();
  sandbox.next('loans/acceptAgreement', { lost: 'after' });
  await tap(page, 'Aceptar');
  await page.getByRole('button', { name: 'Entendido' }).click();

  // Who is told to look finds themselves a member.
  await page.locator('app-cofres-lista', { hasText: 'Crédito Vecino' }).getByRole('button').click();
  await expect(page.getByText('Tu cupo disponible')).toBeVisible();
  await expect(page.getByText('Actualmente no tienes préstamos.')).toBeVisible();
  expect(laura.vaults.filter(({ id }) => id === 27)).toHaveLength(1);
});
