import { inject, Injectable } from '@angular/core';
import { backendWords, SessionEnded } from '../backend/client/failure';
import { captureException } from '../native/error-tracking';
import { ModalProvider } from '../overlays/modal.provider';
import { AlertProvider } from './alert.provider';
import { COMMON } from './alerts/shared-alerts';
import { ReadableError } from './readable-error';

/** Shows a failed call to the customer; the end of the session has a page of its own. */
@Injectable({ providedIn: 'root' })
export class ErrorProvider {
  private readonly modals = inject(ModalProvider);
  private readonly alerts = inject(AlertProvider);

  /** In other words where the backend has none. */
  async present(failure?: unknown, otherwise?: string): Promise<void> {
    if (failure instanceof SessionEnded) return;
    const { ModalCreditErrorComponent } = await import('@ui/alert/credit-error.component');
    await this.modals.present({
      component: ModalCreditErrorComponent,
      componentProps: { error: backendWords(failure) ?? otherwise },
      cssClass: 'modal-error-v2',
      mode: 'md',
    });
  }

  /** The message is a title and a text with a bar between; the general error fills what is missing. */
  async setErrorAlert(error: unknown): Promise<void> {
    if (error instanceof SessionEnded) return;
    captureException('ErrorProvider.setErrorAlert', error);
    const message = error instanceof ReadableError ? error.message : backendWords(error);
    const [header, text] = message?.split('|') ?? [];
    await this.alerts.alertOptions({
      ...COMMON['error:generico'],
      ...(header && { header }),
      ...(text && { message: text }),
    });
  }
}
