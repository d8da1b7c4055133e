import { Component, computed, inject, input, linkedSignal, signal, viewChild } from '@angular/core';
import { backendError, isUnjudged, NothingDone } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { ValidationSessionStatus } from '@core/backend/sign-up/didit.service';
import { FacadeDevice } from '@core/device/facade-device';
import { fullPhone } from '@core/format/phone';
import { AlertModalController, type AlertModalProps } from '@core/messages/alert-modal.controller';
import { deviceId } from '@core/native/device';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { EMAIL_FORM } from '@core/navigation/pages/registration';
import { CAROUSEL } from '@core/navigation/pages/roots';
import { Busy } from '@core/overlays/busy';
import type { ViewDidEnter } from '@ionic/angular';
import { TavloButtonComponent } from '@ui/button/button.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { UnderKeyboardDirective } from '@ui/page/under-keyboard.directive';
import { SentCodeComponent } from '@ui/sent-code/sent-code.component';
import { CheckedCountry } from '../identity-check/checked-country';
import type { SMS_CODE } from '../pages';
import { RegisterHeaderComponent } from '../register-header.component';
import { SignUpEvents } from '../sign-up-events';
import { smsFailure, TRY_LATER } from '../sms-failure';
import {
  selectCountry,
  selectCountryCode,
  selectIdLog,
  selectPhone,
  selectRawPhoneNumber,
} from '../store/register.selectors';
import { setImei } from '../store/register.state';
import { RegisterStore } from '../store/register.store';

const WRONG_CODE: AlertModalProps = {
  type: 'error',
  title: 'Código errado',
  message:
    'El código que ingresaste está errado o ya se venció. Por favor solicita uno nuevo e intenta de nuevo.',
  actions: 'volver',
};

/** The code from the SMS. Who began an identity check before goes on where it stands. */
@Component({
  selector: 'app-verify-pin',
  imports: [
    ContentComponent,
    FooterComponent,
    RegisterHeaderComponent,
    SentCodeComponent,
    TavloButtonComponent,
  ],
  templateUrl: './verify-pin.page.html',
  hostDirectives: [UnderKeyboardDirective],
})
export class VerifyPinPage implements Takes<typeof SMS_CODE>, ViewDidEnter {
  private readonly api = inject(FacadeApi);
  private readonly checkedCountry = inject(CheckedCountry);
  private readonly device = inject(FacadeDevice);
  private readonly register = inject(RegisterStore);
  private readonly events = inject(SignUpEvents);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  private readonly rawPhone = this.register.select(selectRawPhoneNumber);
  private readonly phone = this.register.select(selectPhone);
  private readonly country = this.register.select(selectCountry);
  private readonly countryCode = this.register.select(selectCountryCode);
  private readonly idLog = this.register.select(selectIdLog);

  readonly verificationId = input('');
  /** Of the latest code; a way back to this page may not name it. */
  private readonly latestId = linkedSignal<string, string>({
    source: this.verificationId,
    computation: (given, previous) => given || (previous?.value ?? ''),
  });
  protected readonly number = computed(() => fullPhone(this.rawPhone()));
  private readonly boxes = viewChild.required(SentCodeComponent);
  protected readonly code = signal('');

  ionViewDidEnter(): void {
    this.boxes().begin();
  }

  protected onBack = () => this.moves.back(CAROUSEL);

  protected onContinue = () =>
    this.busy.run(async () => {
      if (await this.verifyCode()) await this.verifyStatusIdentify();
    });

  protected resend = async (): Promise<void> => {
    const id = await this.api.signUpProvider.sendSmsVerificationNumber(this.rawPhone());
    if (!id) throw new NothingDone();
    this.latestId.set(id);
  };
  protected explain = (failure: unknown) => smsFailure(failure, this.countryCode(), this.phone());

  private async verifyCode(): Promise<boolean> {
    try {
      const { status } = await this.api.signUpProvider.verifyNumber(
        this.rawPhone(),
        this.code(),
        this.latestId(),
        this.idLog(),
      );
      if (status !== 'true') throw undefined;
      this.events.log('Enter code');
      this.register.dispatch(setImei({ imei: await deviceId() }));
      return true;
    } catch (failure) {
      void this.device.tapticEngine.error();
      const isUnread = isUnjudged(failure) || backendError(failure).code === 'INVALID_FIELD';
      this.boxes().focusAfter(await this.alerts.fromError(failure, isUnread ? TRY_LATER : WRONG_CODE));
      return false;
    } finally {
      this.code.set('');
    }
  }

  /** A check that was declined begins anew. */
  private async verifyStatusIdentify(): Promise<void> {
    const session = await this.api.diditService
      .getValidationSession({ phonenumber: this.phone() })
      .catch(() => undefined);
    const { status, serial_id } = session ?? {};
    const isOpen = serial_id && status && status !== ValidationSessionStatus.DECLINED;
    if (isOpen && (await this.checkedCountry.isOf(this.country(), String(serial_id))))
      await this.device.deepLink.exec('didit', { queryParams: { serial_id: String(serial_id) } });
    else await this.moves.open(EMAIL_FORM);
  }
}
