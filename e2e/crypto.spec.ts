import { pressBack } from './back-button.ts';
import { openSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

const CRYPTO = '/dashboard-menu/home/mundo-cripto';

test('a minor is turned away, and a customer without an ordinary account sent to get one', async ({
  page,
  sandbox,
}) => {
  const [{ document }] = sandbox.world.customers;
  const { type } = document;
  document.type = 2;
  await openSignedIn(page, sandbox, CRYPTO);
  await page.getByRole('button', { name: 'Ir a Banexcoin' }).click();
  await page.getByRole('button', { name: 'COMENZAR' }).click();
  await expect(page.getByText('debes ser mayor de edad')).toBeVisible();
  await page.getByRole('button', { name: 'ENTENDIDO' }).click();
  await pressBack(page);

  document.type = type;
  await page.evaluate((address) => window.device.go(address), CRYPTO);
  await page.getByRole('button', { name: 'Ir a Banexcoin' }).click();
  await page.getByRole('button', { name: 'COMENZAR' }).click();
  await page.getByRole('button', { name: 'SUPERAR MIS LÍMITES' }).click();
  await expect(page.getByText('Pásate a registro ordinario')).toBeVisible();
});

test('a customer with one accepts the terms, is registered by the partner and waits', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  laura.ordinary = true;
  await openSignedIn(page, sandbox, CRYPTO);
  await page.getByRole('button', { name: 'Ir a Banexcoin' }).click();
  await page.getByRole('button', { name: 'COMENZAR' }).click();
  const accept = page.getByRole('button', { name: 'ACEPTO', exact: true });
  for (const consent of ['Acepto los términos', 'Acepto el tratamiento', 'Autorizo que']) {
    await page.getByRole('checkbox', { name: consent }).check();
    await expect(accept).toBeEnabled({ enabled: consent === 'Autorizo que' });
  }
  sandbox.next('cripto/banexcoin/saveAuthorization', { lost: 'after' });
  await accept.click();
  await page.locator('ion-alert').getByRole('button', { name: 'Volver' }).click();
  await accept.click();

  const partner = page.frameLocator('iframe');
  // Not every message ends the registration.
  await partner.getByRole('button', { name: 'Leer más' }).click();
  await partner.getByRole('button', { name: 'Enviar mis datos' }).click();
  await partner.getByRole('button', { name: 'Terminar', exact: true }).click();
  await expect(page.getByText('¡Ten en cuenta!')).toBeVisible();
  expect(laura.crypto.status).toBe(3);

  await page.getByRole('button', { name: 'ENTENDIDO' }).last().click();
  await expect(page.locator('app-dashboard')).toBeVisible();
  await page.evaluate((address) => window.device.go(address), CRYPTO);
  await page.getByRole('button', { name: 'Ir a Banexcoin' }).click();
  await expect(page.getByText('¡Tu solicitud aún está en estado de espera!')).toBeVisible();

  laura.crypto.status = 1;
  await page.getByRole('button', { name: 'ENTENDIDO' }).last().click();
  await page.getByRole('button', { name: 'Ir a Banexcoin' }).click();
  await expect(partner.getByRole('button', { name: 'Leer más' })).toBeVisible();
});
