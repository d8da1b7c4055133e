import { inject, Injectable } from '@angular/core';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { ModalProvider } from '@core/overlays/modal.provider';
import { SHEET } from '@core/overlays/sheet';

/** What the check leaves behind: that it is the customer, or why that could not be told. */
export type CheckResult = { isProven: true } | { failure: unknown };

/** Whether the person who holds the phone is the customer. */
@Injectable({ providedIn: 'root' })
export class OtpVerificationService {
  private readonly modals = inject(ModalProvider);
  private readonly alerts = inject(AlertModalController);

  /** Resolves while the sheet leaves; what went wrong is told. */
  async verify(): Promise<boolean> {
    const { OtpModalComponent: component } = await import('./otp.modal');
    const sheet = await this.modals.present({ component, ...SHEET });
    const { data } = await sheet.onWillDismiss<CheckResult>();
    if (data && 'failure' in data) await this.alerts.fromError(data.failure);
    return !!data && 'isProven' in data;
  }
}
