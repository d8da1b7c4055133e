import type { LoanOffers, LoanRecord } from '../../backend/loans/loans.types';
import { homePage } from '../page';

/** The colours that a loan brings along: those of its lender. */
export interface LoanPalette {
  /** Behind the box with the report. */
  bgBox: string;
  contrastBox: string;
  textBox: string;
  /** The button that pays. */
  btnBg: string;
  btnTxt: string;
  /** Names and links. */
  dark: string;
}

interface LoanLook {
  palette: LoanPalette;
  /** Of the credit programme of a partner. */
  isRirur?: boolean;
}

type ProductId = string | number;

/** Loans in progress and finished ones. */
export const LOANS = homePage('credit-list');

// The way to a loan. What the customer has chosen is kept by `LoanFlow`.
export const LOAN_CALCULATOR = homePage<{ logo: string; loan_product_id?: ProductId }>('credit-calculator');
export const LOAN_SIMULATION = homePage<{ data: LoanOffers; loan_product_id?: ProductId }>(
  'credit-simulator',
);
export const LOAN_TERMS = homePage('credit-terms');
/** What the lender says to a customer who may not apply yet, as markup. */
export const LOAN_ADVICE = homePage<{ stringHtml?: string }>('credit-advice');
export const LOAN_REJECTION = homePage<{ stringHtml?: string }>('credit-reject');
export const LOAN_FORM = homePage<{ stringHtml?: string }>('credit-forms');
export const PREAPPROVED_LOAN = homePage('credit-preapproved');
export const LOAN_CONTRACT = homePage('credit-contract');
export const LOAN_CONFIRMATION = homePage('credit-confirm');

// A loan in progress, which is kept under `credit`.
export const LOAN = homePage<LoanLook>('credit-detail');
export const LOAN_COSTS = homePage<{ credit: LoanRecord }>('credit-loan-description');
export const LOAN_PAYMENT = homePage<{ firstColor?: string; secondColor?: string }>('credit-pay');
export const LOAN_PAYMENTS = homePage<Partial<LoanLook>>('credit-payments');
export const FINISHED_LOAN = homePage<{ loan: LoanRecord }>('credit-detail-history');
