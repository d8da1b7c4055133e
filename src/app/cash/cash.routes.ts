import type { Routes } from '@angular/router';

/** Cash from a correspondent, and whatever a code of five digits stands for. */
export const CASH_ROUTES: Routes = [
  { path: 'maps', loadComponent: () => import('./map/points-map.page').then((file) => file.PointsMapPage) },
  { path: 'retiro', loadComponent: () => import('./withdrawal/retiro.page').then((file) => file.RetiroPage) },
  {
    path: 'retiro/ingreso-retiro',
    loadComponent: () => import('./withdrawal/ingreso-retiro.page').then((file) => file.IngresoRetiroPage),
  },
  {
    path: 'retiro/codigo-retiro',
    loadComponent: () => import('./withdrawal/codigo-retiro.page').then((file) => file.CodigoRetiroPage),
  },
  {
    path: 'retiro/corresponsales',
    loadComponent: () =>
      import('./correspondents/corresponsales.page').then((file) => file.CorresponsalesPage),
  },
  {
    path: 'money-response-transaction',
    loadComponent: () =>
      import('./point-code/money-response-transaction.page').then(
        (file) => file.MoneyResponseTransactionPage,
      ),
  },
];
