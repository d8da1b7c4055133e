/*
 * Maps the addresses of the savings area to their pages, with the goal routes spread in first.
 * Each page listed here is imported when its address is first opened, so a class renamed in its
 * file must be renamed in the matching then as well.
 */
import type { Routes } from '@angular/router';
import { GOAL_ROUTES } from './goals/goals.routes';

/** Goals, pockets and the piggy. */
export const SAVINGS_ROUTES: Routes = [
  ...GOAL_ROUTES,
  { path: 'quib', loadComponent: () => import('./quib/quib.page').then((file) => file.QuibPage) },
  {
    path: 'quib/quib-redem',
    // The 'quib' entry has no child routes, so it cannot match this longer address and the router
    // goes on to this one. The page is a sibling, not drawn inside the piggy's page.
    loadComponent: () => import('./redemptions/redem.page').then((file) => file.RedemPage),
  },
  {
    path: 'shared-social',
    loadComponent: () => import('./referrals/shared-social.page').then((file) => file.SharedSocialPage),
  },
  {
    path: 'pocket-list',
    loadComponent: () => import('./pockets/pocket-list.page').then((file) => file.PocketListPage),
  },
  {
    path: 'pocket-first',
    loadComponent: () => import('./pockets/cofres-first.page').then((file) => file.CofresFirstPage),
  },
  {
    path: 'pocket-crear',
    loadComponent: () => import('./pockets/pocket-crear.page').then((file) => file.PocketCrearPage),
  },
  {
    path: 'pocket-seleccion-imagen',
    loadComponent: () =>
      import('./pockets/pocket-seleccion-imagen.page').then((file) => file.PocketSeleccionImagenPage),
  },
  {
    path: 'pocket-seleccion-imagen-confirmacion',
    loadComponent: () =>
      import('./pockets/pocket-seleccion-imagen-confirmacion.page').then(
        (file) => file.PocketSeleccionImagenConfirmacionPage,
      ),
  },
];
