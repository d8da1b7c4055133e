import { inject } from '@angular/core';
import type { Routes } from '@angular/router';
import { MissingPage } from '@ui/missing.page';
import { burstLockGuard } from './guards/burst-lock.guard';
import { locationPermissionGuard } from './guards/location-permission.guard';
import { RegisterFormGuard } from './guards/register-form.guard';

export const REGISTER_ROUTES: Routes = [
  { path: '', component: MissingPage, canActivate: [burstLockGuard, locationPermissionGuard] },
  { path: 'acept-terms', component: MissingPage },
  {
    path: 'register-form',
    component: MissingPage,
    canActivate: [() => inject(RegisterFormGuard).canActivate()],
  },
  { path: 'parent-form', component: MissingPage },
  { path: 'read-document', component: MissingPage },
  { path: 'register-security', component: MissingPage },
  { path: 'wellcome', component: MissingPage },
  { path: 'comfama', component: MissingPage },
  { path: 'camera', component: MissingPage },
  { path: 'questions-pep', component: MissingPage },
  { path: 'pep-person', component: MissingPage },
  { path: 'verify-pin', component: MissingPage },
  { path: 'verify-data', component: MissingPage },
  { path: 'email-form', component: MissingPage },
  { path: 'pin-insert', component: MissingPage },
  { path: 'biometrics', component: MissingPage },
  { path: 'guest-code', component: MissingPage },
  { path: 'disapproved-identity', component: MissingPage },
  { path: 'identity-check', component: MissingPage },
  { path: 'in-review-identity', component: MissingPage },
  { path: 'document-resume', component: MissingPage },
];
