import type { LoanRecord } from '@core/backend/loans/loans.types';

const UP_TO_DATE = 1;

/** Whatever is not up to date counts as late. */
export const isArrear = (loan: Pick<LoanRecord, 'loan_status_id'>): boolean =>
  loan.loan_status_id !== UP_TO_DATE;

export const daysInArrears = ({ days_on_arrear: days }: Pick<LoanRecord, 'days_on_arrear'>): string =>
  days == null ? '' : `${days} ${days > 1 ? 'días' : 'dia'} en mora`;
