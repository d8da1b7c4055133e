/*
 * Maps the paths of the goal pages to components that are loaded on demand. The form and the
 * detail page each answer to two paths through one shared loader.
 */
import type { Routes } from '@angular/router';

/**
 * The import sits inside the function, so the file is fetched when a route first needs it and not
 * when the routes are read.
 */
const goalForm = () => import('./form/goal-form.page').then((file) => file.GoalCreateEditCommunityPage);
const goalDetail = () => import('./detail/goal-detail.page').then((file) => file.GoalDetailCommunityPage);

/**
 * The paths with a slash are siblings, not children. 'goal' has no children to take up the rest of
 * 'goal/goal-create', so the router moves on to the entry that matches in full.
 */
export const GOAL_ROUTES: Routes = [
  { path: 'goal', loadComponent: () => import('./entry/goals.page').then((file) => file.GoalsPage) },
  { path: 'goal/goal-create', loadComponent: goalForm },
  { path: 'goal-create-edit-community', loadComponent: goalForm },
  { path: 'goal/goal-detail', loadComponent: goalDetail },
  { path: 'goal-detail-community', loadComponent: goalDetail },
  {
    path: 'goal-list',
    loadComponent: () => import('./list/goal-list.page').then((file) => file.GoalListPage),
  },
  {
    path: 'goal-list-community',
    loadComponent: () => import('./list/goal-list-community.page').then((file) => file.GoalListCommunityPage),
  },
  {
    path: 'goal-list-community/goal-costs',
    loadComponent: () => import('./costs/goal-costs.page').then((file) => file.GoalCostPage),
  },
  {
    path: 'goal-list-community/goal-history',
    loadComponent: () => import('./history/goal-history.page').then((file) => file.GoalHistoryPage),
  },
];
