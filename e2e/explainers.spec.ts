import { pressBack } from './back-button.ts';
import { knownByFinger } from './signed-in.ts';
import { expect, test } from './test.ts';

const all = <State>(state: State) => ({ location: state, camera: state, contacts: state, photos: state });
const ask = all('prompt' as const);
const open = { Ubicación: 'ACTIVAR EL GPS', Cámara: 'CONTINUAR', Contactos: 'CONTINUAR', Fotos: 'CONTINUAR' };

for (const [platform, state, answer, name, result, opened] of [
  ['android', 'prompt', 'granted', 'Ubicación', 'true', []],
  // Android asks once more, and only then leaves it to the settings.
  ['android', 'prompt', 'denied', 'Ubicación', 'false', []],
  ['android', 'prompt-with-rationale', 'denied', 'Cámara', 'false', []],
  ['ios', 'prompt', 'denied', 'Contactos', 'false', ['settings']],
  ['ios', 'denied', 'denied', 'Fotos', 'false', ['settings']],
] as const) {
  test.describe(`${platform}, ${name}, ${state}: the customer answers ${answer}`, () => {
    test.use({ phone: { platform, answer, permissions: all(state) } });

    test('the explainer hands the answer on, and leads to the settings where it helps', async ({ page }) => {
      await page.goto('/kit');
      await page.getByRole('button', { name }).click();
      await page.locator('ion-modal').getByRole('button', { name: open[name] }).click();
      await expect(page.getByText(`${name}: ${result}`)).toBeVisible();
      expect(await page.evaluate(() => window.device.opened)).toEqual(opened);
    });
  });
}

test.describe('refused for good on Android', () => {
  test.use({
    phone: { platform: 'android', answer: 'denied', permissions: all('prompt-with-rationale' as const) },
  });

  test('a permission counts as soon as the customer comes back from the settings with it', async ({
    page,
  }) => {
    await page.goto('/kit');
    const contacts = page.getByRole('button', { name: 'Contactos' });
    const goOn = page.locator('ion-modal').getByRole('button', { name: 'CONTINUAR' });
    for (const [state, result] of [
      ['denied', 'false'],
      ['granted', 'true'],
    ] as const) {
      await contacts.click();
      await goOn.click();
      await expect.poll(() => page.evaluate(() => window.device.opened.splice(0))).toEqual(['settings']);
      await page.evaluate((now) => {
        window.device.permissions.contacts = now;
        window.device.foreground();
      }, state);
      await expect(page.getByText(`Contactos: ${result}`)).toBeVisible();
    }
  });
});

test.describe('on iOS', () => {
  test.use({ phone: { platform: 'ios', permissions: ask } });

  test('the system explains location, camera and photos itself', async ({ page }) => {
    await page.goto('/kit');
    for (const name of ['Ubicación', 'Cámara', 'Fotos']) {
      await page.getByRole('button', { name }).click();
      await expect(page.getByText(`${name}: true`)).toBeVisible();
    }
  });

  test('the policy opens over the explainer, which holds the back button', async ({ page }) => {
    await page.goto('/');
    await expect(page).toHaveURL(/onboarding/);
    await page.evaluate(() => window.device.go('/kit'));
    await page.getByRole('button', { name: 'Contactos' }).click();
    await page.getByRole('button', { name: 'politica-de-datos' }).click();
    await expect(page.frameLocator('iframe').getByRole('heading')).toBeVisible();
    await page.getByRole('button', { name: 'Cerrar' }).click();
    await pressBack(page);
    await page.locator('ion-modal').getByRole('button', { name: 'CONTINUAR' }).click();
    await expect(page.getByText('Contactos: true')).toBeVisible();
  });
});

test.describe('at the start on Android', () => {
  test.use({ phone: { platform: 'android', permissions: ask } });

  test('the position is explained once, also when a finger has opened a session meanwhile', async ({
    page,
    sandbox,
  }) => {
    await knownByFinger(page, sandbox);
    await page.goto('/');
    await expect(page.locator('app-dashboard')).toHaveCount(1);
    await page.getByRole('button', { name: 'ACTIVAR EL GPS' }).click();
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await expect.poll(() => page.evaluate(() => window.device.profile)).toHaveProperty('location');
    await expect.poll(() => sandbox.calls.map(({ path }) => path)).toContain('signup/savelocation');
  });
});
