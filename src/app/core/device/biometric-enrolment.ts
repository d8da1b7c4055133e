import { inject, Injectable } from '@angular/core';
import { SettingsProvider } from '../backend/account/settings.provider';
import { BiometricController } from './biometric.controller';

@Injectable({ providedIn: 'root' })
export class BiometricEnrolment {
  private readonly settings = inject(SettingsProvider);
  private readonly biometrics = inject(BiometricController);

  /** Keeps the sign-in secret behind the device's check. What cannot be kept is switched off again. */
  async keep(token: string): Promise<void> {
    try {
      await this.biometrics.saveSecretToken(token);
    } catch (failure) {
      await this.settings.activeBiometrics(false);
      throw failure;
    }
  }
}
