import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { openSignedIn } from '../signed-in.ts';
import { pictures } from './gallery.ts';

const HOME = '/dashboard-menu/home';
const DIAGNOSIS = `${HOME}/community-list/community-details-active`;
const params = { cofre: { vault_id: 21, type_vault: 3 }, survey: { survey_id: 4 } };

async function openModule(page: Page, sandbox: Sandbox, title: string): Promise<void> {
  await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
  await page.getByRole('button', { name: title }).click();
  await page.getByRole('button', { name: 'EMPEZAR SECCIÓN' }).waitFor();
}

const answerOne = async (page: Page, sandbox: Sandbox, title: string) => {
  await openModule(page, sandbox, title);
  await page.getByRole('button', { name: 'EMPEZAR SECCIÓN' }).click();
  await page.getByRole('button', { name: 'Sí' }).click();
};

/** Everything answered with the first answer, as if yesterday. */
function answered({ world }: Sandbox): void {
  const questions = [100, 101, 102, 200, 201, 202, 300, 301];
  world.customers[0].diagnosis = {
    answers: Object.fromEntries(questions.map((id) => [id, 10 * id])),
    done: Date.now() - 86_400_000,
  };
}

pictures('partners', {
  'diagnosis, first': async (page, sandbox) => {
    await page.addInitScript(() => localStorage.setItem('CapacitorStorage.tooltip-survey', 'Ayuda'));
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-first`, { params }));
    await page.getByText('EMPEZAR').waitFor();
  },
  'diagnosis, modules': async (page, sandbox) => {
    sandbox.world.customers[0].diagnosis.answers = { 300: 3000, 301: 3010 };
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
    await page.getByText('Presupuesto').waitFor();
  },
  'diagnosis, modules failed': async (page, sandbox) => {
    sandbox.next('survey/getmodules', { lost: 'before' });
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
    await page.getByText('No pudimos').waitFor();
  },
  'diagnosis, all complete': async (page, sandbox) => {
    answered(sandbox);
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
    await page.getByText('Presupuesto').waitFor();
  },
  'diagnosis, again in': async (page, sandbox) => {
    answered(sandbox);
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
    await page.getByText('Presupuesto').click();
    await page.locator('ion-alert').waitFor();
  },
  'diagnosis, module': (page, sandbox) => openModule(page, sandbox, 'Presupuesto'),
  'diagnosis, yes or no': async (page, sandbox) => {
    await openModule(page, sandbox, 'Presupuesto');
    await page.getByRole('button', { name: 'EMPEZAR SECCIÓN' }).click();
    await page.getByRole('button', { name: 'Sí' }).waitFor();
  },
  'diagnosis, choice': async (page, sandbox) => {
    await answerOne(page, sandbox, 'Presupuesto');
    await page.getByText('Lo ahorro').click();
  },
  'diagnosis, end of module': async (page, sandbox) => {
    await answerOne(page, sandbox, 'Ahorro');
    await page.getByText('¿Ahorras').waitFor();
    await page.getByRole('button', { name: 'Sí' }).click();
    await page.getByText('¡Bien hecho!').waitFor();
  },
  'diagnosis, result': async (page, sandbox) => {
    answered(sandbox);
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-result`, { params }));
    await page.getByText('Deudas').waitFor();
  },
});
