import type { Routes } from '@angular/router';
import { OLDER_LOAN_ROUTES } from './older/older.routes';

/** From the application form to the money. */
export const LOAN_APPLICATION_ROUTES: Routes = [
  {
    path: 'credit-forms',
    loadComponent: () => import('./application/credit-forms.page').then((file) => file.CreditFormsPage),
  },
  {
    path: 'credit-preapproved',
    loadComponent: () => import('./offer/credit-preapproved.page').then((file) => file.CreditPreapprovedPage),
  },
  {
    path: 'credit-contract',
    loadComponent: () => import('./contract/credit-contract.page').then((file) => file.CreditContractPage),
  },
  {
    path: 'credit-confirm',
    loadComponent: () => import('./confirmation/credit-confirm.page').then((file) => file.CreditConfirmPage),
  },
  ...OLDER_LOAN_ROUTES,
];
