import type { VaultId } from '../savings/pocket.types';
import type { ChargedCosts } from './cost-quote';
import type { TransactionRecord } from './transaction.types';

/** The whole account: main balance and pockets. */
export interface Balance {
  /** The customer's id towards pockets and communities. */
  account_id: string;
  available_balance: number;
}

export interface Caps {
  deposit_top_percentage: number;
  cashin_top: number;
  deposit_top: number;
  cashout_top: number;
  transaction_top: number;
  amount_uvt: number;
  top_gmf: number;
}

export interface OperationLimit {
  operation_id: number;
  operation_description: string;
  hint: string;
  min_amount_per_op: number;
  max_amount_per_op: number;
  max_times_in_interval: number;
  max_amount_in_interval: number;
}

/** What is left out stays as it is. */
export type OperationLimitChange = Pick<OperationLimit, 'operation_id'> &
  Partial<Pick<OperationLimit, 'max_amount_per_op' | 'max_times_in_interval' | 'max_amount_in_interval'>>;

export interface HistoryPage {
  /** Of all movements, not of this page. */
  count: number;
  historic_items: TransactionRecord[];
}

/** Money sent to customers or asked of them. */
export interface MoneyOrder {
  amount: number | string;
  /** User ids: a list, or one text with commas between them. */
  recipients: string | string[];
  subject: string | null;
  pin: string;
  /** Null for the main balance. */
  pocket_id: VaultId | null;
  phone?: string;
  displayName?: string;
  /** The same transfer carries the same id, however often it is sent. */
  transfer_id?: string;
}

/** The question for what stands behind a code given at a point of sale. */
export type PointCodeQuery = ({ withdrawal_number: string } | { payment_number: string }) & {
  /** Absent where it could not be learnt. */
  user_id?: string;
};

/** What stands behind it: one of the three ids, and `ammount` where a merchant is paid. */
export interface PointCode {
  withdrawal_request_id?: string;
  withdrawal_pay_request_id?: string;
  payment_request_id?: string;
  amount?: number | string;
  ammount?: number | string;
  applicant_name?: string;
  creation_date?: string;
  costs?: ChargedCosts;
  operation_id?: number;
  correspondent_id?: number;
  destination_account_id?: string;
}

export interface PointCodePayment {
  pin: string;
  request_id: string;
  /** The code as typed. */
  request_number: string;
  pocket_id: VaultId | null;
}

export interface PointCodeResult {
  /** 4 on a withdrawal and 5 on a payment: the correspondent still has to finish it. */
  otp_type?: number;
  message?: string;
  sequence?: string | number;
}
