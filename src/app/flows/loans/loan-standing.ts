import type { LoanRecord } from '@core/backend/loans/loans.types';

const UP_TO_DATE = 1;

/** Whatever is not up to date counts as late. */
export const isArrear = (loan: Pick<LoanRecord, 'loan_status_id'>): boolean =>
  loan.loan_status_id !== UP_TO_DATE;

/** "4 / 12", or nothing while either is not known. */
export const paidSteps = ({ paid_steps, total_steps }: Pick<LoanRecord, 'paid_steps' | 'total_steps'>) =>
  paid_steps == null || !total_steps ? '' : `${paid_steps} / ${total_steps}`;

export const daysInArrears = ({ days_on_arrear: days }: Pick<LoanRecord, 'days_on_arrear'>): string =>
  days == null ? '' : `${days} ${days > 1 ? 'días' : 'dia'} en mora`;
