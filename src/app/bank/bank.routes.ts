import type { Routes } from '@angular/router';

/** Money from and to other banks, and from abroad. */
export const BANK_ROUTES: Routes = [
  {
    path: 'my-money/pse/historic-pse',
    loadComponent: () => import('./top-up/historic-pse.page').then((file) => file.HistoricPsePage),
  },
  {
    path: 'my-money/pse/favorites-pse',
    loadComponent: () => import('./top-up/favorites-pse.page').then((file) => file.FavoritesPsePage),
  },
];
