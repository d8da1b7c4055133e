import { inject } from '@angular/core';
import { type CanActivateChildFn, Router } from '@angular/router';
import { StorageProvider } from '@core/session/storage.provider';

/** Without a session PIN entry comes first, whatever page is asked for. */
export const dashboardTokenGuard: CanActivateChildFn = async () => {
  const pinEntry = inject(Router).createUrlTree(['/login/pin-insert'], { queryParams: { isStart: true } });
  return !!(await inject(StorageProvider).getToken()) || pinEntry;
};
