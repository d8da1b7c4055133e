/*
 * Answers requests about loans already granted: listing them, quoting the next payment, taking it
 * and showing past ones. Handlers look for a loan among those of the signed-in customer and work
 * out its figures for the current time. Only a payment changes a loan: it is checked against those
 * figures, booked, and then written to the loan, where the lists and the history read it.
 */
import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book, costsOf, localPhone, vaultOf } from '../../ledger.ts';
import { type Call, checkPin, type Operations, pageOf, refuse, signedIn } from '../../operations.ts';
import { dayOf } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { arrearsOf, loanRecord, payoffOf } from './records.ts';
import { balanceOf, lenderOf, type Loan, nextQuota, payQuota } from './state.ts';

/** Ids travel through the storage of the phone. */
type Id = number | string;

interface Paging {
  current_page: number;
  items_per_page: number;
}

interface LoansQuery extends Paging {
  vault_id: Id | null;
  loan_status_id?: number;
}

export const PRODUCT = 12;

/**
 * total_items counts the whole list, not the page that is returned.
 */
function paged<Item>(all: Item[], { current_page, items_per_page }: Paging) {
  const items = pageOf(all, { page_number: current_page, items_per_page });
  return { items, current_page, items_per_page, total_items: all.length };
}

/**
 * Looks only among the customer's own loans, so the id of another customer's loan gets the same
 * 404 as an unknown one. Number lets an id that arrives as text match.
 */
function find({ loans }: Customer, wanted: Id | null): Loan {
  const loan = loans.find(({ id }) => id === Number(wanted));
  if (!loan) throw refuse(404, 'NOT_FOUND', 'Hay un problema|Este préstamo ya no existe.');
  return loan;
}

function findOwed(me: Customer, wanted: Id): Loan {
  const loan = find(me, wanted);
  if (loan.isFinished) throw refuse(409, 'CONFLICT', 'Hay un problema|Ya pagaste este préstamo.');
  return loan;
}

interface Payment {
  amount: number | string;
  loan_id: Id;
  pin: string;
}

/** An amount is one of those that the customer was shown: what is late or else an instalment, or everything. */
function pay(me: Customer, { body }: Call<Payment>, world: World) {
  checkPin(me, body.pin);
  const loan = findOwed(me, body.loan_id);
  const now = world.now();
  const amount = Number(body.amount);
  const { interest, value } = arrearsOf(loan, now);
  const payoff = payoffOf(loan, now);
  // Both sums are worked out again at payment time. With an instalment of 100000 that is 12 days
  // late, 106080 or the payoff passes and the plain 100000 is refused; without arrears value is 0
  // and the instalment itself counts.
  if (![payoff, value || nextQuota(loan).amount].includes(amount))
    throw refuse(409, 'CONFLICT', 'Hay un problema|El valor a pagar cambió. Vuelve a consultarlo.');

  // Booked before the loan is touched, so an error thrown here leaves its payments as they were.
  const sequence = book(world, me, {
    operation: Operation.LOANS_PAYMENTS,
    sign: '-',
    amount,
    title: 'Pago préstamo',
    party: lenderOf(loan),
  });
  if (amount === payoff) {
    // The entry is built before unshift adds it, so capital is still the balance owed until now.
    loan.payments.unshift({
      date: now,
      description: 'Pago total',
      amount,
      capital: balanceOf(loan),
      interest: 0,
      lateInterest: interest,
      balance: 0,
    });
    loan.isFinished = true;
  } else payQuota(loan, now, amount - nextQuota(loan).amount);

  const date = new Date(now).toISOString();
  return {
    transaction_name: 'Pago préstamo',
    date,
    origin_user_phonenumber: localPhone(me.phone),
    enterprise_name: lenderOf(loan),
    sequence,
    costs: costsOf(Operation.LOANS_PAYMENTS, amount),
    amount,
    transaction_status: {
      status: 'Transacción aprobada',
      status_id: 2,
      created_date: date,
      paid_out_date: date,
    },
  };
}

/** Loans that run or have run. */
export const servicingOperations: Operations = signedIn({
  'POST loans/byUser': (me, { body }: Call<LoansQuery>, { now, communities }) => {
    const { loans, lender } = me;
    const partner = communities.find(
      ({ type, provider }) => type === 7 && provider === Number(body.vault_id),
    );
    if (body.vault_id !== null) vaultOf(me, partner?.id);
    const wantsFinished = body.loan_status_id === 3;
    // A vault_id of null or 0 becomes undefined here and so selects the loans that have no vault.
    const own = loans.filter(({ vault }) => vault === (Number(body.vault_id) || undefined));
    // Status 3 gives the finished loans; another value or none gives the open ones, late or not.
    const wanted = own.filter(({ isFinished }) => isFinished === wantsFinished);
    // is_first_time looks at own, before the status filter, so a customer with only finished loans
    // is not a first-timer.
    return {
      is_available: lender.isAvailable,
      is_first_time: !own.length,
      loan_product_id: PRODUCT,
      ...paged(
        wanted.map((loan) => loanRecord(loan, now())),
        body,
      ),
    };
  },
  'POST loans/nextPaymentInfo': (me, { body }: Call<{ loan_id: Id }>, { now }) => {
    const loan = findOwed(me, body.loan_id);
    return {
      next_payment: nextQuota(loan).amount,
      payment_deadline: dayOf(arrearsOf(loan, now()).due),
      total_payment: payoffOf(loan, now()),
    };
  },
  'POST loans/payment': pay,
  'POST loans/historic': (me, { body }: Call<Paging & { loan_id: Id | null }>) => {
    // Uses find and not findOwed, so the history of a finished loan stays readable.
    const loan = find(me, body.loan_id);
    return paged(
      loan.payments.map((one) => ({
        payment_date: dayOf(one.date),
        description: one.description,
        loan_name: loan.name,
        amount: one.amount,
        capital: one.capital,
        interest: one.interest,
        interest_on_arrear: one.lateInterest,
        balance: one.balance,
        loan_id: loan.id,
      })),
      body,
    );
  },
  'POST loans/sendStatement': (me, { body }: Call<{ loan_id: Id }>) => {
    // Called only for its refusal: an unknown loan ends in a 404 before the email is returned.
    find(me, body.loan_id);
    return { email: me.email };
  },
});
