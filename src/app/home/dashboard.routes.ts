import type { Routes } from '@angular/router';
import { MissingPage } from '@ui/missing.page';
import { DashboardPage } from './dashboard.page';
import { dashboardTokenGuard } from './dashboard-token.guard';

export const DASHBOARD_ROUTES: Routes = [
  { path: '', canActivate: [dashboardTokenGuard], component: DashboardPage },
  { path: 'modal-settings', component: MissingPage },
  { path: 'permissions', component: MissingPage },
  {
    path: 'webview',
    loadComponent: () => import('../shell/webview/webview.page').then((file) => file.WebviewPagePage),
  },
];
