/*
 * Registers pictures of loans, from the introduction and the calculator to paying and the finished
 * ones. The helpers build on each other: the list leads to the calculator, the simulation, the
 * terms and the application, and also to a single loan, its payment and its history. Each helper
 * ends by waiting for a text of the page it reaches, except the introduction and the application,
 * whose callers do the waiting. Changes to the sandbox's first customer, and answers queued for
 * the next request, come before the page that would read them is opened.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { slideTo } from '../scroll.ts';
import { openSignedIn, startSignedIn } from '../signed-in.ts';
import { pictures, unroll } from './gallery.ts';

/**
 * Passed in the address for the partner's view of a loan, apart from the two colours that
 * openOfPartner keeps in storage.
 */
const PARTNER_PALETTE = {
  bgBox: '#F9FAF9',
  textBox: '#001B24',
  btnBg: '#DE0A2B',
  btnTxt: '#FBFBFB',
  dark: '#EB262C',
};
const HOME = '/dashboard-menu/home';

/**
 * Alters the sandbox's first customer in place, so it has to run before a page asks for the loans.
 */
const withoutLoans = ({ world }: Sandbox) => (world.customers[0]!.loans = []);

async function openList(page: Page, sandbox: Sandbox): Promise<void> {
  await openSignedIn(page, sandbox, `${HOME}/credit-list`);
  await page.getByText('Mis préstamos').waitFor();
}

/** By the menu, as who has never borrowed. */
async function openIntroduction(page: Page, sandbox: Sandbox): Promise<void> {
  withoutLoans(sandbox);
  await startSignedIn(page, sandbox);
  await page.locator('#HomeDivMenu').click();
  await page.locator('#MenuDivLoans').click();
}

/**
 * The wait matters to simulate: the button that opens the calculator and the one that submits it
 * carry the same label, and a press made too early could land on the first.
 */
async function openCalculator(page: Page, sandbox: Sandbox): Promise<void> {
  await openList(page, sandbox);
  await page.getByRole('button', { name: 'Simular préstamo' }).click();
  await page.getByLabel('En cuántas cuotas').waitFor();
}

async function simulate(page: Page, sandbox: Sandbox): Promise<void> {
  await openCalculator(page, sandbox);
  // The amount goes in as bare digits, 1200000 for $1.200.000, and the instalments are picked from
  // a list that opens on pressing the field.
  await page.getByLabel('¿Cuánto necesitas?').fill('1200000');
  await page.getByLabel('En cuántas cuotas').click();
  await page.getByRole('button', { name: '12 cuotas' }).click();
  await page.getByRole('button', { name: 'Simular préstamo' }).click();
  await page.getByText('TOTAL A PAGAR:').waitFor();
}

async function openTerms(page: Page, sandbox: Sandbox): Promise<void> {
  await simulate(page, sandbox);
  await page.getByRole('button', { name: 'Solicitar préstamo' }).click();
  await page.getByText('He leído y acepto los términos').waitFor();
}

/**
 * The prefilter decides how the application ends: in the pictures below 1 leads to the advice and
 * 3 to the rejection. There is no wait at the end because the outcomes share no text.
 */
async function apply(page: Page, sandbox: Sandbox, prefilter: 0 | 1 | 3): Promise<void> {
  // Set before signing in, so that the whole visit sees one value.
  sandbox.world.customers[0]!.lender.prefilter = prefilter;
  await openTerms(page, sandbox);
  // all() doesn't wait for elements to appear; it takes those present at that moment. It relies on
  // openTerms having waited for the text of the terms, otherwise the loop could run over no boxes
  // at all.
  for (const box of await page.getByRole('checkbox').all()) await box.check();
  await page.getByRole('button', { name: 'Solicitar préstamo' }).click();
}

/**
 * The name may be any part of the item's text, but it has to fit a single item in the list, or the
 * click fails for matching several.
 */
async function openLoan(page: Page, sandbox: Sandbox, name: string): Promise<void> {
  await openList(page, sandbox);
  await page.locator('app-credit-item', { hasText: name }).getByText('Ver detalle').click();
  await page.getByText('Saldo pendiente').waitFor();
}

async function openPayment(page: Page, sandbox: Sandbox, name: string): Promise<void> {
  await openList(page, sandbox);
  await page.locator('app-credit-item', { hasText: name }).getByRole('button', { name: 'Pagar' }).click();
  await page.getByText('Pago total préstamo').waitFor();
}

async function openPayments(page: Page, sandbox: Sandbox, name: string): Promise<void> {
  await openLoan(page, sandbox, name);
  await page.getByText('Historial de pagos realizados').click();
  await page.getByText('Resumen de tus pagos').waitFor();
}

async function openFinished(page: Page, sandbox: Sandbox): Promise<void> {
  await openList(page, sandbox);
  await page.getByRole('tab', { name: 'Historial' }).click();
  // Several finished loans may be listed, and first() takes the top one, whichever it is.
  await page.getByText('Ver detalle').first().click();
  await page.getByText('Resumen de tu préstamo').waitFor();
}

/** What was looked at last becomes one of a partner's programme. */
async function openOfPartner(page: Page, path: string): Promise<void> {
  // Written while the application is running, after a loan has been opened, so the caller must
  // have opened the loan first. An init script would come too early for that.
  await page.evaluate(() =>
    localStorage.setItem(
      'CapacitorStorage.community',
      JSON.stringify({ first_color: '#7a2e8f', second_color: '#ffffff' }),
    ),
  );
  // Moves within the running application. The address is passed as an argument, since the function
  // runs in the browser and can't read the constants here.
  await page.evaluate((address) => window.device.go(address), `${HOME}/${path}`);
}

pictures('loans', {
  list: openList,
  'list, whole': async (page, sandbox) => {
    await openList(page, sandbox);
    await page.getByText('Vitrina').waitFor();
    // The second page comes when the first has been seen.
    await unroll(page);
    // This loan stands on the second page, so seeing it proves that the page has arrived. The list
    // is longer by then and has to be unrolled once more.
    await page.getByText('Viaje a Leticia').waitFor();
    await unroll(page);
  },
  'list, finished': async (page, sandbox) => {
    await openList(page, sandbox);
    await page.getByRole('tab', { name: 'Historial' }).click();
  },
  'list, empty': async (page, sandbox) => {
    withoutLoans(sandbox);
    await openList(page, sandbox);
  },
  introduction: async (page, sandbox) => {
    await openIntroduction(page, sandbox);
    await page.getByText('$2.000.000').waitFor();
  },
  'introduction, requirements': async (page, sandbox) => {
    await openIntroduction(page, sandbox);
    await page.getByText('$2.000.000').waitFor();
    // The wait for the amount comes first in these entries, so that the slides are filled before
    // they are moved.
    await slideTo(page, 1);
  },
  'introduction, steps': async (page, sandbox) => {
    await openIntroduction(page, sandbox);
    await page.getByText('$2.000.000').waitFor();
    await slideTo(page, 2);
  },
  'not available': async (page, sandbox) => {
    sandbox.world.customers[0]!.lender.isAvailable = false;
    await openIntroduction(page, sandbox);
    await page.getByText('Aún no cuentas').waitFor();
  },
  calculator: openCalculator,
  'calculator, too little': async (page, sandbox) => {
    await openCalculator(page, sandbox);
    // The button isn't pressed: whatever the page says about 45000 comes from filling the field
    // alone. The limits in the next entry are tested by submitting.
    await page.getByLabel('¿Cuánto necesitas?').fill('45000');
  },
  'calculator, beyond the limits': async (page, sandbox) => {
    await openCalculator(page, sandbox);
    await page.getByLabel('¿Cuánto necesitas?').fill('9000000');
    await page.getByLabel('En cuántas cuotas').click();
    await page.getByRole('button', { name: '24 cuotas' }).click();
    await page.getByRole('button', { name: 'Simular préstamo' }).click();
    await page.getByText('sobrepasa los límites').waitFor();
  },
  'calculator, failed': async (page, sandbox) => {
    // Loses the request for the terms, which the calculator makes on opening. The entry can't use
    // openCalculator, because that waits for a field which doesn't come when the terms are
    // missing.
    sandbox.next('loans/termsByProduct', { lost: 'before' });
    await openList(page, sandbox);
    await page.getByRole('button', { name: 'Simular préstamo' }).click();
    await page.getByRole('button', { name: 'Volver a intentar' }).waitFor();
  },
  simulation: simulate,
  'simulation, whole': async (page, sandbox) => {
    await simulate(page, sandbox);
    await unroll(page);
  },
  'simulation, without guarantee': async (page, sandbox) => {
    await simulate(page, sandbox);
    // Playwright's uncheck fails if the box is still ticked afterwards, so the box must be cleared
    // even though a notice appears.
    await page.getByRole('checkbox', { name: 'Garantía' }).uncheck();
    await page.getByText('¡Espera!').waitFor();
  },
  terms: openTerms,
  'terms, whole': async (page, sandbox) => {
    await openTerms(page, sandbox);
    await unroll(page);
  },
  advice: async (page, sandbox) => {
    await apply(page, sandbox, 1);
    await page.getByText('Te falta poco').waitFor();
  },
  rejected: async (page, sandbox) => {
    await apply(page, sandbox, 3);
    await page.getByText('Algo ha salido mal').waitFor();
  },
  'rejected, tips': async (page, sandbox) => {
    await apply(page, sandbox, 3);
    await page.getByText('Consejos para').click();
    await page.getByText('Sigue estos consejos').waitFor();
  },
  loan: (page, sandbox) => openLoan(page, sandbox, 'Vitrina'),
  'loan, whole': async (page, sandbox) => {
    await openLoan(page, sandbox, 'Vitrina');
    await unroll(page);
  },
  'loan, late': async (page, sandbox) => {
    await openLoan(page, sandbox, 'Computador');
    await unroll(page);
  },
  'loan, report': async (page, sandbox) => {
    await openLoan(page, sandbox, 'Vitrina');
    await page.getByText('Solicitar reporte').click();
    await page.getByText('Reporte enviado').waitFor();
  },
  'loan, of a partner': async (page, sandbox) => {
    await openLoan(page, sandbox, 'Computador');
    const palette = JSON.stringify(PARTNER_PALETTE);
    // The palette has to be encoded: its colours begin with #, which would otherwise end the query
    // and start the fragment. Encoded, #F9FAF9 travels inside the JSON as %23F9FAF9.
    await openOfPartner(page, `credit-detail?isRirur=true&palette=${encodeURIComponent(palette)}`);
    // The costs are offered in the ordinary view and not in the partner's, so their going shows
    // that the new view has replaced the old one.
    await page.getByText('Descripción de costos').waitFor({ state: 'detached' });
    await unroll(page);
  },
  'payment, of a partner': async (page, sandbox) => {
    await openLoan(page, sandbox, 'Computador');
    await openOfPartner(page, 'credit-pay');
    await page.getByText('Saldo en mora').click();
  },
  costs: async (page, sandbox) => {
    await openLoan(page, sandbox, 'Computador');
    await page.getByText('Descripción de costos').click();
    await page.getByText('TOTAL A PAGAR:').waitFor();
    await unroll(page);
  },
  payment: async (page, sandbox) => {
    await openPayment(page, sandbox, 'Vitrina');
    await page.getByText('Próxima cuota').click();
  },
  'payment, late': (page, sandbox) => openPayment(page, sandbox, 'Computador'),
  payments: async (page, sandbox) => {
    await openPayments(page, sandbox, 'Vitrina');
    await page.getByRole('button', { name: 'Detalle de pago' }).first().click();
  },
  'payments, empty': async (page, sandbox) => {
    await openList(page, sandbox);
    // The loan wanted next is on the second page of the list, so it isn't there to press until the
    // list has been unrolled.
    await unroll(page);
    await page.locator('app-credit-item', { hasText: 'Leticia' }).getByText('Ver detalle').click();
    await page.getByText('Historial de pagos realizados').click();
    await page.getByText('Aún no has realizado').waitFor();
  },
  finished: async (page, sandbox) => {
    await openFinished(page, sandbox);
    await unroll(page);
  },
  'finished, rate': async (page, sandbox) => {
    await openFinished(page, sandbox);
    await page.getByRole('button', { name: 'Ayuda: Intereses' }).click();
    await page.getByText('Tasa máxima').waitFor();
  },
  'finished, charges': async (page, sandbox) => {
    await openFinished(page, sandbox);
    await page.getByRole('button', { name: 'Ayuda: Cargos' }).click();
    await page.getByText('¿Que son los cargos').waitFor();
  },
});
