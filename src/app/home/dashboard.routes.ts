import type { Routes } from '@angular/router';
import { dashboardTokenGuard } from './dashboard-token.guard';

const PAGES: Routes = [
  { path: '', loadComponent: () => import('./dashboard.page').then((file) => file.DashboardPage) },
  {
    path: 'modal-settings',
    loadComponent: () =>
      import('../shell/side-menu/modal-settings.page').then((file) => file.ModalSettingsPage),
  },
  {
    path: 'permissions',
    loadComponent: () => import('../shell/side-menu/permissions.page').then((file) => file.PermissionsPage),
  },
  {
    path: 'money-confirmation-pin',
    loadComponent: () =>
      import('@flows/pin/money-confirmation-pin.page').then((file) => file.MoneyConfirmationPinPage),
  },
  {
    path: '',
    loadChildren: () => import('../transfers/transfers.routes').then((file) => file.TRANSFERS_ROUTES),
  },
  { path: 'first-time', loadComponent: () => import('./first-time.page').then((file) => file.FirstTimePage) },
  {
    path: 'pep-person',
    loadComponent: () =>
      import('../auth/register/notices/pep-person.page').then((file) => file.PepPersonPage),
  },
  {
    path: 'webview',
    loadComponent: () => import('../shell/webview/webview.page').then((file) => file.WebviewPagePage),
  },
];

export const DASHBOARD_ROUTES: Routes = [
  { path: '', canActivateChild: [dashboardTokenGuard], children: PAGES },
];
