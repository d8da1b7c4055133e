import { inject, Injectable, SecurityContext } from '@angular/core';
import { DomSanitizer } from '@angular/platform-browser';
import type { AlertOptions } from '@ionic/angular';
import { AlertController } from '@ionic/angular/alert-controller';
import { captureException } from '../native/error-tracking';
import { HardwareBack } from '../navigation/hardware-back';
import { StorageProvider } from '../session/storage.provider';
import type { AlertDialogOptions } from './alerts/alert-options';
import { MessageLinks } from './message-links';

type ShownOptions = AlertOptions & Pick<AlertDialogOptions, 'isOwnMarkup'>;

/** Alerts of Ionic, whose links open outside the application. */
@Injectable({ providedIn: 'root' })
export class AlertProvider {
  private readonly alerts = inject(AlertController);
  private readonly storage = inject(StorageProvider);
  private readonly hardwareBack = inject(HardwareBack);
  private readonly links = inject(MessageLinks);
  private readonly sanitizer = inject(DomSanitizer);

  /** Until they cover the button that asks for them, a second tap asks again. */
  private readonly coming = new Set<string>();

  /** Not shown yet: the caller presents it. */
  async create({ isOwnMarkup, ...options }: ShownOptions): Promise<HTMLIonAlertElement> {
    let isLeaving = false;
    const buttons = options.buttons?.map((button) => {
      if (typeof button === 'string' || !button.handler) return button;
      const { handler } = button;
      // A second tap reaches the button while the alert leaves.
      return { ...button, handler: (typed: unknown) => (isLeaving ? true : handler(typed)) };
    });
    const message = isOwnMarkup ? options.message : this.safe(options.message);
    const alert = await this.alerts.create({
      // Its title counts, where it has one.
      htmlAttributes: { 'aria-label': 'Aviso' },
      ...options,
      ...(message !== undefined && { message }),
      ...(buttons && { buttons }),
    });
    // Ionic leaves a picture no other text than the name of its file.
    for (const picture of alert.querySelectorAll('img')) picture.alt = '';
    alert.addEventListener('ionAlertWillDismiss', () => (isLeaving = true));
    alert.addEventListener('click', (event) => void this.links.follow(event));
    if (options.backdropDismiss === false) this.hardwareBack.holdWhileShown(alert);
    return alert;
  }

  /** Ionic cleans markup only after the page has read it, when what it names already loads or runs. */
  private safe(message: AlertOptions['message']): AlertOptions['message'] {
    if (typeof message !== 'string' || !message.includes('<')) return message;
    return this.sanitizer.sanitize(SecurityContext.HTML, message) ?? '';
  }

  /** For news that only a signed-in customer may see. */
  async present(options: AlertOptions): Promise<void> {
    if (await this.storage.getToken()) await this.alertOptions(options);
  }

  async alertOptions(options: ShownOptions): Promise<void> {
    const words = JSON.stringify([options.header, options.subHeader, options.message]);
    if (this.coming.has(words)) return;
    this.coming.add(words);
    try {
      await (await this.create(options)).present();
    } finally {
      this.coming.delete(words);
    }
  }

  simpleAlert = (header: string, subHeader: string, handler: () => void) =>
    this.alertOptions({ header, subHeader, backdropDismiss: false, buttons: [{ text: 'Ok', handler }] });

  showVerificationAlert = (message: string, header = 'Hubo un error en la verificación') =>
    this.alertOptions({ header, message, buttons: ['Volver'] });

  mailAlert = (header: string, message: string) =>
    this.alertOptions({ header, message, buttons: ['Cambiar correo'] });

  verificationAlert = (message: string) => this.alertOptions({ message, buttons: ['Ok'] });

  dismiss = (): void => void this.dismissAlert();

  /** Takes down the top-most alert, whoever opened it. */
  async dismissAlert(): Promise<void> {
    try {
      await (await this.alerts.getTop())?.dismiss();
    } catch (failure) {
      captureException('AlertProvider.dismissAlert', failure);
    }
  }
}
