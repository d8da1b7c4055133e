import type { Page } from '@playwright/test';
import { pressBack } from './back-button.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

async function upgrade(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Menú lateral' }).click();
  await page.getByRole('button', { name: '¡Disfruta Tavlo sin límites!' }).click();
}

test('a simplified account applies for an ordinary one, and then waits', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await upgrade(page);
  await page.getByRole('button', { name: 'COMENZAR' }).click();
  await page.getByRole('radio', { name: 'No' }).first().check();
  await page.getByRole('radio', { name: 'No' }).last().check();

  sandbox.next('thirdparty/request_handshake', {
    answer: refuse(409, 'PARTNER', 'Registro no disponible|Intenta más tarde.'),
  });
  const next = page.getByRole('button', { name: 'CONTINUAR' });
  await next.click();
  await page.locator('ion-alert').getByRole('button', { name: 'Volver' }).click();
  expect(await page.evaluate(() => window.device.pages.length)).toBe(0);

  await next.click();
  const registration = page.frameLocator('iframe');
  await registration.getByRole('button', { name: 'Enviar solicitud' }).click();
  await registration.getByRole('button', { name: 'Volver a Tavlo' }).click();
  await expect(page.locator('app-change-account-survey')).toHaveCount(0);

  await upgrade(page);
  await expect(page.getByText('¡Ya falta poco!')).toBeVisible();
  await page.getByRole('button', { name: 'ENTENDIDO' }).click();
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
});

test('who is on a list needs no questions', async ({ page, sandbox }) => {
  sandbox.world.exposedPersons.push(sandbox.world.customers[0].document.number);
  await openSignedIn(page, sandbox, '/dashboard-menu/home/change-account');
  await page.getByRole('button', { name: 'COMENZAR' }).click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Terminar después' }).click();
  await expect(page.getByRole('heading', { name: 'Inicio' })).toBeVisible();
});

test('the end of the registration leads nowhere once a link has led elsewhere behind it', async ({
  page,
  sandbox,
}) => {
  sandbox.world.exposedPersons.push(sandbox.world.customers[0].document.number);
  await openSignedIn(page, sandbox, '/dashboard-menu/home/change-account');
  await page.getByRole('button', { name: 'COMENZAR' }).click();
  await expect(page.locator('iframe')).toBeVisible();
  await page.evaluate(() => window.device.open('tavlo://historial'));
  await expect(page.locator('app-mi-historial')).toBeVisible();
  await page.evaluate((address) => window.device.go(address), '/dashboard-menu/home/limits');
  await page.evaluate(() => window.device.back());
  await expect(page.locator('iframe')).toHaveCount(0);
  await pressBack(page);
  await expect(page).toHaveURL('/dashboard-menu/home/mi-historial');
});
