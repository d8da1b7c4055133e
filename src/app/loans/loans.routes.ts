import type { Routes } from '@angular/router';
import { LOAN_APPLICATION_ROUTES } from './application.routes';

/** From the simulation to the contract, and the loans that the customer pays back. */
export const LOANS_ROUTES: Routes = [
  {
    path: 'credit-list',
    loadComponent: () => import('./home/credit-list.page').then((file) => file.CreditListPage),
  },
  {
    path: 'credit-calculator',
    loadComponent: () =>
      import('./calculator/credit-calculate.page').then((file) => file.CreditCalculatePage),
  },
  {
    path: 'credit-simulator',
    loadComponent: () =>
      import('./simulation/credit-simulator.page').then((file) => file.CreditSimulatorPage),
  },
  {
    path: 'credit-terms',
    loadComponent: () => import('./terms/credit-terms.page').then((file) => file.CreditTermsPage),
  },
  {
    path: 'credit-advice',
    loadComponent: () => import('./outcome/credit-advice.page').then((file) => file.CreditAdvicePage),
  },
  {
    path: 'credit-reject',
    loadComponent: () => import('./outcome/credit-reject.page').then((file) => file.CreditRejectPage),
  },
  ...LOAN_APPLICATION_ROUTES,
  {
    path: 'credit-detail',
    loadComponent: () => import('./detail/credit-detail.page').then((file) => file.CreditDetailPage),
  },
  {
    path: 'credit-loan-description',
    loadComponent: () =>
      import('./detail/credit-loan-description.page').then((file) => file.CreditLoanDescriptionPage),
  },
  {
    path: 'credit-pay',
    loadComponent: () => import('./payment/credit-pay.page').then((file) => file.CreditPayPage),
  },
  {
    path: 'credit-payments',
    loadComponent: () =>
      import('./payment-history/credit-payments.page').then((file) => file.CreditPaymentsPage),
  },
  {
    path: 'credit-detail-history',
    loadComponent: () =>
      import('./finished/credit-detail-history.page').then((file) => file.CreditDetailHistoryPage),
  },
];
