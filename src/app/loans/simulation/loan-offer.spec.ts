import type { LoanTerms } from '@core/backend/loans/loans.types';
import { offerOf } from './loan-offer';

const expected = { total: 1 } as LoanTerms;
const suggested = { total: 2 } as LoanTerms;

it.each([
  ['both', { expected_loan_terms: expected, suggested_loan_terms: suggested }, 1],
  ['a suggestion only', { suggested_loan_terms: suggested }, 2],
  ['JSON text', { expected_loan_terms: 'null', suggested_loan_terms: JSON.stringify(suggested) }, 2],
  ['neither', {}, undefined],
])('an answer with %s', (_, offers, total) => expect(offerOf(offers)?.total).toBe(total));
