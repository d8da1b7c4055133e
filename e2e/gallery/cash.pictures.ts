/*
 * Pictures the withdrawal of cash: the choice of a correspondent, its guide, the amount and the
 * code. The entries sign in directly on the page they need and click on from there; amountPage
 * holds the clicks shared by the two pictures of the amount field. Balance, withdrawal code and a
 * refused answer are put into the sandbox before signing in, so the first load meets them.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { typeDigits } from '../keypads.ts';
import { openSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures } from './gallery.ts';

const home = '/dashboard-menu/home';
const live = { code: '482913', amount: 200_000 };

async function amountPage(page: Page, sandbox: Sandbox): Promise<void> {
  await openSignedIn(page, sandbox, `${home}/retiro`);
  await page.getByRole('button', { name: 'Efecty' }).click();
  await page.getByRole('button', { name: 'COMENZAR' }).click();
  await page.locator('app-pocket-select label').first().click();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  // Matches as a part of the text, so a limit such as $1.200.000 satisfies it, but the limit of
  // the first pocket has to begin with the digit 1.
  await page.getByText('Máx. $1').waitFor();
}

pictures('cash', {
  correspondents: (page, sandbox) => openSignedIn(page, sandbox, `${home}/retiro`),
  'correspondents, failed': async (page, sandbox) => {
    sandbox.next('correspondents/correspondentsWithdrawal', { answer: refuse(500, 'X', 'x') });
    await openSignedIn(page, sandbox, `${home}/retiro`);
  },
  guide: async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${home}/retiro`);
    await page.getByRole('button', { name: 'Efecty' }).click();
    await page.getByText('IVA incluido').waitFor();
  },
  'guide for the cashier': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${home}/retiro`);
    await page.getByRole('button', { name: 'Efecty' }).click();
    await page.getByRole('button', { name: 'AQUÍ AYUDA' }).click();
    // The onboarding has to be gone from the document, not just hidden, before the picture is
    // taken.
    await page.locator('app-onboarding').waitFor({ state: 'detached' });
  },
  amount: async (page, sandbox) => {
    await amountPage(page, sandbox);
    await page.getByLabel('Valor a retirar').fill('200000');
  },
  'amount, too high': async (page, sandbox) => {
    await amountPage(page, sandbox);
    await page.getByLabel('Valor a retirar').fill('9000000');
  },
  'amount, no money for the costs': async (page, sandbox) => {
    sandbox.world.customers[0].balance = 500;
    await openSignedIn(page, sandbox, `${home}/retiro`);
    await page.getByRole('button', { name: 'Efecty' }).click();
    await page.getByRole('button', { name: 'COMENZAR' }).click();
    // Counts from 0, so this is the second pocket. amountPage cannot serve here: it takes the
    // first one and waits for a limit, while this way ends at the notice of missing money.
    await page.locator('app-pocket-select label').nth(1).click();
    await page.getByRole('button', { name: 'CONTINUAR' }).click();
    await page.locator('app-lacks-of-cash').waitFor();
  },
  code: async (page, sandbox) => {
    // 1371 seconds are 22 minutes and 51 seconds, counted from the run of this entry and not from
    // the loading of the module; live therefore holds no expiry.
    sandbox.world.customers[0].withdrawalCode = { ...live, until: Date.now() + 1371_000 };
    await openSignedIn(page, sandbox, `${home}/retiro/codigo-retiro`);
  },
  'code, cancelled': async (page, sandbox) => {
    sandbox.world.customers[0].withdrawalCode = { ...live, until: Date.now() + 1371_000 };
    await openSignedIn(page, sandbox, `${home}/retiro/codigo-retiro`);
    await page.getByRole('button', { name: 'CANCELAR RETIRO' }).click();
    await page.getByRole('alertdialog').waitFor();
  },
  'no code': (page, sandbox) => openSignedIn(page, sandbox, `${home}/retiro/codigo-retiro`),
  'code of a point': async (page, sandbox) => {
    await openSignedIn(
      page,
      sandbox,
      address(`${home}/money-response-transaction`, { reference: 'withdrawals' }),
    );
    await page.getByText('IVA incluido').waitFor();
    await typeDigits(page, '100');
  },
});
