import type { LoanOffers, LoanTerms } from '@core/backend/loans/loans.types';

/** An offer may come as the JSON text of its terms. */
export const readTerms = (terms?: LoanTerms | string | null): LoanTerms | null | undefined =>
  typeof terms === 'string' ? (JSON.parse(terms) as LoanTerms | null) : terms;

/** What the lender expects to grant, or else what it suggests instead. */
export const offerOf = (offers?: LoanOffers): LoanTerms | undefined =>
  readTerms(offers?.expected_loan_terms) ?? readTerms(offers?.suggested_loan_terms) ?? undefined;
