import type { Routes } from '@angular/router';
import { ADDRESS_KINDS } from './addresses/address-kinds';

/** What customers know and change of themselves. */
export const ACCOUNT_ROUTES: Routes = [
  {
    path: 'my-account',
    loadComponent: () => import('./profile/my-account.page').then((file) => file.MyAccountPage),
  },
  {
    path: 'my-account/account-change-number',
    loadComponent: () =>
      import('./profile/account-change-number.page').then((file) => file.AccountChangeNumberPage),
  },
  {
    path: 'my-account/account-verify-pin',
    loadComponent: () =>
      import('./profile/account-verify-pin.page').then((file) => file.AccountVerifyPinPage),
  },
  {
    path: 'list-direction',
    loadComponent: () => import('./addresses/address-list.page').then((file) => file.ListDirectionPage),
  },
  {
    path: 'list-direction/create-edit-direction',
    loadComponent: () =>
      import('./addresses/create-edit-direction.page').then((file) => file.CreateEditDirectionPage),
  },
  {
    path: 'list-email',
    loadComponent: () => import('./addresses/address-list.page').then((file) => file.ListEmailPage),
  },
  {
    path: 'list-email/create-edit-email',
    loadComponent: () =>
      import('./addresses/create-edit-email.page').then((file) => file.CreateEditEmailPage),
  },
  {
    path: 'security-and-auth',
    loadComponent: () => import('./security/security-and-auth.page').then((file) => file.SecurityAndAuthPage),
  },
  {
    path: 'limits',
    loadComponent: () => import('./limits/limits.page').then((file) => file.LimitsPage),
  },
  {
    path: 'change-account',
    loadComponent: () => import('./ordinary/change-account.page').then((file) => file.ChangeAccountPage),
  },
  {
    path: 'change-account-survey',
    loadComponent: () =>
      import('./ordinary/change-account-survey.page').then((file) => file.ChangeAccountSurveyPage),
  },
  ...['pending-ordinary', 'change-account-process'].map((path) => ({
    path,
    loadComponent: () =>
      import('./ordinary/change-account-process.page').then((file) => file.ChangeAccountProcessPage),
  })),
  {
    path: 'confirm-email',
    loadComponent: () =>
      import('./email-confirmation/confirm-email.page').then((file) => file.ConfirmEmailPage),
  },

  // No page leads here.
  {
    path: 'notyfications',
    loadComponent: () => import('./older/notyfications.page').then((file) => file.NotyficationsPage),
  },
  {
    path: 'list-direction/confirmation-pin-direction',
    loadComponent: () => import('./older/confirmation-pin.page').then((file) => file.ConfirmationPinPage),
    data: { kind: ADDRESS_KINDS.postal },
  },
  {
    path: 'list-email/confirmation-pin-email',
    loadComponent: () => import('./older/confirmation-pin.page').then((file) => file.ConfirmationPinPage),
    data: { kind: ADDRESS_KINDS.email },
  },
];
