import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book } from '../../ledger.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';
import { type Customer, nextNumber, type World } from '../../world.ts';
import { acceptCredit, type CreditContract } from '../communities/partner-credit.ts';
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

const MAX = 2_000_000;
const AGREEMENT = 31;

function checkProduct({ loan_product_id }: Pick<Wish, 'loan_product_id'>): void {
  if (loan_product_id !== PRODUCT)
    throw refuse(422, 'UNPROCESSABLE', 'Hay un problema|Este préstamo no está disponible.');
}

/** Two acceptances are two loans: whoever sends one twice finds out. */
function accept(me: Customer, { body }: Call<Acceptance>, world: World): object {
  checkProduct(body);
  const { agreement_id, capital, total_steps, subcategory_id, name } = body;
  if (agreement_id !== AGREEMENT || !name || !subcategory_id || !(capital > 0))
    throw refuse(422, 'UNPROCESSABLE', 'Hay un problema|Al contrato le faltan datos.');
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
  'POST loans/termsByProduct': (_, { body }: Call<Wish>) => {
    checkProduct(body);
    return {
      min_amount: 100_000,
      max_amount: MAX,
      amount_step: 50_000,
      max_steps: 24,
      repayment_frecuency: [
        { periods: 24, frequency_label: '24 cuotas mensuales', amount_threshold: MAX },
        { periods: 6, frequency_label: '6 cuotas mensuales', amount_threshold: 500_000 },
        { periods: 12, frequency_label: '12 cuotas mensuales', amount_threshold: 1_000_000 },
      ],
    };
  },
  'POST loans/calculatedTerms': ({ lender }, { body }: Call<Wish>) => {
    checkProduct(body);
    const { capital, total_steps } = body;
    if (capital > lender.limit)
      throw refuse(402, 'LOAN_EXCEEDS_ACCOUNT_LIMIT', 'Hay un problema|Supera los límites de tu cuenta.');
    return capital > MAX
      ? { suggested_loan_terms: JSON.stringify(termsOf(MAX, total_steps)) }
      : { expected_loan_terms: termsOf(capital, total_steps) };
  },
  'POST loans/calculatedTermsData': ({ lender }, { body }: Call<Wish>) => {
    checkProduct(body);
    const { capital, total_steps } = body;
    if (capital > lender.limit)
      throw refuse(409, 'LOAN_EXCEEDS_ACCOUNT_LIMIT', 'Hay un problema|Supera los límites de tu cuenta.');
    return lender.isRejecting ? {} : { expected_loan_terms: termsOf(capital, total_steps) };
  },
  'POST loans/getAgreementsByProduct': (_, { body }: Call<Wish>) => {
    checkProduct(body);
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
