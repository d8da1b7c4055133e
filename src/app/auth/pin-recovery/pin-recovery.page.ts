import { Component, inject, input, signal } from '@angular/core';
import { form, FormField, maxLength, required } from '@angular/forms/signals';
import { isUnjudged, type RequestFailure } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { newPin } from '@core/forms/new-pin';
import { PIN_RULES } from '@core/forms/pin-rules';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { TROUBLE } from '@core/messages/trouble';
import { unknownResult } from '@core/messages/unknown-result';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { PIN_ENTRY } from '@core/navigation/pages/roots';
import { Busy } from '@core/overlays/busy';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { StorageKeys } from '@core/session/storage.provider';
import type { ViewWillEnter } from '@ionic/angular';
import again from '@phosphor-icons/core/bold/arrows-clockwise-bold.svg' with { loader: 'text' };
import right from '@phosphor-icons/core/fill/check-circle-fill.svg' with { loader: 'text' };
import wrong from '@phosphor-icons/core/fill/x-circle-fill.svg' with { loader: 'text' };
import help from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { OnlyNumbersDirective } from '@ui/code-input/only-numbers.directive';
import { FieldFaultComponent } from '@ui/field/field-fault.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { TooltipComponent } from '@ui/tooltip/tooltip.component';
import { MailedCodes } from '../mailed-codes';
import type { PIN_RECOVERY } from '../pages';

/** A new PIN for who has forgotten the old one, with a code that goes to the account's e-mail address. */
@Component({
  selector: 'app-pin-recovery',
  imports: [
    ContentComponent,
    FieldFaultComponent,
    FooterComponent,
    FormField,
    IconComponent,
    OnlyNumbersDirective,
    TavloHeaderComponent,
    TavloInputComponent,
  ],
  templateUrl: './pin-recovery.page.html',
})
export class PinRecoveryPage implements Pick<Takes<typeof PIN_RECOVERY>, 'phone_number'>, ViewWillEnter {
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly texts = inject(AlertService);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly codes = inject(MailedCodes);

  readonly phone_number = input<string>();

  protected readonly icons = { again, right, wrong, help };
  private phoneNumber?: string;
  /** Of the latest code that was sent. */
  private verificationId?: string;

  protected readonly form = form(
    signal({ verification_number: '', new_pin: '', new_pin_sec: '' }),
    (path) => {
      required(path.verification_number);
      maxLength(path.verification_number, 4);
      newPin(path.new_pin, path.new_pin_sec);
    },
  );

  async ionViewWillEnter(): Promise<void> {
    void this.device.analytics.trackScreen('InicioRecuperaciónPin');
    this.phoneNumber =
      this.phone_number() ??
      (await this.device.storageProvider.get(StorageKeys.Phone).catch(() => undefined));
    if (this.phoneNumber) this.verificationId ??= await this.codes.takeUp('forgottenPin', this.phoneNumber);
    if (!this.verificationId) await this.device.loadingProvider.during(() => this.sendCode());
  }

  protected back = () => this.moves.back(PIN_ENTRY);

  protected resendVerification = () => this.busy.run(() => this.sendCode());

  protected async changePin(): Promise<void> {
    const { verification_number, new_pin } = this.form().value();
    if (!this.form().valid()) return;
    await this.busy.run(async () => {
      try {
        if (!this.verificationId) throw undefined;
        await this.settings.forgottenPinChange({
          new_pin,
          verification_number,
          phone_number: this.phoneNumber!,
          verification_number_id: this.verificationId,
        });
        this.codes.forget('forgottenPin');
        await this.texts.present({
          header: 'PIN cambiado',
          subHeader: 'Tu PIN ha sido cambiado con éxito.',
          backdropDismiss: false,
          buttons: [{ text: 'Ok', handler: () => void this.moves.toCarousel() }],
        });
      } catch (failure) {
        // It may have been changed.
        if (isUnjudged(failure) && (failure as RequestFailure).status !== 500)
          await this.alerts.open(
            unknownResult('Prueba a ingresar con tu PIN nuevo antes de pedir otro código.'),
          );
        else
          await this.texts.presentErrorAlertTryAgain(
            'Error',
            isUnjudged(failure)
              ? 'Hubo un error al cambiar tu pin, por favor intenta más tarde.'
              : 'El código de confirmación ingresado no existe, es incorrecto o ha vencido. Verifícalo o pide uno nuevo.',
          );
      }
    });
  }

  protected readonly presentPopover = oneAtATime((event: Event) =>
    this.device.popoverProvider.present({
      component: TooltipComponent,
      componentProps: { text: PIN_RULES },
      event,
      cssClass: 'tootip',
      showBackdrop: false,
    }),
  );

  private async sendCode(): Promise<void> {
    if (!this.phoneNumber) return;
    try {
      this.verificationId = await this.codes.send('forgottenPin', this.phoneNumber);
      await this.alerts.openHtml({
        title: 'Código reenviado',
        message: 'Hemos reenviado el <strong>código de verificación</strong> a tu correo electrónico.',
        actions: 'Aceptar',
      });
    } catch (failure) {
      if (isUnjudged(failure)) return void (await this.alerts.fromError(failure, TROUBLE));
      await this.texts.presentErrorAlertTryAgain(
        (failure as RequestFailure).status === 406 ? 'Error' : 'Espera un momento',
        'Has enviado el código de verificación varias veces en poco tiempo, por tu seguridad espera una hora e intenta de nuevo',
      );
    }
  }
}
