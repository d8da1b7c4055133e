import type { Routes } from '@angular/router';
import { pinInsertGuard } from './pin-insert/pin-insert.guard';
import { PinInsertPage } from './pin-insert/pin-insert.page';

export const LOGIN_ROUTES: Routes = [
  { path: '', loadComponent: () => import('./login/login.page').then((file) => file.LoginPage) },
  { path: 'pin-insert', canActivate: [pinInsertGuard], component: PinInsertPage },
  {
    path: 'pin-recovery',
    loadComponent: () => import('./pin-recovery/pin-recovery.page').then((file) => file.PinRecoveryPage),
  },
  {
    path: 'login-verification',
    loadComponent: () =>
      import('./login-verification/verification.page').then((file) => file.VerificationPage),
  },
];
