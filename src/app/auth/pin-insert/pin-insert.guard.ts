import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { StorageKeys } from '@core/session/storage.provider';
import { NavController } from '@ionic/angular/nav-controller';

/** PIN entry is for customers whose number is known here and still valid. */
export const pinInsertGuard: CanActivateFn = async ({ queryParams }) => {
  if (queryParams['phone']) return true;
  const device = inject(FacadeDevice);
  const logins = inject(FacadeApi).loginProvider;
  const nav = inject(NavController);
  const router = inject(Router);
  try {
    await logins.verifyDirectLogin(await device.storageProvider.get(StorageKeys.Phone));
    return true;
  } catch {
    nav.setDirection('root');
    return router.createUrlTree([device.deepLink.hasDeeplink() ? '/login' : '/onboarding'], { queryParams });
  }
};
