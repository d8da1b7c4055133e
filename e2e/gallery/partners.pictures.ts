/*
 * Registers pictures of the pages made with partners: a financial diagnosis, buying on credit and
 * a crypto service. What a page needs to know about its community reaches it in one of two ways,
 * either in the address, built from params, or from preferences written to browser storage before
 * the application loads. Helpers open the common starting points and wait for them. Entries that
 * need other data or a lost request arrange it in the sandbox before signing in, because the page
 * asks for it as it opens.
 */
import type { Page } from '@playwright/test';
import { buyOnCredit } from '../../sandbox/areas/communities/partner-credit.ts';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { openSignedIn } from '../signed-in.ts';
import { pictures, unroll } from './gallery.ts';

const HOME = '/dashboard-menu/home';
const DIAGNOSIS = `${HOME}/community-list/community-details-active`;
/**
 * Shared by the pages of the diagnosis, which get the community and the survey through the
 * address.
 */
const params = { cofre: { vault_id: 21, type_vault: 3 }, survey: { survey_id: 4 } };

async function openModule(page: Page, sandbox: Sandbox, title: string): Promise<void> {
  await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
  await page.getByRole('button', { name: title }).click();
  await page.getByRole('button', { name: 'EMPEZAR SECCIÓN' }).waitFor();
}

/**
 * Gives the first question its yes and stops there, without waiting for the next question; callers
 * wait for or press what follows.
 */
const answerOne = async (page: Page, sandbox: Sandbox, title: string) => {
  await openModule(page, sandbox, title);
  await page.getByRole('button', { name: 'EMPEZAR SECCIÓN' }).click();
  await page.getByRole('button', { name: 'Sí' }).click();
};

/** Everything answered with the first answer, as if yesterday. */
function answered({ world }: Sandbox): void {
  // The eight questions of the survey, numbered by module: the hundreds tell the module, as in
  // 200, 201 and 202. A question left out here would leave its module unfinished.
  const questions = [100, 101, 102, 200, 201, 202, 300, 301];
  // The first answer of a question has ten times its number, so 100 gets 1000 and 301 gets 3010.
  // The time is 86,400,000 milliseconds before now, which is one day.
  world.customers[0].diagnosis = {
    answers: Object.fromEntries(questions.map((id) => [id, 10 * id])),
    done: Date.now() - 86_400_000,
  };
}

/** The page reads which community it is from the preferences. */
const keep = (page: Page, key: string, community: object) =>
  page.addInitScript(
    ([name, value]) => localStorage.setItem(`CapacitorStorage.${name}`, value!),
    [key, JSON.stringify(community)],
  );

/**
 * The purchases are made in the sandbox first, then the community is kept, then the page opens.
 * With loans at 0 the heading still appears, so the same wait serves the empty list.
 */
async function openCredit(page: Page, sandbox: Sandbox, loans: number): Promise<void> {
  buyOnCredit(sandbox.world.customers[0], sandbox.world, loans);
  await keep(page, 'community', { vault_id: 27, type_vault: 7, provider_id: 9 });
  await openSignedIn(page, sandbox, `${HOME}/rirur`);
  await page.getByText('Mis préstamos').waitFor();
}

/**
 * Uses the key communityInactive, while openCredit writes to community: the two pages read
 * different records. There is no wait at the end, because the contract may load or fail and each
 * entry waits for its own text.
 */
async function openContract(page: Page, sandbox: Sandbox): Promise<void> {
  await keep(page, 'communityInactive', { vault_id: 27, type_vault: 7, first_color_vault: '#5B3FA0' });
  await openSignedIn(page, sandbox, `${HOME}/rirur-terms`);
}

const openCrypto = async (page: Page, sandbox: Sandbox) => {
  await openSignedIn(page, sandbox, `${HOME}/mundo-cripto`);
  await page.getByText('Ir a Banexcoin').waitFor();
};

pictures('partners', {
  'diagnosis, first': async (page, sandbox) => {
    // Goes through addInitScript so that the value is in storage before the page first reads it.
    await page.addInitScript(() => localStorage.setItem('CapacitorStorage.tooltip-survey', 'Ayuda'));
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-first`, { params }));
    await page.getByText('EMPEZAR').waitFor();
  },
  'diagnosis, modules': async (page, sandbox) => {
    // Answers just 300 and 301, the two questions of one module, so the list shows a finished
    // module beside unfinished ones.
    sandbox.world.customers[0].diagnosis.answers = { 300: 3000, 301: 3010 };
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
    await page.getByText('Presupuesto').waitFor();
  },
  'diagnosis, modules failed': async (page, sandbox) => {
    sandbox.next('survey/getmodules', { lost: 'before' });
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
    await page.getByText('Volver a intentar').waitFor();
  },
  'diagnosis, all complete': async (page, sandbox) => {
    answered(sandbox);
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
    await page.getByText('Presupuesto').waitFor();
  },
  'diagnosis, again in': async (page, sandbox) => {
    answered(sandbox);
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-diagnosis-list`, { params }));
    // With everything answered, pressing a module brings up an alert instead of opening it, which
    // is why openModule can't be used here.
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
    // This choice belongs to the question after the first yes; the click itself waits until it has
    // appeared.
    await page.getByText('Lo ahorro').click();
  },
  'diagnosis, end of module': async (page, sandbox) => {
    await answerOne(page, sandbox, 'Ahorro');
    // The wait is needed because both questions have a button with the same label. Without it the
    // second press could fall on the first question again.
    await page.getByText('¿Ahorras').waitFor();
    await page.getByRole('button', { name: 'Sí' }).click();
    await page.getByText('¡Bien hecho!').waitFor();
  },
  'diagnosis, result': async (page, sandbox) => {
    answered(sandbox);
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/financial-result`, { params }));
    await page.getByText('Deudas').waitFor();
  },

  credit: async (page, sandbox) => {
    await openCredit(page, sandbox, 7);
    // Seven loans were bought, so the one with this number must be in the list before the page is
    // unrolled.
    await page.getByText('Pedido 7').waitFor();
    await unroll(page);
  },
  'credit, no loans': (page, sandbox) => openCredit(page, sandbox, 0),
  'credit, options': async (page, sandbox) => {
    await openCredit(page, sandbox, 2);
    await page.getByRole('button', { name: 'Más opciones' }).click();
    await page.getByText('FAQS').waitFor();
  },
  'credit, leaving': async (page, sandbox) => {
    await openCredit(page, sandbox, 2);
    await page.getByRole('button', { name: 'Más opciones' }).click();
    // Stops at the alert that asks for confirmation; it isn't answered, so nothing is left behind
    // in the community.
    await page.getByText('Abandonar').click();
    await page.locator('ion-alert').waitFor();
  },
  'credit, contract': async (page, sandbox) => {
    await openContract(page, sandbox);
    await page.getByText('Lee las tarifas').waitFor();
  },
  'credit, contract failed': async (page, sandbox) => {
    // Queued before the contract is opened, since the lost request is one the page makes on its
    // own while loading.
    sandbox.next('loans/userQuota', { lost: 'before' });
    await openContract(page, sandbox);
    await page.getByText('Volver a intentar').waitFor();
  },

  crypto: openCrypto,
  'crypto, onboarding': async (page, sandbox) => {
    await openCrypto(page, sandbox);
    await page.getByText('Ir a Banexcoin').click();
    await page.getByText('COMENZAR').waitFor();
  },
  'crypto, low amount': async (page, sandbox) => {
    await openCrypto(page, sandbox);
    await page.getByText('Ir a Banexcoin').click();
    // The amount is low as the sandbox stands, so going on from here leads to the notice about
    // limits without further preparation.
    await page.getByText('COMENZAR').click();
    await page.getByText('SUPERAR MIS LÍMITES').waitFor();
  },
  'crypto, terms': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/mundo-cripto/terms-conditions?banexcoin_status_id=0`);
    await page.getByText('Acepto los términos').waitFor();
  },
  ...Object.fromEntries(
    ['pending', 'error', 'pending-banexcoin'].map((state) => [
      `crypto, ${state}`,
      async (page: Page, sandbox: Sandbox) => {
        // The state completes both the name of the picture and the path: pending gives the entry
        // "crypto, pending" and the page registration-pending. All three pages end with the same
        // button, so one wait serves them.
        await openSignedIn(page, sandbox, `${HOME}/mundo-cripto/registration-${state}`);
        await page.getByText('ENTENDIDO').waitFor();
      },
    ]),
  ),
  'crypto, partner page failed': async (page, sandbox) => {
    sandbox.next('thirdparty/request_handshake', { lost: 'before' });
    const community = { vault_id: 26, redirect_url: 'https://banexcoin.example/registro' };
    // Here the params hold the community itself, with the address to go on to, instead of the
    // params shared by the diagnosis.
    await openSignedIn(page, sandbox, address(`${DIAGNOSIS}/banexcoin`, { params: { community } }));
    await page.getByText('Volver a intentar').waitFor();
  },

  'credit, application': async (page, sandbox) => {
    await keep(page, 'communityInactive', { vault_id: 27, type_vault: 7 });
    await openSignedIn(page, sandbox, `${HOME}/rirur-form`);
    await page.getByText('¿Qué vendes').waitFor();
  },
  'credit, preregistration': async (page, sandbox) => {
    // This page takes the survey's number from the kept community, so survey_id goes in beside the
    // vault.
    await keep(page, 'community', { vault_id: 29, survey_id: 95 });
    await openSignedIn(page, sandbox, `${HOME}/rirur-form-preregister`);
    await page.getByText('ENVIAR FORMULARIO').waitFor();
    await unroll(page);
  },
  'credit, preregistered': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${HOME}/rirur-success-preregister`);
    await page.getByText('ENTENDIDO').waitFor();
  },
});
