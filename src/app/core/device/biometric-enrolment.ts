import { inject, Injectable } from '@angular/core';
import { SettingsProvider } from '../backend/account/settings.provider';
import { NothingSaid } from '../backend/client/failure';
import { BiometricController } from './biometric.controller';

@Injectable({ providedIn: 'root' })
export class BiometricEnrolment {
  private readonly settings = inject(SettingsProvider);
  private readonly biometrics = inject(BiometricController);

  /**
   * Keeps the sign-in secret behind the device's check, and notes that the customer wants it. What cannot be kept
   * is switched off again.
   */
  async keep(token?: string | null): Promise<void> {
    try {
      if (!token) throw new NothingSaid();
      await this.biometrics.saveSecretToken(token);
      await this.biometrics.setBiometricFalg(true);
    } catch (failure) {
      await this.settings.activeBiometrics(false);
      throw failure;
    }
  }
}
