import type { Routes } from '@angular/router';

/** What partners offer besides saving: a diagnosis of the customer's finances, credit, and crypto. */
export const PROGRAMME_ROUTES: Routes = [
  {
    path: 'community-list/community-details-active/financial-diagnosis-first',
    loadComponent: () =>
      import('./diagnosis/diagnosis-first.page').then((file) => file.FinancialDiagnosisFirstPage),
  },
  {
    path: 'community-list/community-details-active/financial-diagnosis-list',
    loadComponent: () =>
      import('./diagnosis/diagnosis-list.page').then((file) => file.FinancialDiagnosisListPage),
  },
  {
    path: 'community-list/community-details-active/financial-diagnosis-start',
    loadComponent: () =>
      import('./diagnosis/diagnosis-start.page').then((file) => file.FinancialDiagnosisStartPage),
  },
  {
    path: 'community-list/community-details-active/financial-questions',
    loadComponent: () => import('./diagnosis/questions.page').then((file) => file.FinancialQuestionsPage),
  },
  {
    path: 'community-list/community-details-active/financial-result',
    loadComponent: () => import('./diagnosis/result.page').then((file) => file.FinancialResultPage),
  },
];
