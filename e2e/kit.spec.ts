import { expect, test } from './test.ts';

test('the controls are filled by keyboard alone', async ({ page }) => {
  await page.goto('/kit');
  const email = page.locator('#KitEmail');
  await email.focus();
  await page.keyboard.type('laura@');
  await page.keyboard.press('Tab');
  await expect(email).toHaveAccessibleDescription('Correo electrónico invalido');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('End');
  await page.keyboard.type('correo.co');
  await expect(email).toHaveAccessibleDescription('');
});
