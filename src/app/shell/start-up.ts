import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { KeyboardResize } from '@core/device/keyboard.provider';
import { App } from '@core/native/app';
import { appVersion, deviceTypeId } from '@core/native/device';
import { Engagement } from '@core/native/engagement';
import { captureException } from '@core/native/error-tracking';
import { LiveUpdate } from '@core/native/live-update';
import { SplashScreen } from '@core/native/splash-screen';
import { BackPriority, HardwareBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { HOME } from '@core/navigation/pages/roots';
import { within } from '@core/time/within';
import { environment } from '@environment';
import { NavController } from '@ionic/angular/nav-controller';
import { DEEP_LINK_ROUTES } from './deep-links/deep-link.routes';

/** What happens before the first page stands, and while it does; once for each start. */
@Injectable({ providedIn: 'root' })
export class StartUp {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly moves = inject(Moves);
  private readonly nav = inject(NavController);
  private readonly router = inject(Router);
  private readonly hardwareBack = inject(HardwareBack);

  async ready(): Promise<void> {
    // With no page below, the button leads home, and from there out of the application: Ionic leaves both to us.
    this.hardwareBack.hold(BackPriority.stack, async () => {
      if (await this.nav.pop()) return;
      if (this.router.url.startsWith(`/${HOME.address}/`)) await this.moves.goHome('back');
      else await App.minimizeApp();
    });
    try {
      await this.prepareDevice();
    } catch (failure) {
      captureException('app.component', failure, { context: 'ready()' });
      await this.device.storageProvider.clear();
    }
    void this.api.adversing.requestTrackingPermissionAdvertising();

    const isUpToDate = this.isUpToDate();
    if (await within(4000, isUpToDate, true)) {
      // The guards decide which page a customer without a session gets.
      const firstPage = this.moves.goHome();
      await this.device.deepLink.run();
      await firstPage;
      await SplashScreen.hide();
      // An answer that comes late still counts.
      void isUpToDate.then((isCurrent) => {
        if (!isCurrent) void this.openModalUpdateApp();
      });
      await this.tellLocation();
    } else {
      // Not awaited: Android draws nothing below the launch screen, and undrawn the window does not open.
      void this.openModalUpdateApp();
      await SplashScreen.hide();
    }
    await this.device.analytics.logEvent('App_Lauched');
  }

  private async prepareDevice(): Promise<void> {
    void LiveUpdate.notifyAppReady();
    // An iPhone may only have loaded the page again: what the one before had set still holds.
    this.device.statusBar.show();
    void this.device.keyboard.setResizeMode(KeyboardResize.Native);
    this.device.statusBar.follow();
    await this.device.pushProvider.init().catch(() => undefined);
    this.device.deepLink.initialize(DEEP_LINK_ROUTES);
    await Engagement.notifyDeviceReady();
    await Engagement.setDebugLevel({ level: 3 });
    await Engagement.enablePersonalization();
    await Engagement.registerPush();
    await Engagement.createNotificationChannel({
      id: 'Tavlo',
      name: 'Tavlo',
      description: 'Channel Description Test',
      importance: 5,
      showBadge: true,
    });
  }

  /** A version that cannot be checked, or not in time, counts as current. */
  private async isUpToDate(): Promise<boolean> {
    if (environment.env !== 'prod') return true;
    try {
      const answer = await this.api.appsProvider.checkVersionApp({
        device_type_id: deviceTypeId(),
        description: await appVersion(),
      });
      return !!answer?.updated;
    } catch {
      return true;
    }
  }

  /** Nothing takes it away, neither a link nor the end of the session. */
  private async openModalUpdateApp(): Promise<void> {
    const { UpdateAppComponent: component } = await import('@ui/update-app/update-app.component');
    const options = { component, showBackdrop: false, isLocked: true, canDismiss: false, animated: false };
    this.device.deepLink.hold();
    await this.device.modalProvider.present(options);
  }

  private async tellLocation(): Promise<void> {
    try {
      // Fails where the phone tells its position to no application.
      if (!(await this.device.permissionModal.requestLocationPermission())) return;
      await Engagement.setLocation(await this.device.geolocation.getCurrentPosition());
    } catch (failure) {
      captureException('StartUp.tellLocation', failure);
    }
  }
}
