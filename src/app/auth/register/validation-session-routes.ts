import { ValidationSessionStatus } from '@core/backend/sign-up/didit.service';
import type { Page } from '@core/navigation/page';
import { IDENTITY_CHECK, IDENTITY_DECLINED, IDENTITY_IN_REVIEW, SUMMARY } from './pages';

/** Where a registration goes on after the identity check; an unfinished check is offered again. */
export const VALIDATION_SESSION_ROUTES: Record<ValidationSessionStatus, Page> = {
  [ValidationSessionStatus.NOT_STARTED]: IDENTITY_CHECK,
  [ValidationSessionStatus.IN_PROGRESS]: IDENTITY_CHECK,
  [ValidationSessionStatus.IN_REVIEW]: IDENTITY_IN_REVIEW,
  [ValidationSessionStatus.APPROVED]: SUMMARY,
  [ValidationSessionStatus.DECLINED]: IDENTITY_DECLINED,
};
