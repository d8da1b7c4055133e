import type { Costs } from '../money/cost-quote';

export interface LoansQuery {
  /** From 1. */
  current_page: number;
  items_per_page: number;
  is_active: boolean;
  /** Null for the customer's own loans, the community's `provider_id` for those of its programme. */
  vault_id: string | number | null;
  /** 3 asks for finished loans. */
  loan_status_id?: number;
}

export interface Paged<Item> {
  items: Item[];
  current_page: number;
  items_per_page: number;
  total_items: number;
}

export interface LoansPage extends Paged<LoanRecord> {
  /** The customer meets the lender's requirements. */
  is_available: boolean;
  is_first_time: boolean;
  loan_product_id: string | number;
}

export interface LoanRecord {
  loan_id: string | number;
  /** As the customer named it. */
  name: string;
  category_desc: string;
  subcategory_desc: string;
  category_image_url?: string;
  enterprise_name: string;
  /** 1 up to date, 3 finished, any other in arrears. */
  loan_status_id: number;
  loan_status_desc: string;
  paid_steps: number;
  total_steps: number;
  step_quota: number;
  total_quota: number;
  next_payment_date?: string;
  starting_date: string;
  currents_date: string;
  last_payment_date: string;
  /** Requested; `capital` is what was paid out. */
  capital_total: number;
  capital: number;
  /** What is still owed. */
  remainging_quota: number;
  arrear_value?: number;
  arrear_date?: string;
  arrear_quota?: number;
  days_on_arrear?: number;
  interest_on_arrear?: number;
  interest_arrear_rate?: string;
  interest_on_arrear_charged?: number;
  charges: number;
  interest_rate: string;
  interest: number;
  costs: number;
  fga_cost: number;
  total: number;
}

export interface LoanProductTerms {
  min_amount: number;
  max_amount: number;
  amount_step: number;
  max_steps: number;
  repayment_frecuency: { periods: number; frequency_label: string; amount_threshold: number }[];
}

export interface LoanSimulation {
  loan_product_id: string | number;
  /** Whole pesos. */
  capital: number;
  total_steps: number;
}

export interface LoanTerms {
  capital_total: number;
  capital: number;
  total_quota: number;
  total_steps: number;
  interest_rate: string;
  interest: number;
  costs: number;
  fga_cost: number;
  total: number;
}

/** Each offer may come as the JSON text of its terms. */
export interface LoanOffers {
  expected_loan_terms?: LoanTerms | string;
  suggested_loan_terms?: LoanTerms | string;
}

export interface LoanAgreement {
  terms_conditions: { content: string };
  agreement: { agreement_id: string | number; content: string };
}

/** What the customer calls the loan and what it is for. */
export interface FirstFormFired {
  name: string;
  category: string | number;
  subCategory: string | number;
}

export interface LoanAcceptance extends LoanSimulation {
  agreement_id: string | number;
  subcategory_id: string | number;
  name: string;
}

export interface LoanPaymentInfo {
  next_payment: number;
  payment_deadline: string;
  total_payment: number;
}

export interface LoanPayment {
  amount: number | string;
  ip_address: string | null;
  loan_id: string | number | null;
  pin: string;
}

export interface LoanPaymentResult {
  transaction_name?: string;
  date?: string;
  origin_user_phonenumber?: string;
  enterprise_name?: string;
  sequence?: string | number;
  costs?: Costs;
  amount?: number;
  transaction_status?: {
    status?: string;
    status_id?: number;
    created_date?: string;
    paid_out_date?: string;
  };
}

export interface LoanPaymentItem {
  payment_date: string;
  description: string;
  loan_name: string;
  amount: number;
  capital: number;
  interest: number;
  interest_on_arrear: number;
  balance: number;
  loan_id: string | number;
}
