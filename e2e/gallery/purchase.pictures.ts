import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { typePin } from '../keypads.ts';
import { openSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures } from './gallery.ts';

const community = { vault_id: 21, type_vault: 3, name_vault: 'Fondo Manos Unidas' };

async function askDelivery(page: Page, sandbox: Sandbox, goal_id = 41): Promise<void> {
  const goal = address('/dashboard-menu/home/goal-detail-community', { goal_id, community });
  await openSignedIn(page, sandbox, goal);
  await page.getByRole('button', { name: 'COMPRAR YA' }).click();
  await page.locator('app-choice-cards label').last().waitFor();
}

async function askCosts(page: Page, sandbox: Sandbox): Promise<void> {
  await askDelivery(page, sandbox);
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
  delivery: async (page, sandbox) => {
    await askDelivery(page, sandbox);
    await page.getByText('Casa', { exact: true }).click();
  },
  'delivery, new address': async (page, sandbox) => {
    await askDelivery(page, sandbox);
    await page.getByRole('button', { name: 'Elegir una nueva' }).click();
    await page.getByLabel('Nombre personalizado de esta').fill('Casa-2');
  },
  'delivery by e-mail': async (page, sandbox) => {
    sandbox.world.customers[0].goals.find(({ id }) => id === 42)!.balance = 400_000;
    await askDelivery(page, sandbox, 42);
  },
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
