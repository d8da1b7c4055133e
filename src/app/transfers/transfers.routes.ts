import type { Routes } from '@angular/router';

const recipients = () => import('./recipient/list-contact.page').then((file) => file.ListContactPage);

/** Sending money to customers, and asking them for it. */
export const TRANSFERS_ROUTES: Routes = [
  {
    path: 'my-money',
    pathMatch: 'full',
    loadComponent: () => import('./older/my-money.page').then((file) => file.MyMoneyPage),
  },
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
