import { Component, inject, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import type { ViewWillEnter } from '@ionic/angular';
import biometrics from '@phosphor-icons/core/regular/fingerprint.svg' with { loader: 'text' };
import pin from '@phosphor-icons/core/regular/password.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { BiometricModalComponent, type BiometricResult } from './biometric.modal';
import { SecurityDialogs } from './security-dialogs';
import { SwitchComponent } from './switch.component';

/** Blocking the account, its PIN, and signing in with finger or face on this device. */
@Component({
  selector: 'app-security-and-auth',
  imports: [ContentComponent, IconComponent, SwitchComponent, TavloHeaderComponent],
  templateUrl: './security-and-auth.page.html',
})
export class SecurityAndAuthPage implements ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  protected readonly dialogs = inject(SecurityDialogs);
  protected readonly moves = inject(Moves);

  protected readonly icons = { biometrics, pin };
  /** The device knows fingers or faces. */
  protected readonly showBiometric = signal(false);
  protected readonly loadingBiometric = signal(true);
  protected readonly biometricActive = signal(false);

  constructor() {
    void this.device.analytics.trackScreen('Seguridad');
  }

  async ionViewWillEnter(): Promise<void> {
    const { biometricController } = this.device;
    const has = await biometricController.isAvailable().then(
      () => true,
      () => false,
    );
    this.showBiometric.set(has);
    if (!has) return;
    try {
      const { phone_number } = await this.queries.ensureQueryData(this.account.userInfo());
      await this.setupBiometric(phone_number);
    } catch (failure) {
      if (failure instanceof SessionEnded) return;
      await this.tellFailure(failure);
      await this.moves.back();
    }
  }

  /** On when this device says so, unless the backend says no: a lost question changes nothing. */
  private async setupBiometric(phone: string): Promise<void> {
    const isHere = this.moves.here();
    const isRegistered = await this.api.signUpProvider.consultBiometrics(phone);
    // The next visit may have switched it on meanwhile.
    if (!isHere()) return;
    const isWanted = await this.device.biometricController.getBiometricFlag();
    if (isRegistered && !isWanted) await this.api.settingsProvider.activeBiometrics(false);
    const isActive = isWanted && isRegistered !== false;
    // What is off leaves nothing behind: a finger approves changes of payment keys, too.
    if (!isActive) await this.device.biometricController.forget();
    this.biometricActive.set(isActive);
    this.loadingBiometric.set(false);
  }

  protected readonly onChangeBiometric = oneAtATime(() =>
    this.biometricActive() ? this.disableBiometric() : this.activeBiometric(),
  );

  private async disableBiometric(): Promise<void> {
    void this.device.analytics.logEvent('Select_Desactivate_Fingerprint_faceID');
    // Whatever becomes of the call, which the next visit makes up for.
    await this.device.biometricController.forget();
    const answer = await this.busy.run(() => this.api.settingsProvider.activeBiometrics(false));
    if (answer) this.turn(answer.isActive);
    else await this.tellFailure();
  }

  private async activeBiometric(): Promise<void> {
    void this.device.analytics.logEvent('Select_Activate_Fingerprint_faceID');
    const modal = await this.device.modalProvider.present({ component: BiometricModalComponent });
    const { data } = await modal.onWillDismiss<BiometricResult | undefined>();
    if (typeof data?.isActive !== 'boolean') return;
    this.turn(data.isActive);
    if (!data.error) return;
    void this.device.tapticEngine.error();
    if (!this.device.biometricController.isUnrecognised(data.error)) await this.tellFailure();
  }

  private turn(isActive: boolean): void {
    if (isActive !== this.biometricActive()) void this.device.tapticEngine.impact('heavy');
    this.biometricActive.set(isActive);
  }

  private async tellFailure(failure?: unknown): Promise<void> {
    const words = { title: 'Error', message: 'Hubo un error, por favor intenta más tarde.' };
    await (await this.alerts.fromError(failure, words)).onDidClose();
  }
}
