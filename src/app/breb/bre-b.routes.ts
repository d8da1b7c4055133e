import type { Routes } from '@angular/router';
import { BREB } from '@core/navigation/pages/breb';
import { consentGuard, firstTimeGuard } from './start/guards';
import { transferGuard } from './transfer/transfer.guard';

const suspendKeys = () =>
  import('./keys/suspend/suspend-keys.page').then((file) => file.SuspendKeysComponent);

/** Keys of the customer, and transfers to those of others. */
export const BRE_B_ROUTES: Routes = [
  {
    path: 'bre-b',
    children: [
      {
        path: 'onboarding',
        loadComponent: () => import('./start/onboarding.page').then((file) => file.OnboardingComponent),
      },
      {
        path: 'terms',
        loadComponent: () => import('./start/terms.page').then((file) => file.TermsComponent),
      },
      {
        path: '',
        canActivate: [firstTimeGuard, consentGuard],
        children: [
          {
            path: '',
            pathMatch: 'full',
            loadComponent: () => import('./zone/bre-b-zone.page').then((file) => file.BreBZoneComponent),
          },
          { path: 'zone', redirectTo: `/${BREB.address}` },
          {
            path: 'active',
            loadComponent: () => import('./keys/active-keys.page').then((file) => file.ActiveKeysComponent),
          },
          {
            path: 'register',
            loadComponent: () =>
              import('./keys/register-keys.page').then((file) => file.RegisterKeysComponent),
          },
          {
            path: 'change',
            loadComponent: () =>
              import('./keys/change/change-keys.page').then((file) => file.ChangeKeysComponent),
          },
          { path: 'cancel', data: { suspension: 'cancel' }, loadComponent: suspendKeys },
          { path: 'lock', data: { suspension: 'lock' }, loadComponent: suspendKeys },
          {
            path: 'unlock',
            loadComponent: () =>
              import('./keys/unlock/unlock-keys.page').then((file) => file.UnlockKeysComponent),
          },
          {
            path: 'transfer-key',
            loadComponent: () =>
              import('./transfer/key/transfer-key.page').then((file) => file.TransferKeyComponent),
          },
          {
            path: 'transfer-value',
            loadComponent: () =>
              import('./transfer/value/transfer-value.page').then((file) => file.TransferValueComponent),
          },
          {
            path: 'transfer-resume',
            loadComponent: () =>
              import('./transfer/resume/transfer-resume.page').then((file) => file.TransferResumeComponent),
          },
          {
            path: 'transfer-pin',
            canActivate: [transferGuard],
            loadComponent: () =>
              import('./transfer/pin/transfer-pin.page').then((file) => file.TransferPinComponent),
          },
        ],
      },
    ],
  },
];
