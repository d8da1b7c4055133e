import { inject } from '@angular/core';
import type { Routes } from '@angular/router';
import { burstLockGuard } from './guards/burst-lock.guard';
import { locationPermissionGuard } from './guards/location-permission.guard';
import { NoticePage, NOTICES } from './notices/notice.page';
import { RegisterFormGuard } from './older/register-form.guard';

export const REGISTER_ROUTES: Routes = [
  {
    path: '',
    loadComponent: () => import('./phone/register.page').then((file) => file.RegisterPage),
    canActivate: [burstLockGuard, locationPermissionGuard],
  },
  {
    path: 'verify-pin',
    loadComponent: () => import('./verify-pin/verify-pin.page').then((file) => file.VerifyPinPage),
  },
  {
    path: 'email-form',
    loadComponent: () => import('./email-form/email-form.page').then((file) => file.EmailFormsPage),
  },
  {
    path: 'identity-check',
    loadComponent: () =>
      import('./identity-check/identity-check.page').then((file) => file.IdentityCheckPage),
  },
  { path: 'in-review-identity', component: NoticePage, data: { notice: NOTICES.inReview } },
  { path: 'disapproved-identity', component: NoticePage, data: { notice: NOTICES.declined } },
  {
    path: 'document-resume',
    loadComponent: () =>
      import('./document-resume/document-resume.page').then((file) => file.DocumentResumePage),
  },
  {
    path: 'pep-person',
    loadComponent: () => import('./notices/pep-person.page').then((file) => file.PepPersonPage),
  },
  {
    path: 'parent-form',
    loadComponent: () => import('./guardian/parental-form.page').then((file) => file.ParentalFormPage),
  },
  {
    path: 'pin-insert',
    loadComponent: () => import('./pin-insert/pin-insert.page').then((file) => file.RegisterPinInsertPage),
  },
  {
    path: 'acept-terms',
    loadComponent: () =>
      import('./accept-terms/accept-terms.page').then((file) => file.RegisterAcceptTermsPage),
  },
  {
    path: 'biometrics',
    loadComponent: () => import('./biometrics/biometrics.page').then((file) => file.BiometricsPage),
  },
  {
    path: 'wellcome',
    loadComponent: () => import('./notices/wellcome.page').then((file) => file.WellcomePage),
  },

  // No button leads to these.
  {
    path: 'guest-code',
    loadComponent: () => import('./older/guest-code/guest-code.page').then((file) => file.GuestCodePage),
  },
  {
    path: 'register-form',
    loadComponent: () => import('./older/manual-form/form.page').then((file) => file.FormPage),
    canActivate: [() => inject(RegisterFormGuard).canActivate()],
  },
  {
    path: 'read-document',
    loadComponent: () =>
      import('./older/read-document/read-document.page').then((file) => file.ReadDocumentPage),
  },
  {
    path: 'register-security',
    loadComponent: () => import('./older/security/security.page').then((file) => file.RegisterSecurityPage),
  },
  {
    path: 'comfama',
    loadComponent: () => import('./older/comfama/comfama.page').then((file) => file.ComfamaPage),
  },
  {
    path: 'camera',
    loadComponent: () => import('./older/camera/camera.page').then((file) => file.CameraPage),
  },
  {
    path: 'questions-pep',
    loadComponent: () =>
      import('./older/questions-pep/questions-pep.page').then((file) => file.QuestionsPepRegisterPage),
  },
  {
    path: 'verify-data',
    loadComponent: () => import('./older/verify-data/verify-data.page').then((file) => file.VerifyDataPage),
  },
];
