import type { Routes } from '@angular/router';
import { PROGRAMME_ROUTES } from './programme.routes';

/** Savings communities of partners, and the customer's own pockets, which have the same page. */
export const COMMUNITIES_ROUTES: Routes = [...PROGRAMME_ROUTES];
