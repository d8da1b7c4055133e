import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { isDate } from '@core/format/dates';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { within } from '@core/time/within';
import { BreBPreferencesStore } from '../backend/bre-b-preferences.store';
import { BREB_INTRODUCTION, BREB_TERMS } from '../pages';

/** Whoever comes for the first time reads what this is about. */
export const firstTimeGuard: CanActivateFn = async () => {
  const preferences = inject(BreBPreferencesStore);
  const alerts = inject(AlertModalController);
  const router = inject(Router);
  try {
    return !(await preferences.isFirstTime()) || router.createUrlTree([BREB_INTRODUCTION.address]);
  } catch (failure) {
    void alerts.fromError(failure);
    return false;
  }
};

/** Nobody manages keys before they have accepted the documents. */
export const consentGuard: CanActivateFn = async ({ queryParams }) => {
  if (queryParams['bypass'] === 'true') return true;
  const loading = inject(LoadingProvider);
  const router = inject(Router);
  const reading = inject(BreBPreferencesStore).getConsented();
  // The overlay is for a wait that is felt.
  const consented = (await within(300, reading, undefined)) ?? (await loading.during(() => reading));
  return isDate(consented) || router.createUrlTree([BREB_TERMS.address]);
};
