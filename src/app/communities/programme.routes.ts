import type { Routes } from '@angular/router';
import { CRYPTO_STATES } from './crypto/crypto-states';
import { needs } from './needs';

/** What partners offer besides saving: a diagnosis of the customer's finances, credit, and crypto. */
export const PROGRAMME_ROUTES: Routes = [
  {
    path: 'community-list/community-details-active/financial-diagnosis-first',
    canActivate: [needs('params')],
    loadComponent: () =>
      import('./diagnosis/diagnosis-first.page').then((file) => file.FinancialDiagnosisFirstPage),
  },
  {
    path: 'community-list/community-details-active/financial-diagnosis-list',
    canActivate: [needs('params')],
    loadComponent: () =>
      import('./diagnosis/diagnosis-list.page').then((file) => file.FinancialDiagnosisListPage),
  },
  {
    path: 'community-list/community-details-active/financial-diagnosis-start',
    canActivate: [needs('params')],
    loadComponent: () =>
      import('./diagnosis/diagnosis-start.page').then((file) => file.FinancialDiagnosisStartPage),
  },
  {
    path: 'community-list/community-details-active/financial-questions',
    canActivate: [needs('params')],
    loadComponent: () => import('./diagnosis/questions.page').then((file) => file.FinancialQuestionsPage),
  },
  {
    path: 'community-list/community-details-active/financial-result',
    canActivate: [needs('params')],
    loadComponent: () => import('./diagnosis/result.page').then((file) => file.FinancialResultPage),
  },
  {
    path: 'mundo-cripto',
    loadComponent: () => import('./crypto/mundo-cripto.page').then((file) => file.MundoCriptoPage),
  },
  {
    path: 'mundo-cripto/terms-conditions',
    loadComponent: () => import('./crypto/crypto-terms.page').then((file) => file.CriptoTermsConditionsPage),
  },
  ...Object.entries(CRYPTO_STATES).map(([path, state]) => ({
    path: `mundo-cripto/${path}`,
    loadComponent: () =>
      import('./crypto/registration-state.page').then((file) => file.RegistrationStatePage),
    data: { state },
  })),
  {
    path: 'rirur',
    loadComponent: () => import('./partner-credit/credit-community.page').then((file) => file.RirurPage),
  },
  {
    path: 'rirur-form',
    loadComponent: () =>
      import('./partner-credit/credit-application.page').then((file) => file.RirurFormPage),
  },
  {
    path: 'rirur-terms',
    loadComponent: () => import('./partner-credit/credit-contract.page').then((file) => file.RirurTermsPage),
  },
  // What a member reads of the terms is the same for every community.
  {
    path: 'rirur-terms-active',
    canActivate: [needs('community')],
    loadComponent: () => import('./terms/community-terms.page').then((file) => file.CommunityTermsPage),
  },
  {
    path: 'rirur-success-preregister',
    loadComponent: () =>
      import('./partner-credit/preregistered.page').then((file) => file.RirurSuccessPreregisterPage),
  },

  // No page leads here.
  {
    path: 'community-list/community-details-active/banexcoin',
    canActivate: [needs('params')],
    loadComponent: () => import('./older/partner-page.page').then((file) => file.CommunityBanexcoinPage),
  },
  {
    path: 'rirur-form-preregister',
    loadComponent: () => import('./older/preregistration.page').then((file) => file.RirurFormPreregisterPage),
  },
];
