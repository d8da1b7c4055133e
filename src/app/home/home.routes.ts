import type { Routes } from '@angular/router';

/** The home, and what its widgets lead to. */
export const HOME_ROUTES: Routes = [
  { path: '', loadComponent: () => import('./dashboard.page').then((file) => file.DashboardPage) },
  {
    path: 'first-time',
    loadComponent: () => import('./older/first-time.page').then((file) => file.FirstTimePage),
  },
  {
    path: 'modal-notifications',
    loadComponent: () =>
      import('./inbox/modal-notifications.page').then((file) => file.ModalNotificationsPage),
  },
  {
    path: 'modal-notifications/confirmation-pin-notifications',
    loadComponent: () =>
      import('./inbox/confirmation-pin-notifications.page').then(
        (file) => file.ConfirmationPinNotificationsPage,
      ),
  },
  { path: 'bazar', loadComponent: () => import('./store/store.page').then((file) => file.HomePage) },
];
