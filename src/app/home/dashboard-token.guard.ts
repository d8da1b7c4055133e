import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { StorageProvider } from '@core/session/storage.provider';

/** Without a session PIN entry comes first. */
export const dashboardTokenGuard: CanActivateFn = async () => {
  const pinEntry = inject(Router).createUrlTree(['/login/pin-insert'], { queryParams: { isStart: true } });
  return !!(await inject(StorageProvider).getToken()) || pinEntry;
};
