import type { Routes } from '@angular/router';

/** Goals, pockets and the piggy. */
export const SAVINGS_ROUTES: Routes = [];
