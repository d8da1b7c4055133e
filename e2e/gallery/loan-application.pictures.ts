/*
 * Registers pictures of the steps of a loan application, opening each step directly instead of
 * walking through those before it. That works because the local helper first writes into browser
 * storage the records that earlier steps would have left, then signs in at the wanted address. The
 * questions have no address of their own here, so a second helper reaches them by filling in the
 * first form. Entries then wait for a text, press on or unroll the page.
 */
import type { Page } from '@playwright/test';
import { CONTRACT } from '../../sandbox/areas/loans/papers.ts';
import { termsOf } from '../../sandbox/areas/loans/plan.ts';
import { refuse } from '../../sandbox/operations.ts';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { openSignedIn } from '../signed-in.ts';
import { pictures, unroll } from './gallery.ts';

const HOME = '/dashboard-menu/home';
const next = (page: Page) => page.getByRole('button', { name: 'Siguiente' }).click();

/** What the pages before have kept on the phone. */
async function open(page: Page, sandbox: Sandbox, name: string): Promise<void> {
  // The same capital and number of steps stand again in arrearData below. Change them together, or
  // the kept records will tell of two different loans.
  const loanTerms = termsOf(1_200_000, 12);
  const records = {
    loansData: { loan_product_id: 12, items: [], is_first_time: true },
    loanTerms,
    arrearData: { loan_product_id: 12, capital: 1_200_000, total_steps: 12 },
    firstFormFired: { name: 'Vitrina', category: 6, subCategory: 61 },
    agreementAndTerms: { agreement: { agreement_id: 31, content: CONTRACT } },
  };
  // The function runs in the browser before the application's own scripts, so the records are
  // there at the first read, and it runs again on every load. It can't see the variables of this
  // file, hence the records are passed in as an argument.
  await page.addInitScript((kept) => {
    // The prefix is the one Capacitor's preferences use on the web: loansData is stored as
    // CapacitorStorage.loansData, with the record as JSON text.
    for (const [key, record] of Object.entries(kept))
      localStorage.setItem(`CapacitorStorage.${key}`, JSON.stringify(record));
  }, records);
  await openSignedIn(page, sandbox, `${HOME}/${name}`);
}

/**
 * The category is chosen before the subcategory, and the wait at the end lets callers act at once
 * on the questions.
 */
async function openQuestions(page: Page, sandbox: Sandbox): Promise<void> {
  await open(page, sandbox, 'credit-forms');
  await page.getByLabel('Nombra tu préstamo').fill('Vitrina');
  await page.getByLabel('Selecciona una categoría').click();
  await page.getByRole('button', { name: 'Negocio propio' }).click();
  await page.getByLabel('Selecciona una sub categoría').click();
  await page.getByRole('button', { name: 'Local' }).click();
  await next(page);
  await page.getByText('Información adicional').waitFor();
}

pictures('loan-application', {
  purpose: async (page, sandbox) => {
    await open(page, sandbox, 'credit-forms');
    await page.getByLabel('Nombra tu préstamo').waitFor();
  },
  'purpose, missing': async (page, sandbox) => {
    await open(page, sandbox, 'credit-forms');
    // Pressed with nothing filled in, which is what brings out the messages for missing answers.
    await next(page);
  },
  'form, failed': async (page, sandbox) => {
    // Set before the page is opened, because the form asks for its questions while loading; set
    // later, the refusal would miss that request.
    sandbox.next('survey/getQuestionSurvey', {
      answer: refuse(500, 'ERROR', 'Hay un problema|Inténtalo más tarde.'),
    });
    await open(page, sandbox, 'credit-forms');
    await page.getByText('Volver a intentar').waitFor();
  },
  questions: openQuestions,
  'questions, missing': async (page, sandbox) => {
    await openQuestions(page, sandbox);
    await next(page);
    await unroll(page);
  },
  'questions, several answers': async (page, sandbox) => {
    await openQuestions(page, sandbox);
    await page.getByLabel('¿De dónde vienen').click();
    await page.getByLabel('Ventas').check();
    // The list of answers stays open for this picture, so there is no new text to wait for and a
    // fixed pause stands in for one.
    await page.waitForTimeout(400);
  },
  'questions, last': async (page, sandbox) => {
    await openQuestions(page, sandbox);
    await page.getByLabel('¿Cuál es tu ocupación?').click();
    await page.getByRole('button', { name: 'Estudiante' }).click();
    await page.getByLabel('¿De dónde vienen').click();
    await page.getByLabel('Salario').check();
    await page.getByLabel('Ayuda de mi familia').check();
    // A question with several answers keeps its list open after each tick, so it has to be closed
    // before the next field can be filled.
    await page.getByRole('button', { name: 'Listo' }).click();
    await page.getByLabel('¿Cuánto recibes').fill('900000');
    await next(page);
    await page.getByRole('button', { name: 'Enviar solicitud' }).click();
    // Without exact, the label would match any other that merely contains these two letters.
    await page.getByLabel('No', { exact: true }).check();
    await unroll(page);
  },
  offer: async (page, sandbox) => {
    await open(page, sandbox, 'credit-preapproved');
    await page.getByText('TOTAL A PAGAR').waitFor();
  },
  'offer, whole': async (page, sandbox) => {
    await open(page, sandbox, 'credit-preapproved');
    await page.getByText('TOTAL A PAGAR').waitFor();
    await unroll(page);
  },
  contract: (page, sandbox) => open(page, sandbox, 'credit-contract'),
  'contract, whole': async (page, sandbox) => {
    await open(page, sandbox, 'credit-contract');
    await page.getByLabel('He leído y acepto el contrato').check();
    await page.getByLabel('He leído y acepto las condiciones').check();
    await unroll(page);
  },
  confirmation: (page, sandbox) => open(page, sandbox, 'credit-confirm'),
  'older, offer': async (page, sandbox) => {
    await open(page, sandbox, 'credit-review');
    await page.getByText('TOTAL A PAGAR').waitFor();
    await unroll(page);
  },
  'older, adviser': (page, sandbox) => open(page, sandbox, 'credit-red-flight'),
  'older, identity': (page, sandbox) => open(page, sandbox, 'credit-biometry'),
  'older, identity unknown': (page, sandbox) => open(page, sandbox, 'credit-reject-biometry'),
  'older, information': (page, sandbox) => open(page, sandbox, 'credit-new-info'),
  'older, terms': (page, sandbox) => open(page, sandbox, 'credit-terms-all'),
  'older, outcomes': async (page, sandbox) => {
    await open(page, sandbox, 'credit-validate-id');
    await page.getByRole('button', { name: 'COMENZAR' }).click();
    await page.getByText('Préstamo Exitoso').waitFor();
  },
  'older, identity refused': async (page, sandbox) => {
    await open(page, sandbox, 'credit-validate-id');
    await page.getByRole('button', { name: 'COMENZAR' }).click();
    // The outcomes are listed as texts to press; choosing this one leads on to the notice about
    // the 24 hours.
    await page.getByText('Error de Identidad').click();
    await page.getByText('24 horas').waitFor();
  },
});
