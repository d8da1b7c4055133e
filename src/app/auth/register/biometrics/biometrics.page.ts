import { Component, computed, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { BiometricEnrolment } from '@core/device/biometric-enrolment';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { TROUBLE } from '@core/messages/trouble';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { Busy } from '@core/overlays/busy';
import { BiometricOfferComponent } from '@ui/biometrics/biometric-offer.component';
import { type BIOMETRICS, WELCOME } from '../pages';

/** Offers a new customer to sign in with a finger or the face from now on. */
@Component({
  selector: 'app-biometrics',
  imports: [BiometricOfferComponent],
  template: `
    <app-biometric-offer
      [heading]="'Activa tu ' + bometricType() + ' para iniciar sesión'"
      caption="Así podrás ingresar a tu cuenta más rápido y seguro"
      (closed)="onCancelBiometrics()"
      (activate)="onActivateBiometrics()"
    >
      <button type="button" class="btn btn-quiet" (click)="onCancelBiometrics()">EN OTRO MOMENTO</button>
      <p class="text-center text-caption text-ink-faint">
        Podrás activar el uso de huella desde configuración de seguridad
      </p>
    </app-biometric-offer>
  `,
})
export class BiometricsPage implements Takes<typeof BIOMETRICS> {
  private readonly signUp = inject(FacadeApi).signUpProvider;
  private readonly device = inject(FacadeDevice);
  private readonly enrolment = inject(BiometricEnrolment);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  readonly type = input<string>();
  protected readonly bometricType = computed(() => (this.type() === 'face' ? 'face ID' : 'huella'));

  protected onActivateBiometrics = () =>
    this.busy.run(async () => {
      const isHere = this.moves.here();
      try {
        await this.enrolment.keep(await this.signUp.registerBiometrics());
      } catch {
        if (!isHere()) return;
        void this.device.tapticEngine.error();
        return void (await this.alerts.open(TROUBLE));
      }
      if (isHere()) await this.goToWellcomePage();
    });

  protected onCancelBiometrics = () => this.goToWellcomePage();

  private goToWellcomePage = () => this.moves.toRoot(WELCOME);
}
