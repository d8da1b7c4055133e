import { expect, test } from './test.ts';

test('the controls are filled by keyboard alone', async ({ page }) => {
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await page.goto('/kit');

  const email = page.locator('#KitEmail');
  await email.focus();
  await page.keyboard.type('laura@');
  await press('Tab');
  await expect(email).toHaveAccessibleDescription('Correo electrónico invalido');
  await press('Shift+Tab', 'End');
  await page.keyboard.type('correo.co');
  await expect(email).toHaveAccessibleDescription('');

  const document = page.getByRole('combobox', { name: 'Tipo de documento' });
  await document.focus();
  await press('Enter');
  await page.getByRole('button', { name: 'Tarjeta de identidad' }).focus();
  await press('Enter');
  await expect(document).toHaveText('Tarjeta de identidad');
  await expect(document).toBeFocused();

  await press('Tab', 'Space');
  await page.locator('#ModalSelectInputSearch').focus();
  await page.keyboard.type('+57');
  await press('Tab', 'Enter');
  await expect(page.getByRole('combobox', { name: 'País' }).getByAltText('Colombia')).toBeVisible();
});
