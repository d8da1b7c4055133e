import type { Routes } from '@angular/router';

/** The home, and what its widgets lead to. */
export const HOME_ROUTES: Routes = [
  { path: '', loadComponent: () => import('./dashboard.page').then((file) => file.DashboardPage) },
  { path: 'first-time', loadComponent: () => import('./first-time.page').then((file) => file.FirstTimePage) },
  { path: 'bazar', loadComponent: () => import('./store/store.page').then((file) => file.HomePage) },
];
