import { Injectable } from '@angular/core';
import { AppbrowserProvider } from '../browser/appbrowser.provider';
import { WebviewController } from '../browser/webview.controller';
import { facadeOf } from '../facade';
import { AlertProvider } from '../messages/alert.provider';
import { ErrorProvider } from '../messages/error.provider';
import { PopProvider } from '../messages/pop.provider';
import { ToastProvider } from '../messages/toast.provider';
import { DeepLinkService } from '../navigation/deep-link.service';
import { LoadingProvider } from '../overlays/loading.provider';
import { ModalProvider } from '../overlays/modal.provider';
import { PopoverProvider } from '../overlays/popover.provider';
import { IdleProvider } from '../session/idle.provider';
import { StorageProvider } from '../session/storage.provider';
import { AnalyticsProvider } from './analytics.provider';
import { BarProvider } from './bar.provider';
import { BiometricController } from './biometric.controller';
import { GeolocationProvider } from './geolocation.provider';
import { InstallReferrerProvider } from './install-referrer.provider';
import { KeyboardProvider } from './keyboard.provider';
import { PermissionModalProvider } from './permission-modal.provider';
import { PushProvider } from './push.provider';
import { SocialEventsProvider } from './social-events.provider';
import { TapticEngine } from './taptic-engine';
import { UtilsProvider } from './utils.provider';

/** Device, overlay and message services by one name each; who needs just one of them injects that. */
@Injectable({ providedIn: 'root' })
export class FacadeDevice extends facadeOf({
  deepLink: DeepLinkService,
  idleProvider: IdleProvider,
  toastProvider: ToastProvider,
  loadingProvider: LoadingProvider,
  alertProvider: AlertProvider,
  barProvider: BarProvider,
  pushProvider: PushProvider,
  modalProvider: ModalProvider,
  popoverProvider: PopoverProvider,
  errorProvider: ErrorProvider,
  popProvider: PopProvider,
  utilsProvider: UtilsProvider,
  storageProvider: StorageProvider,
  appbrowserProvider: AppbrowserProvider,
  analytics: AnalyticsProvider,
  webviewContoller: WebviewController,
  biometricController: BiometricController,
  tapticEngine: TapticEngine,
  keyboard: KeyboardProvider,
  statusBar: BarProvider,
  permissionModal: PermissionModalProvider,
  geolocation: GeolocationProvider,
  installReferrer: InstallReferrerProvider,
  socialEvents: SocialEventsProvider,
}) {}
