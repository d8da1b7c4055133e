import { inject } from '@angular/core';
import type { CanActivateFn } from '@angular/router';
import { NO_REASON } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { ReadableError } from '@core/messages/readable-error';
import { LoadingProvider } from '@core/overlays/loading.provider';

/** No registration on a device that the backend has locked. */
export const burstLockGuard: CanActivateFn = async () => {
  const { signUpProvider } = inject(FacadeApi);
  const loading = inject(LoadingProvider);
  const alerts = inject(AlertModalController);

  try {
    const { ban } = await loading.during(() => signUpProvider.checkBurstLocks());
    if (ban) throw new ReadableError(NO_REASON);
    return true;
  } catch (failure) {
    void alerts.fromError(failure);
    return false;
  }
};
