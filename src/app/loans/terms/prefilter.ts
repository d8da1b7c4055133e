import { LOAN_ADVICE, LOAN_FORM, LOAN_REJECTION } from '@core/navigation/pages/loans';

/** What the lender says at first sight of a customer. */
export const PrefilterStatus = {
  NO_PREFILTER: 0,
  INVALID: 1,
  PENDING: 2,
  LOCKED: 3,
  EVERYTHING_OK: 4,
  SKIP_FILTERS: 5,
} as const;

/** Where each answer leads. */
export const AFTER_PREFILTER = {
  [PrefilterStatus.NO_PREFILTER]: LOAN_ADVICE,
  [PrefilterStatus.INVALID]: LOAN_ADVICE,
  [PrefilterStatus.PENDING]: LOAN_ADVICE,
  [PrefilterStatus.LOCKED]: LOAN_REJECTION,
  [PrefilterStatus.EVERYTHING_OK]: LOAN_FORM,
  [PrefilterStatus.SKIP_FILTERS]: LOAN_FORM,
};

export const isPrefilterStatus = (status: number): status is keyof typeof AFTER_PREFILTER =>
  status in AFTER_PREFILTER;
