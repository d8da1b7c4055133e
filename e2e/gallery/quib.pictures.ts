import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { typePin } from '../keypads.ts';
import { openSignedIn } from '../signed-in.ts';
import { answer, refuse } from '../test.ts';
import { pictures, unroll } from './gallery.ts';

const HOME = '/dashboard-menu/home';

async function openQuib(page: Page, sandbox: Sandbox): Promise<void> {
  await page.addInitScript(() => localStorage.setItem('disabledQuibWelcome', 'true'));
  await openSignedIn(page, sandbox, `${HOME}/quib`);
  await page.getByText('Ahorro del mes').waitFor();
}

async function openEditor(page: Page, sandbox: Sandbox): Promise<void> {
  await openQuib(page, sandbox);
  await page.getByRole('button', { name: 'Cambiar mi marrano' }).click();
  await page.getByRole('button', { name: 'Gafas' }).waitFor();
}

async function openRewards(page: Page, sandbox: Sandbox): Promise<void> {
  await openSignedIn(page, sandbox, `${HOME}/quib/quib-redem`);
  await page.getByText('Bono de cine').waitFor();
}

async function redeem(page: Page, sandbox: Sandbox, reward: string, pin = '1234'): Promise<void> {
  await openRewards(page, sandbox);
  await page.getByText(reward).click();
  await page.getByText('Ingresa tu PIN').waitFor();
  await typePin(page, pin);
}

pictures('quib', {
  piggy: openQuib,
  'piggy, whole': async (page, sandbox) => {
    await openQuib(page, sandbox);
    await unroll(page);
  },
  'piggy, no missions': async (page, sandbox) => {
    sandbox.next('quib/getUserMissions', { answer: answer([]) });
    await page.addInitScript(() => localStorage.setItem('disabledQuibWelcome', 'true'));
    await openSignedIn(page, sandbox, `${HOME}/quib`);
    await page.getByText('Misiones').waitFor();
  },
  welcome: (page, sandbox) => openSignedIn(page, sandbox, `${HOME}/quib`),
  editor: openEditor,
  'editor, head': async (page, sandbox) => {
    await openEditor(page, sandbox);
    await page.getByRole('button', { name: 'Accesorios de cabeza' }).click();
    await page.locator('app-custom [aria-pressed=false]').first().click();
    await page.locator('app-custom [aria-pressed=true]').waitFor();
  },
  'editor, costume': async (page, sandbox) => {
    await openEditor(page, sandbox);
    await page.getByRole('button', { name: 'Disfraces' }).click();
    await page.locator('app-custom [aria-pressed=false]').last().click();
    await page.locator('app-custom [aria-pressed=true]').waitFor();
  },
  rewards: openRewards,
  'rewards, details': async (page, sandbox) => {
    await openRewards(page, sandbox);
    await page.getByText('Bono de cine').click();
    await page.getByText('Detalles de tu premio').waitFor();
  },
  'rewards, pin': async (page, sandbox) => {
    await openRewards(page, sandbox);
    await page.getByText('Sombrero vueltiao').click();
    await page.getByText('Ingresa tu PIN').waitFor();
  },
  'rewards, wrong pin': async (page, sandbox) => {
    await redeem(page, sandbox, 'Sombrero vueltiao', '4321');
    await page.locator('app-alert').waitFor();
  },
  'rewards, redeemed': async (page, sandbox) => {
    await redeem(page, sandbox, 'Sombrero vueltiao');
    await page.getByText('Redención Exitosa').waitFor();
  },
  invitation: async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/shared-social`);
    await page.locator('#SharedSocialDivCode').waitFor();
  },
  'invitation, whole': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/shared-social`);
    await page.locator('#SharedSocialDivCode').waitFor();
    await unroll(page);
  },
  'invitation, failed': async (page, sandbox) => {
    sandbox.next('prizes/referal/getReferalCode', { answer: refuse(500, 'X', 'x') });
    await openSignedIn(page, sandbox, `${HOME}/shared-social`);
    await page.getByText('No pudimos').waitFor();
  },
});
