import type { LoanProductTerms } from '@core/backend/loans/loans.types';

type Repayment = LoanProductTerms['repayment_frecuency'][number];

/**
 * In how many instalments an amount may be paid. The first threshold that it does not pass says how many
 * at most; above all of them every plan is open.
 */
export function repaymentOptions(plans: readonly Repayment[], amount: number): Repayment[] {
  const sorted = [...plans].sort((one, other) => one.amount_threshold - other.amount_threshold);
  const pivot = amount ? sorted.find(({ amount_threshold }) => amount_threshold >= amount) : undefined;
  return pivot ? sorted.filter(({ periods }) => periods <= pivot.periods) : sorted;
}
