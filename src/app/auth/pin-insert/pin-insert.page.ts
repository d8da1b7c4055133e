import { Component, computed, inject, input, signal, viewChild } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import type { PluginListenerHandle } from '@capacitor/core';
import { isOffline } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { type LockTime, LoginRefusal } from '@core/backend/sign-up/login.provider';
import { FacadeDevice } from '@core/device/facade-device';
import { fullPhone, localPhone } from '@core/format/phone';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { TROUBLE } from '@core/messages/trouble';
import { App } from '@core/native/app';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import type { PIN_ENTRY } from '@core/navigation/pages/roots';
import { Busy } from '@core/overlays/busy';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { QUERY_CLIENT } from '@core/query/query';
import { keepInfoFlags } from '@core/session/info-flags';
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
import { BiometricSignIn } from './biometric-sign-in';
import { PinEntry } from './pin-entry';
import { PinInsertPopover } from './pin-insert.popover';
import { attemptText } from './pin-texts';
import { SignIn } from './sign-in';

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
  providers: [PinEntry, BiometricSignIn],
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
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly signIn = inject(SignIn);
  private readonly biometrics = inject(BiometricSignIn);
  protected readonly entry = inject(PinEntry);

  readonly isStart = input(false, { transform: flag });
  /** The number to sign in with when the device keeps none, or when it is locked. */
  readonly phone = input<string>();
  readonly timmerRes = input(undefined, { transform: json<LockTime> });

  protected readonly icons = { fingerprint, lock, waveform };
  private readonly code = viewChild.required(TavloCodeInputComponent);

  protected readonly shownPhone = computed(() => fullPhone(localPhone(this.entry.phone())));
  protected readonly attempMessage = computed(() => attemptText(this.entry.attempts()));
  protected readonly badPinInsertAnimation = signal(false);
  protected readonly showBiometricButton = signal(false);

  private hasStarted = false;
  private returning?: Promise<PluginListenerHandle>;

  constructor() {
    void this.biometrics.isPossible.then((isPossible) => this.showBiometricButton.set(isPossible));
    void this.device.analytics.trackScreen('InicioIngresoPin');
    localStorage.setItem('flagToastGetUserLock', 'false');
    keepInfoFlags(inject(ActivatedRoute).snapshot.queryParams);
  }

  async ionViewWillEnter(): Promise<void> {
    // Nothing of the previous customer survives.
    this.queries.clear();
    this.returning = App.addListener('resume', () => void this.checkAgain());
    const isKnown = await this.entry.begin(this.phone(), this.timmerRes());
    if (!isKnown || !this.isStart() || this.hasStarted) return;
    this.hasStarted = true;
    await this.biometrics.begin();
  }

  async ionViewDidEnter(): Promise<void> {
    // The keyboard would cover the button of those who sign in by finger.
    if (!(await this.biometrics.isPossible)) this.code().setFocus();
  }

  ionViewWillLeave(): void {
    void this.returning?.then((listener) => listener.remove());
    this.entry.end();
  }

  /** Android also tells a `resume` when a finger was read: the sign-in that is then under way comes first. */
  private async checkAgain(): Promise<void> {
    await this.busy.idle();
    if (!this.device.storageProvider.token) await this.entry.check();
  }

  /** With what was typed: the boxes may have been emptied until the overlay is up. */
  protected next = (pinCode: string) =>
    this.busy.run(async () => {
      const { phone, pin } = this.entry;
      try {
        await this.signIn.login({ phone: phone(), pinCode });
      } catch (failure) {
        pin.set('');
        this.badPinInsertAnimation.set(true);
        setTimeout(() => this.badPinInsertAnimation.set(false), 500);
        void this.device.tapticEngine.error();
        if (failure instanceof LoginRefusal) await this.entry.countRefusal(failure);
        else await this.tellFailure(failure);
      }
    });

  /** Nobody knows whether the attempt counts. */
  private async tellFailure(failure: unknown): Promise<void> {
    this.code().focusAfter(await this.alerts.fromError(failure, TROUBLE));
    await (isOffline(failure) ? this.entry.checkLock() : this.entry.check());
  }

  protected async biometricLogin(): Promise<void> {
    if ((await this.biometrics.ask()) !== 'unrecognised') return;
    void this.device.tapticEngine.error();
    // Not earlier: the loading overlay gives the focus back to where it was.
    this.code().setFocus();
  }

  protected async onGoBack(): Promise<void> {
    await this.device.storageProvider.clear();
    await this.moves.toCarousel();
  }

  protected recoverPin = () =>
    this.moves.open(PIN_RECOVERY, { phone_number: this.entry.phone(), type: 'login' });

  protected readonly presentPopover = oneAtATime((event: Event) =>
    this.device.popoverProvider.present({
      component: PinInsertPopover,
      componentProps: { phone_number: this.entry.phone(), type: 'login' },
      event,
      arrow: false,
      cssClass: 'login-pin-insert-popover',
    }),
  );

  protected readonly presentChirp = () =>
    this.device.modalProvider.present({
      component: UltrasoundModal,
      componentProps: {
        source: () => this.api.settingsProvider.generateUltrasoundOutSideRequest(this.entry.phone()),
        failure: 'Error al obtener tu autenticación por medio del ultra-sonido, por favor intenta mas tarde!',
      },
    });
}
