import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { BiometricController } from '@core/device/biometric.controller';
import { AlertModalController, type AlertModalProps } from '@core/messages/alert-modal.controller';
import { TROUBLE } from '@core/messages/trouble';
import { Busy } from '@core/overlays/busy';
import { MASKED, PinEntry } from './pin-entry';
import { SignIn } from './sign-in';

const NOT_SET_UP: AlertModalProps = {
  title: 'Aún no has configurado tu acceso con huella.',
  message:
    'Inicia sesión con tu PIN, ingresa a configuraciones de seguridad y activa el inicio de sesión con huella.',
  actions: 'ENTENDIDO',
};

/** The customer's finger or face in place of the PIN: it opens the secret that the device keeps for the sign-in. */
@Injectable()
export class BiometricSignIn {
  private readonly entry = inject(PinEntry);
  private readonly signIn = inject(SignIn);
  private readonly signUp = inject(FacadeApi).signUpProvider;
  private readonly biometrics = inject(BiometricController);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);

  /** Whether the device can recognise anybody. */
  readonly isPossible = this.biometrics.isAvailable().then(
    () => true,
    () => false,
  );

  /** Silent about what does not work: the customer has asked for nothing yet. */
  async begin(): Promise<void> {
    const isOffered =
      (await this.isPossible) &&
      (await this.biometrics.belongsTo(this.entry.phone())) &&
      (await this.isSetUp());
    // Digits are there while the number is locked, and when the customer has begun to type.
    if (!isOffered || !this.entry.isShown || this.entry.pin()) return;
    const secret = await this.biometrics.getSecretToken().catch(() => undefined);
    if (!secret) return;
    await this.busy.run(() =>
      this.loginWith(secret).catch((failure) => this.alerts.fromError(failure, TROUBLE)),
    );
  }

  /** By its button. Tells every failure, but not that the prompt was closed or has recognised nobody. */
  async ask(): Promise<'unrecognised' | undefined> {
    if (!(await this.biometrics.getBiometricFlag(this.entry.phone())))
      return void (await this.alerts.open(NOT_SET_UP));
    return this.busy.run(async () => {
      if (!(await this.isSetUp())) {
        // A lost question is answered with no, too.
        await this.entry.check();
        if (this.entry.isShown) await this.alerts.open(NOT_SET_UP);
        return undefined;
      }
      try {
        await this.loginWith(await this.biometrics.getSecretToken());
      } catch (failure) {
        if (this.biometrics.isUnrecognised(failure)) return 'unrecognised';
        // Reading a secret that is lost has switched it off.
        if (await this.biometrics.getBiometricFlag(this.entry.phone()))
          await this.alerts.fromError(failure, TROUBLE);
        else await this.alerts.open(NOT_SET_UP);
      }
      return undefined;
    });
  }

  private isSetUp = () => this.signUp.consultBiometrics(this.entry.phone());

  private async loginWith(biometricToken: string): Promise<void> {
    this.entry.pin.set(MASKED);
    try {
      await this.signIn.login({ phone: this.entry.phone(), biometricToken });
    } finally {
      this.entry.pin.set('');
    }
  }
}
