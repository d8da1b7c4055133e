import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book } from '../../ledger.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';
import { type Customer, nextNumber, type World } from '../../world.ts';
import { acceptCredit, type CreditContract } from '../communities/partner-credit.ts';
import { subcategoryOf } from '../savings/goal-categories.ts';
import { advice, CONTRACT, TERMS } from './papers.ts';
import { termsOf } from './plan.ts';
import { PRODUCT } from './servicing.ts';

interface Wish {
  loan_product_id?: number;
  capital: number;
  total_steps: number;
}

interface Acceptance extends Wish {
  agreement_id: number;
  subcategory_id: number | string;
  name: string;
}

const MIN = 100_000;
const MAX = 2_000_000;
const AGREEMENT = 31;

/** An amount is paid back in as many instalments as the first of these that it does not pass, or in fewer. */
const PLANS = [
  { periods: 6, frequency_label: '6 cuotas mensuales', amount_threshold: 500_000 },
  { periods: 12, frequency_label: '12 cuotas mensuales', amount_threshold: 1_000_000 },
  { periods: 24, frequency_label: '24 cuotas mensuales', amount_threshold: MAX },
];

function checkProduct({ lender }: Customer, { loan_product_id }: Pick<Wish, 'loan_product_id'>): void {
  if (loan_product_id !== PRODUCT || !lender.isAvailable)
    throw refuse(422, 'UNPROCESSABLE', 'Hay un problema|Este préstamo no está disponible.');
}

/** The terms of what the customer asks for, or of the most that is lent. */
function termsFor(me: Customer, wish: Wish, limitStatus: number) {
  checkProduct(me, wish);
  const { capital, total_steps } = wish;
  const granted = Math.min(capital, MAX);
  const longest = PLANS.findIndex(({ amount_threshold }) => amount_threshold >= granted);
  if (!(capital >= MIN) || !PLANS.slice(0, longest + 1).some(({ periods }) => periods === total_steps))
    throw refuse(422, 'UNPROCESSABLE', 'Hay un problema|No prestamos este valor en estas cuotas.');
  if (capital > me.lender.limit)
    throw refuse(
      limitStatus,
      'LOAN_EXCEEDS_ACCOUNT_LIMIT',
      'Hay un problema|Supera los límites de tu cuenta.',
    );
  return termsOf(granted, total_steps);
}

/** Two acceptances are two loans: whoever sends one twice finds out. */
function accept(me: Customer, { body }: Call<Acceptance>, world: World): object {
  checkProduct(me, body);
  const { agreement_id, capital, total_steps, subcategory_id, name } = body;
  if (agreement_id !== AGREEMENT || !/^.{1,50}$/.test(name) || !subcategoryOf(Number(subcategory_id)))
    throw refuse(422, 'UNPROCESSABLE', 'Hay un problema|Al contrato le faltan datos.');
  const { offer } = me.lender;
  if (offer?.capital !== capital || offer.total_steps !== total_steps)
    throw refuse(409, 'CONFLICT', 'Hay un problema|Este no es el préstamo que aprobamos.');
  book(world, me, {
    operation: Operation.LOAN_DISBURSMENT,
    sign: '+',
    amount: termsOf(capital, total_steps).capital,
    title: 'Desembolso préstamo',
    party: 'Zudu',
  });
  me.loans.unshift({
    id: nextNumber(world),
    name,
    subcategory: Number(subcategory_id),
    requested: capital,
    steps: total_steps,
    started: world.now(),
    payments: [],
    isFinished: false,
  });
  return {};
}

/** The way to a loan. */
export const applicationOperations: Operations = signedIn({
  'POST loans/termsByProduct': (me, { body }: Call<Wish>) => {
    checkProduct(me, body);
    return {
      min_amount: MIN,
      max_amount: MAX,
      amount_step: 50_000,
      max_steps: 24,
      // In no order.
      repayment_frecuency: PLANS.toReversed(),
    };
  },
  'POST loans/calculatedTerms': (me, { body }: Call<Wish>) => {
    const terms = termsFor(me, body, 402);
    return body.capital > MAX
      ? { suggested_loan_terms: JSON.stringify(terms) }
      : { expected_loan_terms: terms };
  },
  'POST loans/calculatedTermsData': (me, { body }: Call<Wish>) => {
    const terms = termsFor(me, body, 409);
    const { lender } = me;
    if (lender.isRejecting || lender.prefilter < 4) return {};
    lender.offer = { capital: terms.capital_total, total_steps: terms.total_steps };
    return { expected_loan_terms: terms };
  },
  'POST loans/getAgreementsByProduct': (me, { body }: Call<Wish>) => {
    checkProduct(me, body);
    return {
      terms_conditions: { content: TERMS },
      agreement: { agreement_id: AGREEMENT, content: CONTRACT },
    };
  },
  'POST loans/validatePrefilters': ({ lender }) => ({
    status_id: lender.prefilter,
    str_html: advice(lender.prefilter),
  }),
  /** The contract of a partner names the community that it belongs to. */
  'POST loans/acceptAgreement': (me, call: Call<Acceptance | CreditContract>, world) =>
    'vault_id' in call.body
      ? acceptCredit(me, call.body, world)
      : accept(me, { ...call, body: call.body }, world),
});
