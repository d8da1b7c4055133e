import { Component, inject, input, linkedSignal, signal, viewChild } from '@angular/core';
import { isUnjudged, type RequestFailure } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController, type AlertModalProps } from '@core/messages/alert-modal.controller';
import { TROUBLE } from '@core/messages/trouble';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { PIN_ENTRY } from '@core/navigation/pages/roots';
import { Busy } from '@core/overlays/busy';
import { StorageKeys } from '@core/session/storage.provider';
import { environment } from '@environment';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { TavloButtonComponent } from '@ui/button/button.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { UnderKeyboardDirective } from '@ui/page/under-keyboard.directive';
import { SentCodeComponent } from '@ui/sent-code/sent-code.component';
import { codeLimit } from '../code-limit';
import { MailedCodes } from '../mailed-codes';
import { LOGIN, type NEW_DEVICE } from '../pages';

const WRONG_CODE: AlertModalProps = {
  title: 'Código inválido',
  message:
    'El código que ingresaste no coincide o se encuentra vencido, asegúrate de digitarlo correctamente o genera un código nuevo.',
  actions: [{ title: 'volver', type: 'error' }],
};

/** Moves an account to this device, with a code that went to its e-mail address. */
@Component({
  selector: 'app-verification',
  imports: [
    ContentComponent,
    FooterComponent,
    IconComponent,
    SentCodeComponent,
    TavloButtonComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './verification.page.html',
  hostDirectives: [UnderKeyboardDirective],
})
export class VerificationPage implements Takes<typeof NEW_DEVICE>, ViewDidEnter, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly codes = inject(MailedCodes);

  readonly phone_number = input.required<string>();
  readonly verification_id = input.required<string>();
  readonly email = input<string>();

  protected readonly question = question;
  /** Only the latest code counts. */
  private readonly verificationId = linkedSignal(() => this.verification_id());
  protected readonly userEmail = linkedSignal(() => this.email());
  private readonly boxes = viewChild.required(SentCodeComponent);
  protected readonly code = signal('');

  async ionViewWillEnter(): Promise<void> {
    if (!this.userEmail()) await this.device.loadingProvider.during(() => this.getUserEmail());
  }

  ionViewDidEnter(): void {
    this.boxes().begin();
    void this.alerts.open({
      title: 'Cambio de dispositivo',
      message:
        'Estás tratando de ingresar a una cuenta Tavlo que no está asociada a este dispositivo. ##Por tu seguridad,## enviamos un código de verificación al ##correo electrónico## asociado con esa cuenta. Por favor ingrésalo para continuar',
      actions: 'ok',
    });
  }

  protected back = () => this.moves.returnTo(LOGIN);

  protected onCompleteCode = () =>
    this.busy.run(async () => {
      const phone = this.phone_number();
      try {
        await this.moveAccount(phone);
        this.codes.forget('newDevice');
        await this.device.storageProvider.set(StorageKeys.Phone, phone);
        // A root: nobody comes back to a check that is done.
        await this.moves.handOnToRoot(PIN_ENTRY, { phone });
      } catch (failure) {
        void this.device.tapticEngine.error();
        const words = isUnjudged(failure) ? TROUBLE : WRONG_CODE;
        this.boxes().focusAfter(await this.alerts.fromError(failure, words));
      } finally {
        this.code.set('');
      }
    });

  /** When an answer was lost, a code that was right is refused from then on: the account may be here already. */
  private async moveAccount(phone: string): Promise<void> {
    const { loginProvider } = this.api;
    try {
      await loginProvider.updateImei(phone, this.verificationId(), this.code());
    } catch (failure) {
      await loginProvider.verifyDirectLogin(phone).catch((unseen: RequestFailure) => {
        // Locked for a while, but here: PIN entry tells it.
        if (unseen.status !== 409) throw isUnjudged(unseen) ? unseen : failure;
      });
    }
  }

  protected resend = async (): Promise<void> => {
    this.verificationId.set(await this.codes.send('newDevice', this.phone_number()));
  };
  protected explain = (failure: unknown) => ({
    title: 'Hubo un error en la verificación',
    message: codeLimit(failure) ?? 'El código de verificaicón no pudo ser reenviado, intenta de nuevo.',
  });

  protected showHelp = () =>
    this.alerts.openHtml({
      title: '¿No puedes verificar tu cuenta?',
      message: `Por favor escríbenos al correo <strong>${environment.supportEmail}</strong> para ayudarte con la recuperación de tu cuenta.`,
      actions: 'ENTENDIDO',
    });

  private async getUserEmail(): Promise<void> {
    const email = await this.api.signUpProvider.getEmailByPhone(this.phone_number()).catch(() => undefined);
    this.userEmail.set(email);
  }
}
