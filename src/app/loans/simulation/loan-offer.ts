import type { LoanOffers, LoanTerms } from '@core/backend/loans/loans.types';

const read = (terms?: LoanTerms | string | null): LoanTerms | null | undefined =>
  typeof terms === 'string' ? (JSON.parse(terms) as LoanTerms | null) : terms;

/** What the lender expects to grant, or else what it suggests instead. */
export const offerOf = (offers?: LoanOffers): LoanTerms | undefined =>
  read(offers?.expected_loan_terms) ?? read(offers?.suggested_loan_terms) ?? undefined;
