import type { Page } from '@playwright/test';
import { dayIn } from '../sandbox/time.ts';
import { address } from './address.ts';
import { pressBack } from './back-button.ts';
import { typeDigits } from './keypads.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
/** The page below has a button with the same words. */
const answerAlert = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name }).click();

/** From the goal that is shown. */
async function move(page: Page, way: 'Sacar' | 'Meter', amount: string): Promise<void> {
  await button(page, 'Mover el dinero de tu meta').click();
  await button(page, new RegExp(`^${way}`)).click();
  await typeDigits(page.locator('app-goal-put-take-money'), amount);
  await page.locator('#PadBtnCheck').click();
}

async function openGoals(page: Page): Promise<void> {
  await page.locator('app-dashboard').waitFor();
  await page.evaluate(() => window.device.open('tavlo://metas'));
}

test('a goal is made, filled and enjoyed, and every figure agrees', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  Object.assign(laura, { goals: [], achievedGoals: [] });
  await startSignedIn(page, sandbox);
  const balance = page.getByRole('group', { name: 'Saldos' });
  await expect(balance).toContainText('$1.250.000,50');

  await openGoals(page);
  await button(page, 'CREA TU META').click();
  await page.getByLabel('Nombre').fill('Celular');
  await page.getByLabel('Valor').pressSequentially('0300000');
  await expect(page.getByText('no puede iniciar con valor de 0')).toBeVisible();
  await page.getByLabel('Valor').fill('300000');
  await page.getByLabel('Categoría', { exact: true }).click();
  await button(page, 'Viajes').click();
  await page.getByLabel('Sub Categoría').click();
  await button(page, 'Nacional').click();
  // Another category has other subcategories.
  await page.getByLabel('Categoría', { exact: true }).click();
  await button(page, 'Tecnología').click();
  await expect(button(page, 'CREAR META')).toBeDisabled();
  await page.getByLabel('Sub Categoría').click();
  await button(page, 'Celulares').click();
  await button(page, 'CREAR META').click();
  await expect(page.locator('app-circle-progress')).toContainText('0%');
  expect(sandbox.world.customers[0].goals).toMatchObject([{ target: 300_000, limit: dayIn(1) }]);

  await move(page, 'Meter', '120000');
  await expect(page.locator('app-circle-progress')).toContainText('40%');
  await pressBack(page);
  await expect(balance).toContainText('$1.130.000,50');
  await openGoals(page);
  await button(page, /^Celular/).click();
  await move(page, 'Meter', '180000');
  await expect(page.getByText('FELICITACIONES')).toBeVisible();
  await button(page, 'DISFRUTAR MI META').click();
  sandbox.next('pockets/accomplishedgoal', { lost: 'before' });
  await answerAlert(page, 'DISFRUTAR');
  await page.locator('#ModalAlertButtonEntendido').click();
  // It is still there.
  await button(page, 'DISFRUTAR MI META').click();
  await answerAlert(page, 'DISFRUTAR');
  await expect(page.getByText('Metas ahorradas (0)')).toBeVisible();
  await button(page, 'Ver historial').click();
  await expect(page.locator('app-item-meta-cumplida')).toContainText('$300.000');
  await pressBack(page);
  await pressBack(page);
  await expect(balance).toContainText('$1.250.000,50');
});

test('a goal gives no more than it holds, and whoever gets no answer sees what it holds now', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await openGoals(page);
  await button(page, /^Bicicleta/).click();
  await move(page, 'Sacar', '300000');
  await expect(page.getByText('El saldo de tu meta es insuficiente')).toBeVisible();
  await page.getByText('VOLVER A INTENTARLO').click();
  // The amount is still there: 30.000
  await page.locator('#PadBtnBackspace').click();
  await expect(page.locator('app-money-move')).toContainText('faltan $630.000');
  sandbox.next('pockets/money/withdrawalmoneygoal', { lost: 'after' });
  await page.locator('#PadBtnCheck').click();
  await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();
  await page.locator('#ModalAlertButtonEntendido').click();
  await expect(page.getByText('$240.000').first()).toBeVisible();

  // The same once more is asked about first.
  await move(page, 'Sacar', '30000');
  await expect(page.getByText('¿Repetir la operación?')).toBeVisible();
  await page.getByRole('button', { name: 'Ver movimientos' }).click();
  await expect(page.locator('app-historial-lista-actividad article').first()).toContainText('$30.000');
  await pressBack(page);
  expect(sandbox.world.customers[0].balance).toBe(1_280_000.5);

  // Here this can only mean that the session is over.
  await openGoals(page);
  await button(page, /^Bicicleta/).click();
  sandbox.next('pockets/money/withdrawalmoneygoal', {
    answer: refuse(401, 'UNAUTHORIZED', 'Sesión|Terminó'),
  });
  await move(page, 'Sacar', '3000');
  await expect(page.locator('app-disconnected')).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('a connection that goes once a goal is filled ends no session, and the money is told as moved', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await openGoals(page);
  await button(page, /^Bicicleta/).click();
  await button(page, 'Mover el dinero de tu meta').waitFor();
  const failure = page.getByText('No pudimos cargar tu meta');
  await page.route('**/api/**', async (route) => {
    const url = route.request().url();
    if (url.includes('depositmoneygoal')) return route.fallback();
    // The home below asks for it by itself, and hears late that it is lost.
    if (url.includes('quib/getUserInfo')) await failure.waitFor();
    await route.abort();
  });
  const lost = page.waitForEvent('requestfailed', (request) => request.url().includes('quib/getUserInfo'));
  await move(page, 'Meter', '50000');
  await lost;
  await expect(page.getByText('Tu plata ya se movió')).toBeVisible();
  // Not that of another goal, which the same page may show next.
  const { pathname, search } = new URL(page.url());
  const go = (query: string) => page.evaluate((to) => window.device.go(to), pathname + query);
  await go('?goal_id=0');
  await expect(page.getByText('¡Hubo un error!')).toBeVisible();
  await go(search);
  await page.unroute('**/api/**');
  await button(page, 'Volver a intentar').click();
  await expect(page.getByText('$320.000').first()).toBeVisible();
});

test('a goal of the older kind becomes one of today, once it has a subcategory', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  Object.assign(laura, { goals: [], olderGoal: { id: 71, name: 'Moto', target: 4_500_000, category: 4 } });
  await startSignedIn(page, sandbox);
  await button(page, 'Metas').click();
  await button(page, /Un escalón a la vez/).click();
  await button(page, 'ACTUALIZA TU META').click();
  await expect(page.getByLabel('Valor')).toHaveValue('4.500.000');
  await expect(button(page, 'GUARDAR')).toBeDisabled();
  await page.getByLabel('Sub Categoría').click();
  await button(page, 'Gimnasio').click();
  // It is made, but nobody says so: the list does.
  sandbox.next('pockets/createeditgoals', { lost: 'after' });
  await button(page, 'GUARDAR').click();
  await page.locator('#ModalAlertButtonEntendido').click();
  await expect(button(page, /^Moto/)).toBeVisible();
  expect(laura.goals).toMatchObject([{ name: 'Moto', target: 4_500_000 }]);
});

test('an expired goal gets a new date, and another gives its money back', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await openGoals(page);
  const expired = page.getByText('LLEGÓ A SU LÍMITE');
  await button(page, /^Regalo de mamá/).click();
  await expect(expired).toBeVisible();
  await pressBack(page);
  await button(page, /^Regalo de mamá/).click();
  await button(page, 'EDITAR META').click();
  await expect(page.getByLabel('Nombre')).toHaveValue('Regalo de mamá');
  sandbox.next('pockets/createeditgoals', { isEmpty: true });
  await button(page, 'GUARDAR').click();
  await expect(page.getByText('1 día', { exact: true })).toBeVisible();
  await expect(expired).toHaveCount(0);

  sandbox.pass(3 * 24 * 60);
  await pressBack(page);
  await button(page, /^Regalo de mamá/).click();
  await button(page, 'ELIMINAR META').click();
  // The exchange succeeds, the removal does not.
  sandbox.next('pockets/cancelgoal', { answer: answer({ code: 'X', message: 'Meta|Sigue ahí' }) });
  await answerAlert(page, 'ELIMINAR');
  await expect(page.getByText('No se ha completado la operación. Intenta más tarde.')).toBeVisible();
  await button(page, 'VOLVER').click();
  // Asked by two taps, once.
  await button(page, 'ELIMINAR META').dblclick();
  await answerAlert(page, 'ELIMINAR');
  await expect(page.locator('ion-alert')).toHaveCount(0);
  await expect(button(page, 'CREA TU META')).toBeVisible();
  expect(sandbox.world.customers[0].balance).toBe(1_330_000.5);
});

test('a goal in a pocket stays there, and says why it cannot end today', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  laura.goals = laura.goals.filter(({ vault }) => vault === 11);
  laura.goals[0].limit = dayIn(0);
  await startSignedIn(page, sandbox);
  await button(page, 'Metas').click();
  await button(page, /Un escalón a la vez/).click();
  await move(page, 'Meter', '20000');
  await expect(page.getByText('$140.000').first()).toBeVisible();
  expect(sandbox.sent('pockets/money/depositmoneygoal')).toMatchObject([{ pocket_id: 11 }]);

  await button(page, 'Editar').click();
  await expect(page.getByText('Elige una fecha desde mañana')).toBeVisible();
  await expect(button(page, 'GUARDAR')).toBeDisabled();
  await page.getByLabel(/fecha/i).click();
  await page
    .locator('ion-datetime')
    .evaluate((picker, value) => Object.assign(picker, { value }), `${dayIn(20)}T12:00:00`);
  await button(page, 'Ok').click();
  await button(page, 'GUARDAR').click();
  await expect(page.locator('app-goal-create-edit-community')).toHaveCount(0);
  expect(sandbox.sent('pockets/createeditgoals')).toMatchObject([{ pocket_id: 11 }]);
});

test('a goal stands there when the customer comes back, but not as it was before a change', async ({
  page,
  sandbox,
}) => {
  const goal = 'pockets/getgoaldetails';
  const name = page.locator('app-goal-detail-community h2').last();
  const rename = async (to: string) => {
    await button(page, 'Editar').click();
    await page.getByLabel('Nombre').fill(to);
    await button(page, 'GUARDAR').click();
    await expect(page.locator('app-goal-create-edit-community')).toHaveCount(0);
  };
  await openSignedIn(
    page,
    sandbox,
    address('/dashboard-menu/home/goal-detail-community', {
      goal_id: 33,
      community: { vault_id: 11, type_vault: 4 },
    }),
  );
  await button(page, 'Mover el dinero de tu meta').click();
  await button(page, /^Historial/).click();
  await expect(page.locator('app-mi-historial')).toBeVisible();
  const oldComes = sandbox.hold(goal);
  await pressBack(page);
  await expect(name).toHaveText('Tiquetes');

  let comes = sandbox.hold(goal);
  await rename('Viaje');
  await expect(button(page, 'Editar')).toHaveCount(0);
  comes();
  await expect(name).toHaveText('Viaje');
  const old = page.waitForResponse(/getgoaldetails/);
  oldComes();
  await old;
  await move(page, 'Meter', '20000');
  comes = sandbox.hold(goal);
  await expect(page.locator('app-goal-put-take-money')).toHaveCount(0);
  comes();
  await expect(page.getByText('$140.000').first()).toBeVisible();
  await expect(name).toHaveText('Viaje');
});
