import { inject, Injectable, Injector, type ProviderToken } from '@angular/core';
import { DeepLinkService } from '../navigation/deep-link.service';
import { IdleProvider } from '../session/idle.provider';
import { StorageProvider } from '../session/storage.provider';
import { AlertProvider } from './alert.provider';
import { AnalyticsProvider } from './analytics.provider';
import { AppbrowserProvider } from './appbrowser.provider';
import { BarProvider } from './bar.provider';
import { BiometricController } from './biometric.controller';
import { ErrorProvider } from './error.provider';
import { GeolocationProvider } from './geolocation.provider';
import { InstallReferrerProvider } from './install-referrer.provider';
import { KeyboardProvider } from './keyboard.provider';
import { LoadingProvider } from './loading.provider';
import { ModalProvider } from './modal.provider';
import { PermissionModalProvider } from './permission-modal.provider';
import { PopProvider } from './pop.provider';
import { PopoverProvider } from './popover.provider';
import { PushProvider } from './push.provider';
import { SocialEventsProvider } from './social-events.provider';
import { TapticEngine } from './taptic-engine';
import { ToastProvider } from './toast.provider';
import { UtilsProvider } from './utils.provider';
import { WebviewController } from './webview.controller';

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
  get toastProvider() {
    return this.of(ToastProvider);
  }
  get loadingProvider() {
    return this.of(LoadingProvider);
  }
  get alertProvider() {
    return this.of(AlertProvider);
  }
  get barProvider() {
    return this.of(BarProvider);
  }
  get pushProvider() {
    return this.of(PushProvider);
  }
  get modalProvider() {
    return this.of(ModalProvider);
  }
  get popoverProvider() {
    return this.of(PopoverProvider);
  }
  get errorProvider() {
    return this.of(ErrorProvider);
  }
  get popProvider() {
    return this.of(PopProvider);
  }
  get utilsProvider() {
    return this.of(UtilsProvider);
  }
  get storageProvider() {
    return this.of(StorageProvider);
  }
  get appbrowserProvider() {
    return this.of(AppbrowserProvider);
  }
  get analytics() {
    return this.of(AnalyticsProvider);
  }
  get webviewContoller() {
    return this.of(WebviewController);
  }
  get biometricController() {
    return this.of(BiometricController);
  }
  get tapticEngine() {
    return this.of(TapticEngine);
  }
  get keyboard() {
    return this.of(KeyboardProvider);
  }
  get statusBar() {
    return this.barProvider;
  }
  get permissionModal() {
    return this.of(PermissionModalProvider);
  }
  get geolocation() {
    return this.of(GeolocationProvider);
  }
  get installReferrer() {
    return this.of(InstallReferrerProvider);
  }
  get socialEvents() {
    return this.of(SocialEventsProvider);
  }
}
