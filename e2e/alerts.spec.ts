import type { Page } from '@playwright/test';
import { pressBack } from './back-button.ts';
import { expect, test } from './test.ts';

const open = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test.beforeEach(({ page }) => page.goto('/kit'));

test('an alert card opens safe links outside, stays meanwhile, and closes with the back button', async ({
  page,
}) => {
  await open(page, 'Tarjeta de alerta');
  const card = page.getByRole('alertdialog', { name: 'Cambio de dispositivo' });
  await expect(card.locator('strong')).toHaveText('correo electrónico');
  await card.getByRole('link', { name: 'escríbenos' }).click();
  await card.getByRole('link', { name: 'Pide ayuda' }).click();
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await expect(page).toHaveURL('/kit');
  await pressBack(page);
  await expect(card).toBeHidden();

  await open(page, 'Tarjeta de alerta');
  await card.locator('#ModalAlertButtonEntendido').click();
  await expect(card).toBeHidden();
});

test('a system alert shows its markup, and its links leave the application in place', async ({ page }) => {
  await open(page, 'Alerta con enlace');
  await page.getByRole('link', { name: 'soporte@tavlo.example' }).click();
  expect(await page.evaluate(() => window.device.opened)).toEqual(['mailto:soporte@tavlo.example']);
  await page.getByRole('button', { name: 'Volver' }).click();
  await open(page, 'Explicación');
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('two taps open one alert, and the second does not close it', async ({ page }) => {
  const alerts = page.locator('ion-modal, ion-alert');
  const closeOne = async () => {
    await expect(alerts).toHaveCount(1);
    await alerts.getByRole('button', { name: 'volver' }).click();
    await expect(alerts).toHaveCount(0);
  };
  for (const name of ['Confirmación', 'Tarjeta de error']) {
    const opener = page.getByRole('button', { name, exact: true });
    // On the edge, where the alert leaves the veil bare.
    await opener.evaluate((button) => button.scrollIntoView({ block: 'end' }));
    await opener.dblclick({ delay: 100 });
    await closeOne();

    // Too slow for a double tap, but before the alert is there.
    await opener.evaluate((button: HTMLElement) => [1, 2].forEach(() => button.click()));
    await closeOne();
  }
});

test('the error of loans closes with its label', async ({ page }) => {
  await open(page, 'Error de préstamos');
  await expect(page.getByText('Error desconocido')).toBeVisible();
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(page.getByText('Error desconocido')).toBeHidden();
});

test('what nobody catches is reported', async ({ page, expected }) => {
  expected.push(/thrown/, /rejected/);
  await page.getByRole('button').first().waitFor();
  await page.evaluate(() => {
    setTimeout(() => {
      throw new Error('thrown');
    });
    void Promise.reject(new Error('rejected'));
  });
  const reported = () => page.evaluate(() => window.device.errors.map(({ message }) => message).sort());
  await expect.poll(reported).toEqual(['rejected', 'thrown']);
});
