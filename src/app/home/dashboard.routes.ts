import type { Routes } from '@angular/router';
import { MissingPage } from '@ui/missing.page';
import { DashboardPage } from './dashboard.page';
import { dashboardTokenGuard } from './dashboard-token.guard';

export const DASHBOARD_ROUTES: Routes = [
  { path: '', canActivate: [dashboardTokenGuard], component: DashboardPage },
  { path: 'modal-settings', component: MissingPage },
  { path: 'permissions', component: MissingPage },
  {
    path: 'money-confirmation-pin',
    loadComponent: () =>
      import('@flows/pin/money-confirmation-pin.page').then((file) => file.MoneyConfirmationPinPage),
  },
  {
    path: '',
    loadChildren: () => import('../transfers/transfers.routes').then((file) => file.TRANSFERS_ROUTES),
  },
  {
    path: 'webview',
    loadComponent: () => import('../shell/webview/webview.page').then((file) => file.WebviewPagePage),
  },
];
