import type { Routes } from '@angular/router';
import { needs } from './needs';
import { PROGRAMME_ROUTES } from './programme.routes';

const canActivate = [needs('community')];
const terms = () => import('./terms/community-terms.page').then((file) => file.CommunityTermsPage);

/** What is shown of one community, or of a pocket of the customer's own. */
const COMMUNITY_ROUTES: Routes = [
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
  {
    path: 'community-list/community-details-active/community-awards',
    loadComponent: () => import('./about/community-awards.page').then((file) => file.CommunityAwardsPage),
  },
  {
    path: 'community-list/community-details-active/community-faq',
    loadComponent: () => import('./about/community-faq.page').then((file) => file.CommunityFaqPage),
  },
  {
    path: 'community-list/community-details-active/community-put-take-money',
    loadComponent: () => import('./older/community-money.page').then((file) => file.CommunityMoneyPage),
  },
];

/** Savings communities of partners. */
export const COMMUNITIES_ROUTES: Routes = [
  {
    path: 'community-list',
    loadComponent: () => import('./list/community-list.page').then((file) => file.CommunityListPage),
  },
  ...COMMUNITY_ROUTES.map((route) => ({ ...route, canActivate })),
  {
    path: 'community-response-webview',
    loadComponent: () =>
      import('./about/community-response-webview.page').then((file) => file.CommunityResponseWebviewPage),
  },
  {
    path: 'community-marketplace',
    loadComponent: () =>
      import('./marketplace/community-marketplace.page').then((file) => file.CommunityMarketplacePage),
  },
  {
    path: 'community-add-address',
    loadComponent: () =>
      import('./marketplace/community-add-address.page').then((file) => file.CommunityAddAddressPage),
  },
  {
    path: 'community-confirm-pin',
    loadComponent: () =>
      import('./marketplace/community-confirm-pin.page').then((file) => file.CommunityConfirmPinPage),
  },
  ...PROGRAMME_ROUTES,
];
