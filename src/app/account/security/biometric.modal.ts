import { Component, inject } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { BiometricEnrolment } from '@core/device/biometric-enrolment';
import { Busy } from '@core/overlays/busy';
import { BiometricOfferComponent } from '@ui/biometrics/biometric-offer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** What the modal leaves behind: `error` when it was tried in vain. */
export interface BiometricResult {
  isActive: boolean;
  token?: string;
  error?: unknown;
}

/** Switches on signing in with finger or face. */
@Component({
  selector: 'app-biometric-modal',
  hostDirectives: [OwnModalDirective],
  imports: [BiometricOfferComponent],
  template: `
    <app-biometric-offer
      heading="Activa tu huella/faceID para iniciar sesión"
      caption="Usa tu huella para ingresar a tu cuenta más rápido y seguro"
      (closed)="onCancelBiometrics()"
      (activate)="onActivateBiometrics()"
    />
  `,
})
export class BiometricModalComponent {
  private readonly busy = inject(Busy);
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly enrolment = inject(BiometricEnrolment);
  private readonly overlay = inject(OwnModalDirective);

  onCancelBiometrics = () => this.overlay.dismiss({ isActive: false } satisfies BiometricResult);

  async onActivateBiometrics(): Promise<void> {
    const result = await this.busy.run(() => this.activate());
    if (result) await this.overlay.dismiss(result);
  }

  private async activate(): Promise<BiometricResult> {
    const answer = await this.settings.activeBiometrics(true);
    if (!answer) return { isActive: false, error: new Error('Biometrics are not active at the backend') };
    try {
      await this.enrolment.keep(answer.token);
      return answer;
    } catch (error) {
      return { isActive: false, error };
    }
  }
}
