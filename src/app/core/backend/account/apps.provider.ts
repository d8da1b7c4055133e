import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';

interface AppVersion {
  /** 1 on Android, 2 elsewhere. */
  device_type_id: number;
  /** The version text. */
  description: string;
}

/** The version of the application. */
@Injectable({ providedIn: 'root' })
export class AppsProvider {
  private readonly api = inject(ApiProvider);

  checkVersionApp = (version: AppVersion) =>
    this.api.POST<{ updated?: boolean }>('apps/checkVersion', version);
  saveUserVersionApp = (version: AppVersion & { ip: string }) =>
    this.api.POST<unknown>('apps/saveUserVersion', version, TOKEN);
}
