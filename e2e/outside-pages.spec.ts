import type { FrameLocator, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { pressBack } from './back-button.ts';
import { register } from './registration.ts';
import { openSignedIn } from './signed-in.ts';
import { expect, test } from './test.ts';

/** The bank of a top-up, in the newest of its windows. */
async function openBank(page: Page, sandbox: Sandbox): Promise<FrameLocator> {
  const [laura] = sandbox.world.customers;
  await openSignedIn(page, sandbox, '/dashboard-menu/home');
  await page.evaluate(() => window.device.open('tavlo://pse'));
  await page.getByText(laura.vaults[0]!.name).click();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  const bank = page.frameLocator('iframe >> nth=-1');
  await bank.getByLabel('¿Cuánto quieres recargar?').waitFor();
  return bank;
}

/** What a customer brings to its end outside. */
const ERRANDS: Record<string, (page: Page, sandbox: Sandbox) => Promise<string[]>> = {
  'a top-up': async (page, sandbox) => {
    const bank = await openBank(page, sandbox);
    await bank.getByLabel('¿Cuánto quieres recargar?').fill('50000');
    return ['Continuar', 'Aprobar', 'Volver al comercio'];
  },
  'a registration': async (page, sandbox) => {
    sandbox.world.customers[0].crypto.isKnown = true;
    await openSignedIn(page, sandbox, '/dashboard-menu/home/mundo-cripto');
    await page.getByRole('button', { name: 'Ir a Banexcoin' }).click();
    return ['Enviar mis datos', 'Terminar'];
  },
};

for (const [name, begin] of Object.entries(ERRANDS))
  test(`${name} that ends after the session closes its page and leads nowhere`, async ({ page, sandbox }) => {
    await page.clock.install();
    const steps = await begin(page, sandbox);
    const outside = page.frameLocator('iframe');
    await outside.getByRole('button', { name: steps[0]!, exact: true }).waitFor();
    await page.evaluate(() => window.device.background());
    await page.clock.runFor('05:00');
    await page.evaluate(() => window.device.foreground());
    await page.clock.runFor(1000);
    await expect(page).toHaveURL('/disconnected?isExpired=true');
    for (const step of steps) await outside.getByRole('button', { name: step, exact: true }).click();
    await expect(page.locator('iframe')).toHaveCount(0);
    await page.clock.runFor(1000);
    await expect(page).toHaveURL('/disconnected?isExpired=true');
  });

test.describe('on Android', () => {
  test.use({ phone: { platform: 'android' } });

  test('a bank that goes on in a window of its own leads back to the application', async ({
    page,
    sandbox,
  }) => {
    const bank = await openBank(page, sandbox);
    await bank.locator('body').evaluate(() => void window.open(location.href));
    await expect(page.locator('iframe')).toHaveCount(2);
    await bank.getByLabel('¿Cuánto quieres recargar?').fill('50000');
    await bank.getByRole('button', { name: 'Continuar' }).click();
    await bank.getByRole('button', { name: 'Aprobar' }).waitFor();
    // One page back, not out of the payment.
    await pressBack(page);
    await bank.getByRole('button', { name: 'Aprobar' }).click();
    await bank.getByRole('button', { name: 'Volver al comercio' }).click();
    await expect(page.locator('iframe')).toHaveCount(0);
    await expect(page).toHaveURL('/dashboard-menu/home');
  });

  test('documents open in another application', async ({ page, sandbox }) => {
    const bank = await openBank(page, sandbox);
    await bank
      .locator('h1')
      .evaluate((title) => (title.innerHTML = '<a href="/comprobante.pdf">Comprobante</a>'));
    await bank.getByText('Comprobante').click();
    await pressBack(page);

    sandbox.next('cripto/banexcoin/getTermsConditions', {
      answer: Response.json({ agreements: [], terms_and_conditions: '/terminos.pdf', important_things: '' }),
    });
    await page.evaluate(() => window.device.go('/dashboard-menu/home/mundo-cripto/terms-conditions'));
    await page.locator('button.underline').click();
    const opened = () => page.evaluate(() => window.device.opened);
    await expect.poll(opened).toEqual(['http://localhost/comprobante.pdf', 'http://localhost/terminos.pdf']);
  });

  test('tells that the identity check did not load, and shows nothing else', async ({ page }) => {
    const steps = register(page);
    await steps.phone();
    await steps.code();
    await steps.email();
    await steps.identity('Salir sin terminar');
    await expect(page.locator('iframe, ion-loading')).toHaveCount(0);
    await page.evaluate(() => void (window.device.offline = true));
    await page.locator('#RedirectScanDocBtn').click();
    await expect(page.getByText('No pudimos abrir la página')).toBeVisible();
    await expect(page.locator('iframe')).toHaveCount(0);
  });
});

test.describe('on an iPhone', () => {
  test.use({ phone: { platform: 'ios' } });

  test('a bank whose own window closes itself leaves nothing in front', async ({ page, sandbox }) => {
    const bank = await openBank(page, sandbox);
    await bank.locator('body').evaluate(() => void window.open(location.href));
    await expect(page.locator('iframe')).toHaveCount(2);
    await page.evaluate(() => {
      const [first, second] = window.device.pages;
      second!.close();
      first!.post({ finished: true });
    });
    await expect(page.locator('iframe')).toHaveCount(0);
    await expect(page).toHaveURL('/dashboard-menu/home');
  });

  test('the bank opens an application of its own', async ({ page, sandbox }) => {
    await openBank(page, sandbox);
    await page.evaluate(() => window.device.pages[0]!.follow('banco://pago'));
    await expect.poll(() => page.evaluate(() => window.device.opened)).toEqual(['banco://pago']);
  });

  test('the identity check is shown also where the phone does not tell that it has loaded', async ({
    page,
  }) => {
    await page.clock.install();
    const steps = register(page);
    await steps.phone();
    await steps.code();
    await steps.email();
    await page.route('**/outside/identidad**', () => undefined);
    await page.locator('#RedirectScanDocBtn').click();
    await page.locator('iframe').waitFor({ state: 'attached' });
    await page.clock.runFor('01:00');
    await page.getByText('Cerrar', { exact: true }).click();
    await expect(page.locator('iframe, ion-loading')).toHaveCount(0);
  });

  test('an identity check that leads back as soon as it is there leaves nothing in front', async ({
    page,
  }) => {
    await page.addInitScript(() =>
      addEventListener('load', () => {
        if (!location.pathname.endsWith('/identidad')) return;
        for (const button of document.querySelectorAll('button'))
          if (button.textContent === 'Aprobar') button.click();
      }),
    );
    const steps = register(page);
    await steps.phone();
    await steps.code();
    await steps.email();
    await page.locator('#RedirectScanDocBtn').click();
    await expect(page.getByRole('heading', { name: 'Confirma la información' })).toBeVisible();
    await expect(page.locator('iframe')).toHaveCount(0);
  });

  test('a page that does not load says so, and can be tried again', async ({ page }) => {
    const steps = register(page);
    await steps.phone();
    await steps.code();
    const setOffline = (offline: boolean) =>
      page.evaluate((is) => void (window.device.offline = is), offline);
    /** The application runs its words there. */
    const tryAgain = async () => {
      const script = await page.waitForFunction(() => window.device.pages[0]?.scripts[0]);
      await page
        .frames()
        .at(-1)!
        .evaluate((await script.jsonValue())!);
      await setOffline(false);
      await page.frameLocator('iframe').getByRole('link', { name: 'Volver a intentar' }).click();
    };
    await page.getByText('Soy mayor de edad').waitFor();
    await setOffline(true);
    await page.getByRole('button', { name: 'Política de Privacidad' }).click();
    await tryAgain();
    const outside = page.frameLocator('iframe');
    await expect(outside.getByRole('heading')).toHaveText('Política de tratamiento de datos personales');
    await page.getByText('Cerrar', { exact: true }).click();

    // Nor is the identity check lost, which is to come once it has loaded.
    await steps.email();
    await steps.identity('Salir sin terminar');
    await expect(page.locator('iframe, ion-loading')).toHaveCount(0);
    await setOffline(true);
    await page.locator('#RedirectScanDocBtn').click();
    await tryAgain();
    await outside.getByText('Aprobar').click();
    await expect(page.getByRole('heading', { name: 'Confirma la información' })).toBeVisible();
  });
});
