import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { StorageProvider } from '@core/session/storage.provider';
import { NavController } from '@ionic/angular/nav-controller';

/** Without a session PIN entry becomes the only page. */
export const dashboardTokenGuard: CanActivateFn = async () => {
  const nav = inject(NavController);
  const pinEntry = inject(Router).createUrlTree(['/login/pin-insert'], { queryParams: { isStart: true } });
  if (await inject(StorageProvider).getToken()) return true;
  nav.setDirection('root');
  return pinEntry;
};
