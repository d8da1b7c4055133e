import type { LoanRecord } from '@core/backend/loans/loans.types';
import { paymentChoices } from './payment-choices';

const info = { next_payment: 187_960, payment_deadline: '2026-04-15', total_payment: 1_541_518 };

it.each([
  ['in arrears', { arrear_value: 90_500, arrear_date: '3/4/2026' }, ['mora', 90_500]],
  ['that owes nothing late', { arrear_value: 0 }, ['quota', 187_960]],
  // The backend leaves it out for a healthy loan.
  ['without a word of arrears', {}, ['quota', 187_960]],
])('a loan %s', (_, loan, first) => {
  const choices = paymentChoices(loan as LoanRecord, info);
  expect(choices.map(({ value, amount }) => [value, amount])).toEqual([first, ['total', 1_541_518]]);
});
