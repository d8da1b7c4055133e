import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { typeDigits } from '../keypads.ts';
import { openSignedIn, startSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures } from './gallery.ts';

const home = '/dashboard-menu/home';
const ach = `${home}/ach`;

/** Laura with the accounts that Andrés has registered. */
async function withAccounts(page: Page, sandbox: Sandbox, path: string): Promise<void> {
  const [laura, andres] = sandbox.world.customers;
  laura.bankAccounts = andres.bankAccounts;
  await openSignedIn(page, sandbox, `${ach}/${path}`);
}

async function account(page: Page, sandbox: Sandbox): Promise<void> {
  await withAccounts(page, sandbox, 'ach-cuentas-inscritas');
  await page.locator('app-ach-cuentas-inscritas').getByRole('button', { name: 'Arriendo' }).click();
  await page.getByText('HACER TRANSACCIÓN').waitFor();
}

async function subject(page: Page, sandbox: Sandbox): Promise<void> {
  await account(page, sandbox);
  await page.getByText('HACER TRANSACCIÓN').click();
  await typeDigits(page, '150000');
  await page.locator('#PadBtnCheck').click();
  await page.locator('app-pocket-select label').first().click();
  await page.getByRole('button', { name: 'CONTINUAR' }).click();
  await page.locator('#ACHSubjectInputSubject').waitFor();
}

async function chooseIn(page: Page, field: string, option: string): Promise<void> {
  await page.locator(field).click();
  await page.locator('app-modal-select').getByText(option).click();
  await page.locator('ion-modal').waitFor({ state: 'detached' });
}

pictures('bank', {
  'top-up, first time': async (page, sandbox) => {
    sandbox.world.customers[0].topUps = [];
    await startSignedIn(page, sandbox);
    await page.locator('#HomeDivPutMoney').click();
    await page.getByRole('button', { name: 'Recargar' }).click();
    await page.getByRole('heading', { name: 'Recarga tu cuenta' }).waitFor();
  },
  'top-ups': (page, sandbox) => openSignedIn(page, sandbox, `${home}/my-money/pse/historic-pse`),
  'top-ups, none': async (page, sandbox) => {
    sandbox.world.customers[0].topUps = [];
    await openSignedIn(page, sandbox, `${home}/my-money/pse/historic-pse`);
  },
  'top-ups, failed': async (page, sandbox) => {
    sandbox.next('pse/historic', { answer: refuse(500, 'X', 'x') });
    await openSignedIn(page, sandbox, `${home}/my-money/pse/historic-pse`);
  },
  'top-up, one pending': async (page, sandbox) => {
    sandbox.world.customers[0].topUps[0]!.state = 'pending';
    await openSignedIn(page, sandbox, `${home}/my-money/pse/historic-pse`);
    await page.getByRole('button', { name: 'Recargar' }).click();
    await page.getByRole('alertdialog').waitFor();
  },
  favourites: (page, sandbox) => openSignedIn(page, sandbox, `${home}/my-money/pse/favorites-pse`),
  'favourites, none found': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${home}/my-money/pse/favorites-pse`);
    await page.getByLabel('Buscar', { exact: true }).fill('zapatos');
    await page.getByText('Sin resultados').waitFor();
  },
  'favourite, deleted': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${home}/my-money/pse/favorites-pse`);
    await page.getByRole('button', { name: 'Eliminar Café del Parque' }).click();
    await page.getByRole('alertdialog').waitFor();
  },

  'no account': (page, sandbox) => openSignedIn(page, sandbox, `${ach}/ach-primera-vez`),
  accounts: async (page, sandbox) => {
    await withAccounts(page, sandbox, 'ach-cuentas-inscritas');
    await page.getByText('IVA incluido').waitFor();
  },
  'accounts, failed': async (page, sandbox) => {
    sandbox.next('ach_accounts/get_list', { answer: refuse(500, 'X', 'x') });
    await withAccounts(page, sandbox, 'ach-cuentas-inscritas');
  },
  account,
  'account, renamed': async (page, sandbox) => {
    await account(page, sandbox);
    await page.getByRole('button', { name: 'Edit' }).click();
    await page.locator('input#name-ach').fill('Arriendo @ casa');
    await page.getByRole('button', { name: 'GUARDAR' }).click();
  },
  'account, deleted': async (page, sandbox) => {
    await account(page, sandbox);
    await page.getByRole('button', { name: 'Delete' }).click();
    await page.getByRole('button', { name: 'ELIMINAR' }).waitFor();
  },
  'new account': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${ach}/ach-inscribir-cuenta`);
    await chooseIn(page, '#ACHRegisterSelectBank', 'BANCO DEL VALLE');
    await page.getByText('Cuenta corriente').click();
    await page.locator('#ACHRegisterInputAccountNumber').fill('000');
  },
  'new account, no banks': async (page, sandbox) => {
    sandbox.next('parameters/banks_list', { answer: refuse(500, 'X', 'x') });
    await openSignedIn(page, sandbox, `${ach}/ach-inscribir-cuenta`);
  },
  'holder of a new account': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${ach}/ach-inscribir-titular`);
    await chooseIn(page, '#ACHRegisterSelectDocumentType', 'CC - Cédula de ciudadanía.');
    await page.locator('#ACHRegisterInputDocumentNumber').fill('123');
    await page.locator('#ACHRegisterInputBeneficiaryName').fill('Marta');
  },
  'code for a new account': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${ach}/ach-inscribir-confirmacion`);
    await typeDigits(page, '123');
  },
  'code for a new account, wrong': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${ach}/ach-inscribir-confirmacion`);
    await typeDigits(page, '54321');
    await page.locator('#PadBtnCheck').click();
    await page.getByRole('alertdialog').waitFor();
  },
  'transfer, amount': async (page, sandbox) => {
    await account(page, sandbox);
    await page.getByText('HACER TRANSACCIÓN').click();
    await typeDigits(page, '150000');
  },
  'transfer, subject': async (page, sandbox) => {
    await subject(page, sandbox);
    await page.locator('#ACHSubjectInputSubject').fill('Arriendo #3');
  },
  'transfer, costs': async (page, sandbox) => {
    await subject(page, sandbox);
    await page.locator('#ACHSubjectInputSubject').fill('Arriendo de enero');
    await page.getByRole('button', { name: 'CONTINUAR' }).last().click();
    await page.locator('#CostsResumeBtnContinue:enabled').waitFor();
  },

  'data for a transfer': (page, sandbox) => openSignedIn(page, sandbox, `${ach}/ach-account-info`),
  'data for a remittance': async (page, sandbox) => {
    const [laura, andres] = sandbox.world.customers;
    laura.remittances = andres.remittances;
    await openSignedIn(page, sandbox, `${home}/remittances/account-info`);
  },
  'remittances, consent': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${home}/remittances/account-info`);
    await page.getByRole('checkbox').check();
  },

  'older, payer': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${home}/my-money/pse/form-pse`);
    await page.getByLabel('Número de documento *').fill('123');
  },
  'older, amount': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${home}/my-money/pse/ammount-pse`);
    await typeDigits(page, '15000');
  },
  'older, subject': (page, sandbox) =>
    openSignedIn(page, sandbox, `${home}/my-money/pse/subject-pse?amount=15000`),
  'older, top-ups': (page, sandbox) => openSignedIn(page, sandbox, `${home}/my-money/pse/pending`),
  'older, receipt': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${home}/my-money/pse/pending`);
    await page.getByText('$200.000').click();
    await page.locator('app-voucher-pse').waitFor();
  },
  'older, costs': async (page, sandbox) => {
    const path = address(`${ach}/ach-transaccion-costos`, { account: { ach_account_id: 1 }, value: 80_000 });
    await openSignedIn(page, sandbox, path);
    await page.getByText('$4.000').waitFor();
  },
  'older, promotion': (page, sandbox) => openSignedIn(page, sandbox, `${ach}/ach-promtion-info`),
});
