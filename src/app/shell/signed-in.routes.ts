import type { Routes } from '@angular/router';
import { HISTORY_ROUTES } from '@flows/history/history.routes';
import { COMMONS_PAGES_ROUTES } from '@flows/steps/steps.routes';
import { ACCOUNT_ROUTES } from '../account/account.routes';
import { BANK_ROUTES } from '../bank/bank.routes';
import { BRE_B_ROUTES } from '../breb/bre-b.routes';
import { CARD_ROUTES } from '../card/card.routes';
import { CASH_ROUTES } from '../cash/cash.routes';
import { COMMUNITIES_ROUTES } from '../communities/communities.routes';
import { HOME_ROUTES } from '../home/home.routes';
import { LOANS_ROUTES } from '../loans/loans.routes';
import { SAVINGS_ROUTES } from '../savings/savings.routes';
import { TRANSFERS_ROUTES } from '../transfers/transfers.routes';

const PAGES: Routes = [
  ...ACCOUNT_ROUTES,
  ...BANK_ROUTES,
  ...BRE_B_ROUTES,
  ...CASH_ROUTES,
  ...COMMUNITIES_ROUTES,
  ...HISTORY_ROUTES,
  ...HOME_ROUTES,
  ...LOANS_ROUTES,
  ...SAVINGS_ROUTES,
  ...TRANSFERS_ROUTES,
  {
    path: 'modal-settings',
    loadComponent: () => import('./side-menu/modal-settings.page').then((file) => file.ModalSettingsPage),
  },
  {
    path: 'permissions',
    loadComponent: () => import('./side-menu/permissions.page').then((file) => file.PermissionsPage),
  },
  {
    path: 'money-confirmation-pin',
    loadComponent: () =>
      import('@flows/pin/money-confirmation-pin.page').then((file) => file.MoneyConfirmationPinPage),
  },
  {
    path: 'pep-person',
    loadComponent: () =>
      import('../auth/register/notices/pep-person.page').then((file) => file.PepPersonPage),
  },
  {
    path: 'webview',
    loadComponent: () => import('./webview/webview.page').then((file) => file.WebviewPagePage),
  },
];

/** Every page that needs a session, by the path below which it stands: the tables of the features, side by side. */
export const SIGNED_IN_ROUTES = {
  'dashboard-menu/home': PAGES,
  common: COMMONS_PAGES_ROUTES,
  visa: CARD_ROUTES,
} satisfies Record<string, Routes>;
