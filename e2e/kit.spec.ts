import { typePin } from './keypads.ts';
import { startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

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
  await expect(page.getByRole('button', { name: 'Cédula de ciudadanía' })).toHaveAttribute('aria-current');
  await page.getByRole('button', { name: 'Tarjeta de identidad' }).focus();
  await press('Enter');
  await expect(document).toHaveText('Tarjeta de identidad');
  await expect(document).toBeFocused();

  await press('Tab', 'Space');
  await page.locator('#ModalSelectInputSearch').fill('+57');
  await page.getByRole('button', { name: 'Borrar la búsqueda' }).focus();
  await press('Tab', 'Enter');
  await expect(page.getByRole('combobox', { name: 'País' }).getByAltText('Colombia')).toBeVisible();

  const birthDate = page.getByRole('combobox', { name: 'Fecha de nacimiento' });
  await birthDate.focus();
  await press('Enter');
  await page.getByRole('button', { name: '14 de marzo' }).focus();
  await press('ArrowDown');
  await expect(page.getByRole('button', { name: '21 de marzo' })).toBeFocused();
  await press('Enter');
  await page.getByRole('button', { name: 'Ok' }).focus();
  await press('Enter');
  await expect(birthDate).toHaveText('21/mar/1996');

  const adult = page.getByRole('radio', { name: 'Soy mayor de edad' });
  await adult.focus();
  await press('ArrowDown');
  await expect(page.getByRole('radio', { name: 'Soy menor de edad' })).toBeChecked();
  await press('Tab', 'Space');
  await expect(page.getByRole('checkbox', { name: 'Autorizo a Tavlo' })).not.toBeChecked();

  await page.getByLabel('Ingresa tu PIN').focus();
  await page.keyboard.type('4071');
  await expect(page.getByLabel('Ingresa tu PIN')).toHaveValue('4071');
});

test('the calendar offers no day outside its bounds, and the back button leaves the date as it was', async ({
  page,
}) => {
  await page.goto('/kit');
  const birthDate = page.getByRole('combobox', { name: 'Fecha de nacimiento' });
  const title = page.getByRole('button', { name: 'Elegir mes y año' });
  const ok = page.getByRole('button', { name: 'Ok' });
  const choose2008 = async () => {
    await title.click();
    await page.locator('ion-picker-column-option', { hasText: '2008' }).click();
    // The first tap only leads from the years back to the days.
    await ok.click();
    await expect(page.getByRole('button', { name: '11 de marzo' })).toBeDisabled();
  };
  await birthDate.click();
  // Two quick taps: the next month is still on its way when the wheels cover it.
  await page.locator('ion-datetime.datetime-ready').evaluate(({ shadowRoot }) => {
    for (const button of ['[part~=next-button]', '.calendar-month-year-toggle']) {
      shadowRoot!.querySelector<HTMLElement>(button)!.click();
    }
  });
  await ok.click();
  await expect(title).toHaveText(/marzo|abril/);
  await choose2008();
  await page.evaluate(() => window.device!.back());
  await expect(page.locator('ion-datetime')).toHaveCount(0);
  await expect(birthDate).toHaveText('14/mar/1996');

  await birthDate.click();
  await choose2008();
  await ok.click();
  await expect(birthDate).toHaveText('10/mar/2008');
});

test('two quick taps leave a list open, and it finds a name without its accents', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await page.goto('/kit');
  await page.locator('#KitCountry').dblclick();
  await page.locator('#ModalSelectInputSearch').fill('peru ');
  await page.getByRole('button', { name: 'Perú' }).click();
  await expect(page.getByRole('combobox', { name: 'País' }).getByAltText('Perú')).toBeVisible();
});

test('the PIN keyboard lets a wrong PIN be corrected, and gives none that could not be checked', async ({
  page,
  sandbox,
}) => {
  const keyboard = page.locator('app-pinkeyboard');
  const ask = () => page.getByRole('button', { name: 'PIN de la cuenta' }).click();
  await startSignedIn(page, sandbox, '/kit');

  await ask();
  await typePin(keyboard, '1111');
  await page.getByRole('button', { name: 'Volver a intentarlo' }).click();
  await expect(keyboard.locator('i.bg-brand')).toHaveCount(0);
  await typePin(keyboard);
  await expect(page.getByText('PIN de la cuenta: 1234')).toBeVisible();
  const checks = sandbox.calls.filter(({ path }) => path === 'debitcards/verifytavlopin');
  expect(checks.map(({ body }) => body)).toEqual([
    { phone_number: '573001234567', pin: '1111' },
    { phone_number: '573001234567', pin: '1234' },
  ]);

  for (const answer of [{ lost: 'before' }, { answer: refuse(500, 'X', 'x') }] as const) {
    sandbox.next('debitcards/verifytavlopin', answer);
    await ask();
    await typePin(keyboard);
    await page.getByRole('alertdialog').getByRole('button', { name: 'volver' }).click();
    await expect(page.getByText('PIN de la cuenta: sin PIN')).toBeVisible();
  }
});

test('the focus is seen from the keyboard on, not around what was tapped', async ({ page }) => {
  await page.goto('/kit');
  const button = page.getByRole('button', { name: 'CONTINUAR' }).first();
  await button.click();
  // An iPhone gives it the focus only afterwards, and takes that for the keyboard's.
  await button.evaluate((element) => {
    element.blur();
    element.focus({ focusVisible: true });
  });
  await expect(button).toHaveCSS('outline-style', 'none');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(button).toHaveCSS('outline-style', 'solid');
});

test('small text makes no field so small that an iPhone enlarges the page there', async ({ page }) => {
  await page.goto('/kit');
  await page.getByRole('button', { name: 'Alerta con campos' }).click();
  await page.locator('ion-alert input').first().waitFor();
  await page.evaluate(() => document.documentElement.style.setProperty('--text-size', '82%'));
  const sizes = await page
    .locator('input:not([type=radio], [type=checkbox])')
    .evaluateAll((fields) => fields.map((one) => parseFloat(getComputedStyle(one).fontSize)));
  expect(sizes.filter((size) => size < 16)).toEqual([]);
});
