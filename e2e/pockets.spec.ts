import type { Page } from '@playwright/test';
import { pressBack } from './back-button.ts';
import { startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

/** As large as a phone hands it over: noise that no format makes smaller. */
const takePhoto = (page: Page) =>
  page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 300, height: 300 });
    const context = canvas.getContext('2d')!;
    const noise = context.createImageData(300, 300);
    for (let at = 0; at < noise.data.length; at += 60_000)
      crypto.getRandomValues(noise.data.subarray(at, at + 60_000));
    context.putImageData(noise, 0, 0);
    return (window.device.photo = canvas.toDataURL().split(',')[1]);
  });

test('a pocket begins with a name and a photo', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  const photo = await takePhoto(page);
  await page.locator('#HomeDivMenu').click();
  await page.locator('ion-modal').getByRole('button', { name: 'Cofres' }).click();
  await page.getByText('CREA TU PROPIO COFRE').click();

  const name = page.getByLabel('Nombre de tu cofre');
  await name.fill('Casa nueva!');
  await expect(page.getByRole('button', { name: 'CONTINUAR' })).toBeDisabled();
  await name.fill('Casa nueva');
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  // The photo counts, not what was chosen before.
  await page.getByRole('button', { name: 'Imagen 1' }).click();
  await page.getByRole('button', { name: 'Elige imagen de mi celular' }).click();

  sandbox.next('pockets/activevaultbyuser', { answer: refuse(409, 'X', 'Espera un momento|Ya casi') });
  await page.getByRole('button', { name: 'CREAR COFRE' }).click();
  await expect(page.locator('ion-alert')).toContainText('Ya casi');
  await page.getByRole('button', { name: 'VOLVER' }).click();
  await page.getByRole('button', { name: 'CREAR COFRE' }).click();

  const pocket = page.locator('app-cofres-lista').filter({ hasText: 'Casa nueva' });
  await expect(pocket).toContainText('$0');
  await expect(pocket.locator('img')).toHaveAttribute('src', `data:image/png;base64,${photo}`);
  expect(sandbox.sent('pockets/activevaultbyuser').at(-1)).toEqual({
    vault_id: null,
    accept_terms_vault: true,
    accept_terms_data: true,
    name_vault: 'Casa nueva',
    image_vault: photo,
  });
  // The steps behind it are gone.
  await pressBack(page);
  await expect(page.locator('app-dashboard')).toBeVisible();
  await expect(page.locator('app-pocket-list')).toHaveCount(0);
});
