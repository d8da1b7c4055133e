import { Component, computed, inject, input, signal, viewChild } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import type { PluginListenerHandle } from '@capacitor/core';
import { isOffline } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { type LockTime, LoginRefusal, LoginResultCode } from '@core/backend/sign-up/login.provider';
import { FacadeDevice } from '@core/device/facade-device';
import { fullPhone, localPhone } from '@core/format/phone';
import { AlertModalController, type AlertModalProps } from '@core/messages/alert-modal.controller';
import { App } from '@core/native/app';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import type { PIN_ENTRY } from '@core/navigation/pages/roots';
import { Busy } from '@core/overlays/busy';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { QUERY_CLIENT } from '@core/query/query';
import { keepInfoFlags } from '@core/session/info-flags';
import { StorageKeys } from '@core/session/storage.provider';
import { Countdown } from '@core/time/countdown';
import type { ViewDidEnter, ViewWillEnter, ViewWillLeave } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import fingerprint from '@phosphor-icons/core/bold/fingerprint-bold.svg' with { loader: 'text' };
import waveform from '@phosphor-icons/core/bold/waveform-bold.svg' with { loader: 'text' };
import lock from '@phosphor-icons/core/fill/lock-simple-fill.svg' with { loader: 'text' };
import { TavloCodeInputComponent } from '@ui/code-input/code-input.component';
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { UnderKeyboardDirective } from '@ui/page/under-keyboard.directive';
import { UltrasoundModal } from '@ui/ultrasound/ultrasound.modal';
import { PIN_RECOVERY } from '../pages';
import { TROUBLE } from '../words';
import { PinInsertPopover } from './pin-insert.popover';
import { attemptText, lockText } from './pin-texts';
import { SignIn } from './sign-in';

const MASKED = '****';

const NO_BIOMETRICS: AlertModalProps = {
  title: 'Aún no has configurado tu acceso con huella.',
  message:
    'Inicia sesión con tu PIN, ingresa a configuraciones de seguridad y activa el inicio de sesión con huella.',
  actions: 'ENTENDIDO',
};
/** Sign-in of a customer whose phone number is known: with the PIN, a finger or the face. */
@Component({
  selector: 'app-pin-insert',
  imports: [
    HeaderTransparentComponent,
    IconComponent,
    IonContent,
    TavloCodeInputComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './pin-insert.page.html',
  host: { class: 'night bg-brand' },
  hostDirectives: [UnderKeyboardDirective],
})
export class PinInsertPage
  implements
    Pick<Takes<typeof PIN_ENTRY>, 'isStart' | 'phone' | 'timmerRes'>,
    ViewDidEnter,
    ViewWillEnter,
    ViewWillLeave
{
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly route = inject(ActivatedRoute);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly signIn = inject(SignIn);

  readonly isStart = input(false, { transform: flag });
  /** The number to sign in with when the device keeps none, or when it is locked. */
  readonly phone = input<string>();
  readonly timmerRes = input(undefined, { transform: json<LockTime> });

  protected readonly icons = { fingerprint, lock, waveform };
  private readonly code = viewChild.required(TavloCodeInputComponent);

  private readonly phoneNumber = signal('');
  protected readonly shownPhone = computed(() => fullPhone(localPhone(this.phoneNumber())));
  protected readonly pin = signal('');
  protected readonly attempts = signal(3);
  protected readonly attempMessage = computed(() => attemptText(this.attempts()));
  /** How long the account stays locked; empty when it is not. */
  protected readonly lockedFor = signal('');
  protected readonly badPinInsertAnimation = signal(false);
  protected readonly showBiometricButton = signal(false);

  private readonly hasBiometrics = this.device.biometricController.isAvailable().then(
    () => true,
    () => false,
  );
  /** While the account is locked, the time left is asked for every minute. */
  private readonly lockCheck = new Countdown(() => void this.verifyLockAccount());
  private hasStarted = false;
  private isShown = false;
  private returning?: Promise<PluginListenerHandle>;

  constructor() {
    void this.hasBiometrics.then((has) => this.showBiometricButton.set(has));
    void this.device.analytics.trackScreen('InicioIngresoPin');
    localStorage.setItem('flagToastGetUserLock', 'false');
    keepInfoFlags(this.route.snapshot.queryParams);
  }

  async ionViewWillEnter(): Promise<void> {
    this.isShown = true;
    // Nothing of the previous customer survives.
    this.queries.clear();
    this.pin.set('');
    this.returning = App.addListener('resume', () => void this.enterForeground());

    const stored = await this.device.storageProvider.get(StorageKeys.Phone).catch(() => undefined);
    const phone = this.timmerRes() ? this.phone() : (stored ?? this.phone());
    if (!phone) return void this.moves.toCarousel();
    this.phoneNumber.set(phone);
    this.showLock(this.timmerRes());
    this.attempts.set(await this.api.loginProvider.getLoginAttemps(phone));

    await this.enterForeground();
    if (!this.isStart() || this.hasStarted) return;
    this.hasStarted = true;
    await this.biometricLoginStart();
  }

  async ionViewDidEnter(): Promise<void> {
    // The keyboard would cover the button of those who sign in by finger.
    if (!(await this.hasBiometrics)) this.code().setFocus();
  }

  ionViewWillLeave(): void {
    void this.returning?.then((listener) => listener.remove());
    this.lockCheck.stop();
    this.isShown = false;
  }

  protected next = () =>
    this.busy.run(async () => {
      try {
        await this.signIn.login({ phone: this.phoneNumber(), pinCode: this.pin() });
      } catch (failure) {
        this.pin.set('');
        this.badPinInsertAnimation.set(true);
        setTimeout(() => this.badPinInsertAnimation.set(false), 500);
        void this.device.tapticEngine.error();
        if (failure instanceof LoginRefusal) await this.failPin(failure);
        else await this.failSignIn(failure);
      }
    });

  protected async biometricLogin(): Promise<void> {
    if (!(await this.device.biometricController.getBiometricFlag())) {
      await this.alerts.open(NO_BIOMETRICS);
      return;
    }
    let isRefused = false;
    await this.busy.run(async () => {
      if (!(await this.api.signUpProvider.consultBiometrics(this.phoneNumber()))) {
        // A lost question is answered with no, too.
        await this.enterForeground();
        if (this.isShown) await this.alerts.open(NO_BIOMETRICS);
        return;
      }
      try {
        await this.loginWith(await this.device.biometricController.getSecretToken());
      } catch (failure) {
        isRefused = this.isRefusal(failure);
        if (!isRefused) await this.alerts.fromError(failure, TROUBLE);
      }
    });
    if (!isRefused) return;
    void this.device.tapticEngine.error();
    // Not earlier: the loading overlay gives the focus back to where it was.
    this.code().setFocus();
  }

  protected async onGoBack(): Promise<void> {
    await this.device.storageProvider.clear();
    await this.moves.toCarousel();
  }

  protected recoverPin = () =>
    this.moves.open(PIN_RECOVERY, { phone_number: this.phoneNumber(), type: 'login' });

  protected readonly presentPopover = oneAtATime((event: Event) =>
    this.device.popoverProvider.present({
      component: PinInsertPopover,
      componentProps: { phone_number: this.phoneNumber(), type: 'login' },
      event,
      arrow: false,
      cssClass: 'login-pin-insert-popover',
    }),
  );

  protected readonly presentChirp = () =>
    this.device.modalProvider.present({
      component: UltrasoundModal,
      componentProps: {
        source: () => this.api.settingsProvider.generateUltrasoundOutSideRequest(this.phoneNumber()),
        failure: 'Error al obtener tu autenticación por medio del ultra-sonido, por favor intenta mas tarde!',
      },
    });

  /** The customer closed the prompt, or was not recognised. */
  private isRefusal(failure: unknown): boolean {
    const { BIOMETRIC_AUTHENTICATION_FAILED, BIOMETRIC_DISMISSED } = this.device.biometricController;
    const { code } = failure as { code?: string };
    return code === BIOMETRIC_AUTHENTICATION_FAILED || code === BIOMETRIC_DISMISSED;
  }

  /** Silent about what does not work: the customer has asked for nothing yet. */
  private async biometricLoginStart(): Promise<void> {
    const isOffered =
      (await this.hasBiometrics) && (await this.api.signUpProvider.consultBiometrics(this.phoneNumber()));
    // Digits are there while the number is locked, and when the customer has begun to type.
    if (!isOffered || !this.isShown || this.pin()) return;
    const secret = await this.device.biometricController.getSecretToken().catch(() => undefined);
    if (!secret) return;
    await this.device.loadingProvider.during(() =>
      this.loginWith(secret).catch((failure) => this.alerts.fromError(failure, TROUBLE)),
    );
  }

  private async loginWith(biometricToken: string): Promise<void> {
    this.pin.set(MASKED);
    try {
      await this.signIn.login({ phone: this.phoneNumber(), biometricToken });
    } finally {
      this.pin.set('');
    }
  }

  /** Nobody knows whether the attempt counts. */
  private async failSignIn(failure: unknown): Promise<void> {
    this.code().focusAfter(await this.alerts.fromError(failure, TROUBLE));
    await (isOffline(failure) ? this.verifyLockAccount() : this.enterForeground());
  }

  private async failPin({ message, attempts }: LoginRefusal): Promise<void> {
    const logins = this.api.loginProvider;
    this.attempts.update((left) => Math.max(0, attempts === undefined ? left - 1 : 3 - attempts));
    await logins.setLoginAttemps(this.phoneNumber(), this.attempts());
    await this.verifyLockAccount();
    if (message === LoginResultCode.blocked) {
      await this.alerts.open({
        title: 'Cuenta bloqueada.',
        message: `Agotaste tus tres intentos para ingresar tu PIN por ahora. Intenta nuevamente en ${this.lockedFor() || '15 minutos'}.`,
        actions: 'ENTENDIDO',
      });
      await logins.resetAttempsCounter(this.phoneNumber());
      this.attempts.set(3);
    }
  }

  /** The number may have been moved to another device, or locked, since the last look. */
  private async enterForeground(): Promise<void> {
    const check = await this.api.loginProvider.checkPhone(this.phoneNumber());
    // Signed in or gone meanwhile.
    if (!this.isShown) return;
    if (check === 'accepted') await this.verifyLockAccount();
    else if (check === 'refused') await this.moves.toCarousel();
    else await this.moves.toDisconnected(false);
  }

  private async verifyLockAccount(): Promise<void> {
    this.showLock(await this.api.loginProvider.lockValidate({ phone_number: this.phoneNumber() }));
  }

  private showLock(time?: LockTime): void {
    const wasLocked = !!this.lockedFor();
    this.lockedFor.set(time ? lockText(time) : '');
    if (this.lockedFor()) {
      this.pin.set(MASKED);
      if (!wasLocked) void this.device.tapticEngine.error();
      if (this.isShown) this.lockCheck.start(60);
    } else if (wasLocked) {
      this.pin.set('');
    }
  }
}
