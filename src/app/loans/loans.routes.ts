import type { Routes } from '@angular/router';

/** From the simulation to the contract, and the loans that the customer pays back. */
export const LOANS_ROUTES: Routes = [
  {
    path: 'credit-list',
    loadComponent: () => import('./home/credit-list.page').then((file) => file.CreditListPage),
  },
];
