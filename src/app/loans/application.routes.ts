import type { Routes } from '@angular/router';

/** From the application form to the money. */
export const LOAN_APPLICATION_ROUTES: Routes = [
  {
    path: 'credit-forms',
    loadComponent: () => import('./application/credit-forms.page').then((file) => file.CreditFormsPage),
  },
];
