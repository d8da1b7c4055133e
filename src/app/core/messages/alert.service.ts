import { inject, Injectable } from '@angular/core';
import type { AlertButton } from '@ionic/angular';
import { failureText } from '../backend/client/failure';
import { AlertProvider } from './alert.provider';
import { type AlertDialogOptions, filledAlert } from './alerts/alert-options';
import type { POP_ALERTS } from './alerts/pop-alerts';
import { ALERT_SERVICE_ALERTS } from './alerts/service-alerts';
import { ErrorProvider } from './error.provider';
import { PopProvider } from './pop.provider';

export type AlertKey = keyof typeof ALERT_SERVICE_ALERTS | keyof typeof POP_ALERTS;

/** Its label is one blank: drawn as a cross. */
export const CLOSE: AlertButton = {
  text: ' ',
  cssClass: 'alert-close',
  htmlAttributes: { 'aria-label': 'Cerrar' },
};

/** Presents alerts by key, or from texts; each operation ends when the alert is on screen. */
export abstract class AlertsByKey {
  protected abstract readonly ALERTS: Readonly<Record<string, AlertDialogOptions>>;
  protected readonly alerts = inject(AlertProvider);

  /** The general error for a key that the table lacks. */
  presentAlert = (key: string): Promise<void> =>
    this.presentAlertWithOptions(this.ALERTS[key] && { buttons: [CLOSE], ...this.ALERTS[key] });

  presentAlertWithHeaderAndMessage = (message: string, header?: string): Promise<void> =>
    this.alerts.alertOptions({ header, message, buttons: [{ text: 'Ok' }] });

  presentAlertWithOptions = (options?: AlertDialogOptions): Promise<void> =>
    options ? this.alerts.alertOptions(options) : this.presentAlertGeneralError();

  presentAlertGeneralError = (): Promise<void> => this.alerts.alertOptions(this.ALERTS['error:generico']);
}

@Injectable({ providedIn: 'root' })
export class AlertService extends AlertsByKey {
  protected readonly ALERTS: AlertsByKey['ALERTS'] = ALERT_SERVICE_ALERTS;
  private readonly pop = inject(PopProvider);
  private readonly errors = inject(ErrorProvider);

  /** A text of the system, with what the page adds or says otherwise: `texts.show('gener', { buttons })` */
  show = (key: AlertKey, options?: AlertDialogOptions, parameters?: Record<string, unknown>): Promise<void> =>
    this.present({ buttons: [CLOSE], ...this.text(key, options, parameters) });

  text = (
    key: AlertKey,
    options?: AlertDialogOptions,
    parameters?: Record<string, unknown>,
  ): AlertDialogOptions =>
    this.ALERTS[key]
      ? filledAlert(this.ALERTS[key], options, parameters)
      : this.pop.alert(key, options, parameters);

  present = (options: AlertDialogOptions): Promise<void> => this.presentAlertWithOptions(options);

  /** For whoever goes on with what is chosen or typed: `await (await texts.open({ … })).onWillDismiss()` */
  async open(options: AlertDialogOptions): Promise<HTMLIonAlertElement> {
    const alert = await this.alerts.create(options);
    await alert.present();
    return alert;
  }

  /** A failure that is also reported. */
  tellAndReport = (failure: unknown): Promise<void> => this.errors.setErrorAlert(failure);

  /** In the backend's words. */
  tellFailure(
    failure: unknown,
    title = 'Se ha presentado un inconveniente',
    buttonText?: string,
  ): Promise<void> {
    const words = failureText(failure, title);
    return this.presentErrorAlertTryAgain(words.title, words.message, buttonText);
  }

  /** A refusal, which another try may mend. */
  tellRetry = (failure: unknown): Promise<void> =>
    this.tellFailure(failure, 'Hubo un problema', 'Volver a intentarlo');

  presentErrorAlertCustom = (title?: string, message?: string, handler?: () => unknown): Promise<void> =>
    this.presentErrorAlertTryAgain(title, message, undefined, handler);

  /** What is absent takes the words of the general error. */
  presentErrorAlertTryAgain(
    title = this.ALERTS['error:generico'].header,
    message = this.ALERTS['error:generico'].message,
    buttonText = 'Volver',
    handler?: () => unknown,
  ): Promise<void> {
    const button: AlertButton = { text: buttonText, role: 'cancel', handler: () => void handler?.() };
    return this.present({ header: title, message, cssClass: 'error-alert', buttons: [button] });
  }
}
