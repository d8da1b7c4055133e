import type { Page } from '@playwright/test';
import { address } from '../address.ts';
import { openSignedIn } from '../signed-in.ts';
import { pictures, unroll } from './gallery.ts';

const HOME = '/dashboard-menu/home';
const goal = (goal_id: number) => address(`${HOME}/goal/goal-detail`, { goal_id, action: 'detail' });
const community = {
  vault_id: 21,
  type_vault: 3,
  name_vault: 'Fondo Manos Unidas',
  logo: '/assets/images/comunidades/comunidad-home.png',
  first_color: '#7a2e8f',
  second_color: '#ffffff',
};
const IN_COMMUNITY = address(`${HOME}/goal-list-community`, { community });
const inCommunity = (goal_id: number) =>
  address(`${HOME}/goal-detail-community`, { goal_id, community, type_vault: 'community' });
const openOptions = async (page: Page, option: string) => {
  await page.getByRole('button', { name: 'Mover el dinero' }).click();
  await page.getByRole('button', { name: option }).click();
};

pictures('savings', {
  introduction: (page, sandbox) => openSignedIn(page, sandbox, `${HOME}/goal?action=create`),
  goals: async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/goal-list`);
    await page.getByText('Bicicleta').waitFor();
  },
  'goals, whole': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/goal-list`);
    await page.getByText('Bicicleta').waitFor();
    await unroll(page);
  },
  'goals, none': async (page, sandbox) => {
    sandbox.world.customers[0].goals = [];
    await openSignedIn(page, sandbox, `${HOME}/goal-list`);
    await page.getByText('No tienes metas por').waitFor();
    await unroll(page);
  },
  goal: async (page, sandbox) => {
    await openSignedIn(page, sandbox, goal(31));
    await page.getByText('Progreso').waitFor();
  },
  'goal, options': async (page, sandbox) => {
    await openSignedIn(page, sandbox, goal(31));
    await page.getByRole('button', { name: 'Mover el dinero' }).click();
    await page.getByRole('button', { name: 'Sacar' }).last().waitFor();
  },
  'goal, money in': async (page, sandbox) => {
    await openSignedIn(page, sandbox, goal(31));
    await openOptions(page, 'Dinero desde');
    await page.locator('#PadBtnFive').click();
  },
  'goal, money out': async (page, sandbox) => {
    await openSignedIn(page, sandbox, goal(31));
    await openOptions(page, 'Dinero a tu');
    await page.locator('#PadBtnFive').waitFor();
  },
  'goal, expired': async (page, sandbox) => {
    await openSignedIn(page, sandbox, goal(34));
    await page.getByText('PARECE QUE').waitFor();
  },
  'goal, reached': async (page, sandbox) => {
    await openSignedIn(page, sandbox, goal(32));
    await page.getByText('FELICITACIONES').waitFor();
  },
  'goal, product reached': async (page, sandbox) => {
    await openSignedIn(page, sandbox, goal(41));
    await page.getByText('FELICITACIONES').waitFor();
  },
  'community goals': async (page, sandbox) => {
    await openSignedIn(page, sandbox, IN_COMMUNITY);
    await page.getByText('Curso de inglés').waitFor();
    await unroll(page);
  },
  'community goal, shared': async (page, sandbox) => {
    await openSignedIn(page, sandbox, inCommunity(42));
    await page.getByText('Progreso').waitFor();
  },
  'community goal, changed': async (page, sandbox) => {
    await openSignedIn(page, sandbox, inCommunity(42));
    await page.getByRole('button', { name: 'Editar' }).click();
    await page.getByText('Cursos').last().waitFor();
    await unroll(page);
  },
  'community goal, reached': async (page, sandbox) => {
    await openSignedIn(page, sandbox, inCommunity(41));
    await page.getByText('FELICITACIONES').waitFor();
  },
  'community goal, costs': async (page, sandbox) => {
    const goal = { value: 500_000, balance: 400_000, savings_value: 20 };
    const given = { community, goal, id_address: '1' };
    await openSignedIn(page, sandbox, address(`${HOME}/goal-list-community/goal-costs`, given));
    await page.getByText('RESUMEN').waitFor();
  },
  'goals, failed': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/goal?action=create`);
    sandbox.next('pockets/getgoalsactivedsaved', { lost: 'before' });
    await page.evaluate((path) => window.device.go(path), IN_COMMUNITY);
    await page.getByText('No pudimos').waitFor();
  },
  history: async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/goal-list-community/goal-history`);
    await page.getByText('Guitarra').waitFor();
  },
  'goal, too much': async (page, sandbox) => {
    await openSignedIn(page, sandbox, goal(31));
    await openOptions(page, 'Dinero a tu');
    for (let digit = 0; digit < 6; digit++) await page.locator('#PadBtnNine').click();
    await page.locator('#PadBtnCheck').click();
    await page.locator('app-alert').waitFor();
  },
  'goal, not loaded': async (page, sandbox) => {
    sandbox.next('pockets/getgoaldetails', { lost: 'before' });
    await openSignedIn(page, sandbox, goal(31));
    await page.getByText('No pudimos').waitFor();
  },
  'change a goal': async (page, sandbox) => {
    await openSignedIn(page, sandbox, goal(31));
    await page.getByRole('button', { name: 'Editar' }).click();
    await page.getByText('Ciclismo').last().waitFor();
    await unroll(page);
  },
  'new goal': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/goal-create-edit-community?action=create`);
    await page.getByLabel('Valor').fill('2640000');
    await unroll(page);
  },
  'new goal, category': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/goal-create-edit-community?action=create`);
    await page.getByLabel('Categoría', { exact: true }).click();
    await page.getByText('Viajes').waitFor();
  },
});
