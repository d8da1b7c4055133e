/*
 * Turns the stored state of a loan into figures for a given moment: how late it is, what would end
 * it and the record that is shown. Nothing here changes the loan; the figures are worked out again
 * on each call from its payments, its start and now. The lateness feeds both the payoff and the
 * record, so a change to its interest or charges moves them together.
 */
import { add } from '../../ledger.ts';
import { DAY, dayOf } from '../../time.ts';
import { subcategoryOf } from '../savings/goal-categories.ts';
import { termsOf, YEARLY } from './plan.ts';
import { balanceOf, lenderOf, type Loan, MONTH, nextQuota } from './state.ts';

/** What is missing of a loan on which an instalment was not paid in time. */
export function arrearsOf(loan: Loan, now: number) {
  const due = loan.started + (loan.payments.length + 1) * MONTH;
  // Only full days count, so a loan less than one day past due still has 0, as has a finished one.
  const days = loan.isFinished ? 0 : Math.max(0, Math.floor((now - due) / DAY));
  const { amount } = nextQuota(loan);
  const interest = Math.round(amount * 0.0009 * days);
  // Charges start on day 11. For an instalment of 100000 that is 12 days late, interest is 1080,
  // charges are 5000 and value is 106080; with 0 days value stays 0.
  const charges = days > 10 ? Math.round(amount * 0.05) : 0;
  return { due, days, interest, charges, value: days && add(amount, interest, charges) };
}

/** What ends the loan today. */
export function payoffOf(loan: Loan, now: number): number {
  const { interest, charges } = arrearsOf(loan, now);
  return add(balanceOf(loan), interest, charges);
}

const dateText = (time: number) => dayOf(time).split('-').reverse().map(Number).join('/');

/** A loan as lists and its own page show it; one that is paid in time says nothing of arrears. */
export function loanRecord(loan: Loan, now: number) {
  const { category, subcategory } = subcategoryOf(loan.subcategory)!;
  const terms = termsOf(loan.requested, loan.steps);
  const { due, days, interest, charges, value } = arrearsOf(loan, now);
  const [last] = loan.payments;
  const late = loan.payments.reduce((sum, one) => sum + one.lateInterest, 0);
  // Includes late interest, which is why a finished loan subtracts late again to get its plain
  // interest.
  const paid = loan.payments.reduce((sum, { amount }) => sum + amount, 0);
  // Skips the months that are already late: with 4 payments and 12 days, 4 + 1 + 1 gives month 6,
  // while month 5 is the one in arrears.
  const next = loan.payments.length + 1 + Math.ceil(days / 30);
  return {
    loan_id: loan.id,
    name: loan.name,
    category_desc: category.name,
    subcategory_desc: subcategory.name,
    category_image_url: loan.hasNoPicture ? undefined : `/outside/metas/${category.picture}.svg`,
    enterprise_name: lenderOf(loan),
    loan_status_id: loan.isFinished ? 3 : days ? 2 : 1,
    loan_status_desc: loan.isFinished ? 'Pagado' : days ? 'En mora' : 'Al día',
    paid_steps: loan.payments.length,
    total_steps: loan.steps,
    step_quota: terms.total_quota,
    total_quota: paid,
    next_payment_date:
      loan.isFinished || next > loan.steps ? undefined : dayOf(days ? loan.started + next * MONTH : due),
    starting_date: dayOf(loan.started),
    currents_date: dayOf(now),
    last_payment_date: last && dayOf(last.date),
    capital_total: terms.capital_total,
    capital: terms.capital,
    remainging_quota: balanceOf(loan),
    ...(days && {
      arrear_value: value,
      arrear_date: dateText(due),
      arrear_quota: nextQuota(loan).amount,
      days_on_arrear: days,
      interest_on_arrear: interest,
      interest_arrear_rate: '32,8%',
    }),
    interest_on_arrear_charged: late,
    charges,
    interest_rate: YEARLY,
    // The last instalment took what was left.
    ...(loan.isFinished
      ? { interest: add(paid, -late, -loan.requested), costs: add(terms.costs, terms.fga_cost), total: paid }
      : { interest: terms.interest, costs: terms.costs, total: add(terms.total, late, interest, charges) }),
    fga_cost: terms.fga_cost,
  };
}
