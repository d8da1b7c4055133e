import type { Routes } from '@angular/router';

/** Cash from a correspondent, and whatever a code of five digits stands for. */
export const CASH_ROUTES: Routes = [
  {
    path: 'retiro',
    children: [
      {
        path: '',
        pathMatch: 'full',
        loadComponent: () => import('./withdrawal/retiro.page').then((file) => file.RetiroPage),
      },
      {
        path: 'ingreso-retiro',
        loadComponent: () =>
          import('./withdrawal/ingreso-retiro.page').then((file) => file.IngresoRetiroPage),
      },
      {
        path: 'codigo-retiro',
        loadComponent: () => import('./withdrawal/codigo-retiro.page').then((file) => file.CodigoRetiroPage),
      },
    ],
  },
  {
    path: 'money-response-transaction',
    loadComponent: () =>
      import('./point-code/money-response-transaction.page').then(
        (file) => file.MoneyResponseTransactionPage,
      ),
  },
];
