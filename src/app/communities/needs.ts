import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { COMMUNITIES } from '@core/navigation/pages/communities';

/** For a page that is nothing without this parameter: the communities stand in for it. */
export const needs =
  (parameter: string): CanActivateFn =>
  ({ queryParams }) =>
    !!queryParams[parameter] || inject(Router).createUrlTree([COMMUNITIES.address]);
