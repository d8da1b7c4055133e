/*
 * Maps the addresses below the card section to their pages. Each page is imported when its route
 * is first opened, so its code is not loaded before it is needed.
 */
import type { Routes } from '@angular/router';

/** The debit card: its home, and what is done with it. */
export const CARD_ROUTES: Routes = [
  {
    path: '',
    pathMatch: 'full',
    // An empty path fits the beginning of any address; pathMatch 'full' limits this route to the
    // bare address of the section.
    loadComponent: () => import('./home/visa.page').then((file) => file.VisaPage),
  },
  { path: 'lock', loadComponent: () => import('./reasons/reason.page').then((file) => file.LockPage) },
  { path: 'cancel', loadComponent: () => import('./reasons/reason.page').then((file) => file.CancelPage) },
  { path: 'topes', loadComponent: () => import('./limits/topes.page').then((file) => file.TopesPage) },
  { path: 'info', loadComponent: () => import('./help/info.page').then((file) => file.InfoPage) },

  // A new card.
  {
    path: 'request-visa',
    loadComponent: () => import('./request/request-visa.page').then((file) => file.RequestVisaPage),
  },
  {
    path: 'visa-address-list',
    loadComponent: () => import('./request/visa-address-list.page').then((file) => file.VisaAddressListPage),
  },
  {
    path: 'acept-terms',
    loadComponent: () => import('./terms/acept-terms.page').then((file) => file.AcceptTermsPage),
  },

  // A physical card that has arrived.
  {
    path: 'acept-terms-quib',
    loadComponent: () => import('./terms/acept-terms-quib.page').then((file) => file.AceptTermsQuibPage),
  },
  {
    path: 'active-physic',
    loadComponent: () => import('./activation/active-physic.page').then((file) => file.ActivePhysicPage),
  },
  {
    path: 'pin-physic',
    // Serves two ways in: ActivePhysicPage opens it after an activation, CardErrands for a change
    // of PIN.
    loadComponent: () => import('./activation/pin-physic.page').then((file) => file.PinPhysicPage),
  },
];
