import type { Routes } from '@angular/router';
import { MissingPage } from '@ui/missing.page';

export const LOGIN_ROUTES: Routes = [
  { path: '', component: MissingPage },
  { path: 'pin-insert', component: MissingPage },
  { path: 'pin-recovery', component: MissingPage },
  { path: 'login-verification', component: MissingPage },
];
