import { repaymentOptions } from './repayment-options';

const plan = (amount_threshold: number, periods: number) => ({
  amount_threshold,
  periods,
  frequency_label: `${periods} cuotas`,
});

const PLANS = [plan(2_000_000, 24), plan(500_000, 6), plan(1_000_000, 12)];

it.each([
  ['within the first threshold', 300_000, [6]],
  ['between two', 800_000, [6, 12]],
  ['exactly at one', 1_000_000, [6, 12]],
  ['above all', 5_000_000, [6, 12, 24]],
  ['not chosen yet', 0, [6, 12, 24]],
])('an amount %s', (_, amount, periods) => {
  expect(repaymentOptions(PLANS, amount).map((one) => one.periods)).toEqual(periods);
});

it('goes by the number of instalments, whatever the threshold, and by what was sent first', () => {
  const plans = [plan(500_000, 12), plan(500_000, 24), plan(1_000_000, 6)];
  expect(repaymentOptions(plans, 400_000).map((one) => one.periods)).toEqual([12, 6]);
});
