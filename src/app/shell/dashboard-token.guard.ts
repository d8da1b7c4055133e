import { inject } from '@angular/core';
import { type CanMatchFn, Router } from '@angular/router';
import { PIN_ENTRY } from '@core/navigation/pages/roots';
import { IdleProvider } from '@core/session/idle.provider';
import { StorageProvider } from '@core/session/storage.provider';

/** Without a session PIN entry comes first, whatever page is asked for. */
export const dashboardTokenGuard: CanMatchFn = async () => {
  const pinEntry = inject(Router).createUrlTree([PIN_ENTRY.address], { queryParams: { isStart: true } });
  const storage = inject(StorageProvider);
  await inject(IdleProvider).endIfLeft();
  return !!(await storage.getToken()) || pinEntry;
};
