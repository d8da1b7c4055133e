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
  {
    path: 'ach/ach-cuentas-inscritas',
    loadComponent: () =>
      import('./accounts/ach-cuentas-inscritas.page').then((file) => file.AchCuentasInscritasPage),
  },
  {
    path: 'ach/ach-cuenta-detalle',
    loadComponent: () =>
      import('./accounts/ach-cuenta-detalle.page').then((file) => file.AchCuentaDetallePage),
  },
  {
    path: 'ach/ach-primera-vez',
    loadComponent: () => import('./accounts/ach-primera-vez.page').then((file) => file.AchPrimeraVezPage),
  },
  {
    path: 'ach/ach-inscribir-cuenta',
    loadComponent: () =>
      import('./registration/ach-inscribir-cuenta.page').then((file) => file.AchInscribirCuentaPage),
  },
  {
    path: 'ach/ach-inscribir-titular',
    loadComponent: () =>
      import('./registration/ach-inscribir-titular.page').then((file) => file.AchInscribirTitularPage),
  },
  {
    path: 'ach/ach-inscribir-confirmacion',
    loadComponent: () =>
      import('./registration/ach-inscribir-confirmacion.page').then(
        (file) => file.AchInscribirConfirmacionPage,
      ),
  },
  {
    path: 'ach/ach-transferencia-valor',
    loadComponent: () =>
      import('./transfer/ach-transferencia-valor.page').then((file) => file.AchTransferenciaValorPage),
  },
  {
    path: 'ach/ach-transaccion-asunto',
    loadComponent: () =>
      import('./transfer/ach-transaccion-asunto.page').then((file) => file.AchTransaccionAsuntoPage),
  },
  {
    path: 'ach/ach-account-info',
    loadComponent: () => import('./receiving/ach-account-info.page').then((file) => file.AchAccountInfoPage),
  },
  {
    path: 'remittances/account-info',
    loadComponent: () => import('./receiving/account-info.page').then((file) => file.AccountInfoPage),
  },
  {
    path: 'remittances/test-modal',
    loadComponent: () =>
      import('@flows/remittances/remittances-register.modal').then((file) => file.RemittancesRegisterModal),
  },

  // No button leads here.
  { path: 'webview/historic-pse', redirectTo: 'my-money/pse/historic-pse' },
  {
    path: 'my-money/pse',
    loadComponent: () => import('./older/pending-pse.page').then((file) => file.PendingPsePage),
  },
  {
    path: 'my-money/pse/pending',
    loadComponent: () => import('./older/pending-pse.page').then((file) => file.PendingPsePage),
  },
  {
    path: 'my-money/pse/form-pse',
    loadComponent: () => import('./older/form-pse.page').then((file) => file.FormPsePage),
  },
  {
    path: 'my-money/pse/ammount-pse',
    loadComponent: () => import('./older/ammount-pse.page').then((file) => file.AmmountPsePage),
  },
  {
    path: 'my-money/pse/subject-pse',
    loadComponent: () => import('./older/subject-pse.page').then((file) => file.SubjectPsePage),
  },
  {
    path: 'ach/ach-transaccion-costos',
    loadComponent: () =>
      import('./older/ach-transaccion-costos.page').then((file) => file.AchTransaccionCostosPage),
  },
  {
    path: 'ach/ach-promtion-info',
    loadComponent: () => import('./older/ach-promtion-info.page').then((file) => file.AchPromtionInfoPage),
  },
];
