import type { Routes } from '@angular/router';
import { PROGRAMME_ROUTES } from './programme.routes';

const terms = () => import('./terms/community-terms.page').then((file) => file.CommunityTermsPage);

/** Savings communities of partners, and the customer's own pockets, which have the same page. */
export const COMMUNITIES_ROUTES: Routes = [
  {
    path: 'community-list',
    loadComponent: () => import('./list/community-list.page').then((file) => file.CommunityListPage),
  },
  {
    path: 'community-list/community-details-active',
    loadComponent: () =>
      import('./detail/community-detail.page').then((file) => file.CommunityDetailsActivePage),
  },
  {
    path: 'community-list/community-details-inactive',
    loadComponent: () =>
      import('./detail/open-community.page').then((file) => file.CommunityDetailsInactivePage),
  },
  { path: 'community-list/community-details-inactive/community-terms', loadComponent: terms },
  { path: 'community-list/community-details-active/community-terms', loadComponent: terms },
  ...PROGRAMME_ROUTES,
];
