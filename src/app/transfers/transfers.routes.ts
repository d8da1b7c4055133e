import type { Routes } from '@angular/router';
import { HOME } from '@core/navigation/pages/roots';

const recipients = () => import('./recipient/list-contact.page').then((file) => file.ListContactPage);

/** Sending money to customers, and asking them for it. */
export const TRANSFERS_ROUTES: Routes = [
  // Nothing stands here by itself.
  { path: 'my-money', pathMatch: 'full', redirectTo: `/${HOME.address}` },
  { path: 'my-money/list-contact', loadComponent: recipients },
  { path: 'community-list/send', loadComponent: recipients },
  { path: 'community-list/request', loadComponent: recipients },
  {
    path: 'send-money-transaction',
    loadComponent: () =>
      import('./amount/send-money-transaction.page').then((file) => file.SendMoneyTransactionPage),
  },
  {
    path: 'send-money-confirm',
    loadComponent: () =>
      import('./subject/send-money-confirm.page').then((file) => file.SendMoneyConfirmPage),
  },
];
