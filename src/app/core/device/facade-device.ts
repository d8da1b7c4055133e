import { inject, Injectable, Injector, type ProviderToken } from '@angular/core';
import { DeepLinkService } from '../navigation/deep-link.service';
import { IdleProvider } from '../session/idle.provider';
import { StorageProvider } from '../session/storage.provider';
import { LoadingProvider } from './loading.provider';

/** The one door to the device, overlay and message services; each is created when first reached. */
@Injectable({ providedIn: 'root' })
export class FacadeDevice {
  private readonly injector = inject(Injector);
  private readonly of = <Service>(token: ProviderToken<Service>): Service => this.injector.get(token);

  get deepLink() {
    return this.of(DeepLinkService);
  }
  get idleProvider() {
    return this.of(IdleProvider);
  }
  get loadingProvider() {
    return this.of(LoadingProvider);
  }
  get storageProvider() {
    return this.of(StorageProvider);
  }
}
