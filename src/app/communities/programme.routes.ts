import type { Routes } from '@angular/router';

/** What partners offer besides saving: a diagnosis of the customer's finances, credit, and crypto. */
export const PROGRAMME_ROUTES: Routes = [];
