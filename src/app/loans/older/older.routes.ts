import { isDevMode } from '@angular/core';
import type { Routes } from '@angular/router';

/** Pages that no button opens. */
export const OLDER_LOAN_ROUTES: Routes = [
  {
    path: 'credit-review',
    loadComponent: () => import('./credit-review.page').then((file) => file.CreditReviewPage),
  },
  {
    path: 'credit-red-flight',
    loadComponent: () => import('./credit-red-flight.page').then((file) => file.CreditRedFlightPage),
  },
  {
    path: 'credit-biometry',
    loadComponent: () => import('./credit-biometry.page').then((file) => file.CreditBiometryPage),
  },
  {
    path: 'credit-reject-biometry',
    loadComponent: () =>
      import('./credit-reject-biometry.page').then((file) => file.CreditRejectBiometryPage),
  },
  {
    path: 'credit-new-info',
    loadComponent: () => import('./credit-new-info.page').then((file) => file.CreditNewInfoPage),
  },
  {
    path: 'credit-terms-all',
    loadComponent: () => import('./credit-terms-all.page').then((file) => file.CreditTermsAllPage),
  },
  // Leads to a contract without any check: never in the hands of a customer.
  ...(isDevMode()
    ? [
        {
          path: 'credit-validate-id',
          loadComponent: () => import('./credit-validate-id.page').then((file) => file.CreditValidateIdPage),
        },
      ]
    : []),
];
