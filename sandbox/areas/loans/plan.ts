/** What the lender takes each month, and the same for a year. */
export const MONTHLY = 0.0185;
export const YEARLY = '24,6%';

const withVat = (amount: number) => Math.round(amount * 1.19);

/** The whole plan of a loan: what reaches the customer and what it costs add up to what is paid back. */
export function termsOf(requested: number, steps: number) {
  const quota = Math.round((requested * MONTHLY) / (1 - (1 + MONTHLY) ** -steps));
  const total = quota * steps;
  const costs = withVat(requested * 0.04);
  const fga_cost = withVat(requested * 0.03);
  return {
    capital_total: requested,
    capital: requested - costs - fga_cost,
    total_quota: quota,
    total_steps: steps,
    interest_rate: YEARLY,
    interest: total - requested,
    costs,
    fga_cost,
    total,
  };
}
