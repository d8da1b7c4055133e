import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { CAROUSEL, DISCONNECTED } from '@core/navigation/pages/roots';
import { StorageKeys } from '@core/session/storage.provider';
import { within } from '@core/time/within';
import { LOGIN } from '../pages';

/** PIN entry is for customers whose number is known here and still valid. */
export const pinInsertGuard: CanActivateFn = async ({ queryParams }) => {
  if (queryParams['phone']) return true;
  const { storageProvider, deepLink } = inject(FacadeDevice);
  const { loginProvider } = inject(FacadeApi);
  const router = inject(Router);

  const phone = await storageProvider.get(StorageKeys.Phone).catch(() => undefined);
  // PIN entry checks the number once more: a slow network need not hold it back.
  const check = phone ? await within(2000, loginProvider.checkPhone(phone), 'accepted') : 'refused';
  if (check === 'accepted') return true;
  if (check === 'offline') return router.createUrlTree([DISCONNECTED.address]);
  return router.createUrlTree([(deepLink.hasDeeplink() ? LOGIN : CAROUSEL).address], { queryParams });
};
