import { pressBack } from './back-button.ts';
import { startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

test('money from abroad needs a consent, the partner’s registration, and then data to share', async ({
  page,
  sandbox,
}) => {
  const open = async () => {
    await page.locator('#HomeDivMenu').click();
    await page.locator('#MenuDivRemesa').click();
  };
  const register = page.getByRole('button', { name: 'REGISTRARME' });
  await startSignedIn(page, sandbox);
  await open();
  await expect(register).toBeDisabled();
  await pressBack(page);
  await expect(page.locator('ion-modal')).toHaveCount(0);

  await open();
  await page.getByRole('checkbox').check();
  sandbox.next('home/remittance/newUser', { answer: refuse(409, 'X', 'Ahora no|Intenta <b>mañana</b>.') });
  await register.click();
  await expect(page.getByText('Intenta <b>mañana</b>.')).toBeVisible();
  await page.getByRole('button', { name: 'Volver' }).click();

  await open();
  await page.getByRole('checkbox').check();
  await register.click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  const [address] = await page.evaluate(() => window.device.opened);
  await sandbox.fetch(new Request(`${address}&listo=`));
  const told = await page.evaluate(() => window.device.engagement);
  expect(told.flatMap(({ properties }) => properties['Authorize_data'] ?? [])).toEqual([false, true, true]);

  await open();
  await page.getByRole('button', { name: 'Compartir' }).click();
  const shared = () => page.evaluate(() => window.device.shared.at(-1)?.text);
  expect(await shared()).toMatch(/^INFORMACIÓN PARA ENVIO\nPaís de destino: Colombia\n/);
  expect(await shared()).toContain('Número de celular: 573001234567\n');
});

test('the data for a transfer are asked for again after a failure, and shared', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.locator('#HomeDivPutMoney').click();
  sandbox.next('settings/getUser', { answer: refuse(500, 'X', 'x') });
  await page.getByRole('button', { name: 'Transferencias' }).click();
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await page.getByRole('button', { name: 'Compartir' }).click();
  expect(await page.evaluate(() => window.device.shared.at(-1)?.text)).toBe(
    [
      'Entidad: Tavlo S.A.',
      'Tipo de cuenta: Cuenta de ahorros o Depósito electrónico',
      'Nombre: Laura Gómez Rojas',
      'Tipo identificación: C.C',
      'Documento de identidad: 1001234567',
      'Número de cuenta: 3001234567',
      '',
    ].join('\n'),
  );
});
