import type { Routes } from '@angular/router';

const history = () => import('./mi-historial.page').then((file) => file.MiHistorialPage);

/** What happened to the customer's money. */
export const HISTORY_ROUTES: Routes = [
  { path: 'mi-historial', loadComponent: history },
  {
    path: 'mi-historial/mi-historial-ayuda',
    loadComponent: () => import('./mi-historial-ayuda.page').then((file) => file.MiHistorialAyudaPage),
  },
  { path: 'community-list/history', loadComponent: history },
  {
    path: 'my-record',
    loadComponent: () => import('./older/my-record.page').then((file) => file.MyRecordPage),
  },
];
