import { ValidationSessionStatus } from '@core/backend/sign-up/didit.service';

/** Where a registration goes on after the identity check; an unfinished check is offered again. */
export const VALIDATION_SESSION_ROUTES: Record<ValidationSessionStatus, string> = {
  [ValidationSessionStatus.NOT_STARTED]: '/register/identity-check',
  [ValidationSessionStatus.IN_PROGRESS]: '/register/identity-check',
  [ValidationSessionStatus.IN_REVIEW]: '/register/in-review-identity',
  [ValidationSessionStatus.APPROVED]: '/register/document-resume',
  [ValidationSessionStatus.DECLINED]: '/register/disapproved-identity',
};
