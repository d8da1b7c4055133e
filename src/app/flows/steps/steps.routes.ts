import type { Routes } from '@angular/router';

/** The shared steps as pages, below "common". */
export const COMMONS_PAGES_ROUTES: Routes = [
  {
    path: 'origin-selection',
    loadComponent: () => import('./origin/origin-selection.page').then((file) => file.OriginSelectionPage),
  },
  {
    path: 'cost-resume',
    loadComponent: () => import('./older/cost-resume.page').then((file) => file.CostResumePage),
  },
  {
    path: 'confirmation-pin',
    loadComponent: () => import('./older/confirmation-pin.page').then((file) => file.ConfirmationPinPage),
  },
];
