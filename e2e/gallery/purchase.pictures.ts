import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { typePin } from '../keypads.ts';
import { openSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures } from './gallery.ts';

const community = { vault_id: 21, type_vault: 3, name_vault: 'Fondo Manos Unidas' };
const goal = address('/dashboard-menu/home/goal-detail-community', { goal_id: 41, community });

async function askCosts(page: Page, sandbox: Sandbox): Promise<void> {
  await openSignedIn(page, sandbox, goal);
  await page.getByRole('button', { name: 'COMPRAR YA' }).click();
  await page.getByText('Casa', { exact: true }).click();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await page.locator('app-modal-costs').waitFor();
}

async function askPin(page: Page, sandbox: Sandbox): Promise<void> {
  await askCosts(page, sandbox);
  await page.locator('#CostsResumeBtnContinue').click();
  await page.locator('app-confirm-marketplace').waitFor();
}

pictures('purchase', {
  costs: async (page, sandbox) => {
    await askCosts(page, sandbox);
    await page.locator('#CostsResumeBtnContinue:enabled').waitFor();
  },
  'costs, too high': async (page, sandbox) => {
    sandbox.world.customers[0].balance = 100;
    await askCosts(page, sandbox);
    await page.locator('#CostsResumePNotCredit').waitFor();
  },
  'costs, first tax': async (page, sandbox) => {
    sandbox.world.customers[0].knowsTax = false;
    await askCosts(page, sandbox);
    await page.locator('ion-alert').waitFor();
  },
  'costs, failed': async (page, sandbox) => {
    sandbox.next('cash/get_costs', { answer: refuse(409, 'X', 'Sin costos|Intenta más tarde.') });
    await askCosts(page, sandbox);
    await page.locator('ion-alert').waitFor();
  },
  pin: askPin,
  'pin, wrong': async (page, sandbox) => {
    await askPin(page, sandbox);
    await typePin(page, '4321');
    await page.locator('ion-alert').waitFor();
  },
  receipt: async (page, sandbox) => {
    await askPin(page, sandbox);
    await typePin(page);
    await page.locator('app-voucher-v2').waitFor();
  },
});
