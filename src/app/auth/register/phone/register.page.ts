import { Component, inject, signal, viewChild } from '@angular/core';
import { isOffline, NothingDone } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController, type AlertModalProps } from '@core/messages/alert-modal.controller';
import { appVersion, deviceId, deviceIp } from '@core/native/device';
import { setErrorTag, setErrorUser } from '@core/native/error-tracking';
import { platformName } from '@core/native/platform';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { environment } from '@environment';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import { TavloButtonComponent } from '@ui/button/button.component';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { UnderKeyboardDirective } from '@ui/page/under-keyboard.directive';
import { type PhoneEntry, PhoneFieldComponent } from '@ui/phone-field/phone-field.component';
import { SMS_CODE } from '../pages';
import { RegisterHeaderComponent } from '../register-header.component';
import { SignUpEvents } from '../sign-up-events';
import { smsFailure, takenNumber } from '../sms-failure';
import { selectReferalCode } from '../store/register.selectors';
import { resetUser, setPartial, setReferalcode } from '../store/register.state';
import { RegisterStore } from '../store/register.store';
import { ReferralCodeModal } from './referral-code.modal';

/** A registration begins with a mobile number that has no account yet. */
@Component({
  selector: 'app-register',
  imports: [
    ContentComponent,
    FooterComponent,
    PhoneFieldComponent,
    RegisterHeaderComponent,
    TavloButtonComponent,
    CheckboxComponent,
  ],
  templateUrl: './register.page.html',
  hostDirectives: [UnderKeyboardDirective],
})
export class RegisterPage implements ViewDidEnter, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly register = inject(RegisterStore);
  private readonly events = inject(SignUpEvents);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly underKeyboard = inject(UnderKeyboardDirective);

  private readonly phone = viewChild.required(PhoneFieldComponent);
  protected readonly aceptTerms = signal(false);
  private readonly referalCode = this.register.select(selectReferalCode);
  private ip = Promise.resolve('');
  private hasAskedForCode = false;

  ionViewWillEnter(): void {
    this.ip = deviceIp().then((ip) => ip ?? 'ERROR');
  }

  async ionViewDidEnter(): Promise<void> {
    // Not before: the page that leaves still shows the number.
    const referalCode = this.hasAskedForCode ? this.referalCode() : null;
    this.register.dispatch(resetUser());
    // The code of a friend stays: who comes back for another number is not asked for it again.
    this.register.dispatch(setReferalcode({ referalCode }));
    if (this.hasAskedForCode) return;
    this.hasAskedForCode = true;
    this.underKeyboard.makeRoom();
    const modal = await this.device.modalProvider.present({
      component: ReferralCodeModal,
      cssClass: 'tavlo-aler-modal',
      backdropDismiss: false,
    });
    await modal.onDidDismiss();
    this.underKeyboard.cover();
  }

  protected back = () => this.moves.toCarousel();

  protected onOpenContract = () => this.device.webviewContoller.open(environment.pages.policy);

  protected onSendCode = (entry: PhoneEntry) =>
    this.busy.run(async () => {
      const { country, phone, fullPhone } = entry;
      setErrorUser({ phone_number: fullPhone, username: fullPhone });
      setErrorTag('flujo', 'registro');
      const idLog = await this.setIdLog(fullPhone);
      const verificationId =
        !(await this.verifyDirectLogin(entry, idLog)) && (await this.sendVerificationNumber(entry, idLog));
      if (verificationId === false) this.phone().phone.set('');
      if (!verificationId) return;

      const data = { phone, countryCode: country.idd_root, country, idLog, ip: await this.ip };
      this.register.dispatch(setPartial({ data }));
      await this.moves.open(SMS_CODE, { verificationId });
    });

  /** The number of this registration in the backend's log; it goes on without one. */
  private async setIdLog(phone_number: string): Promise<string | null> {
    try {
      const installation = platformName() !== 'web' && {
        name_company: await this.device.installReferrer.getInstallReferrer().catch(() => 'no_info'),
        version_company: await appVersion(),
      };
      const log = { imei: await deviceId(), ip: await this.ip, phone_number, ...installation };
      return (await this.api.signUpProvider.getSignUpIdLog(log)).log_signup_id ?? null;
    } catch {
      return null;
    }
  }

  /** Whether the number cannot be registered; the customer has read why. A check that fails lets it pass. */
  private async verifyDirectLogin(entry: PhoneEntry, idLog: string | null): Promise<boolean> {
    this.events.log('Enter phone', { 'Phone number': entry.fullPhone });
    const { failure } = await this.api.loginProvider.findAccount(entry, idLog);
    if (!failure || failure.status === 401)
      return this.showError(takenNumber(entry.country.idd_root, entry.phone));
    if (failure.status !== 400) return false;
    return this.showError({
      title: 'Error',
      message: 'Ese número telefónico no es válido, por favor ingresa un número válido.',
      actions: 'volver',
    });
  }

  /** The id of the code; false for a number that gets none, and nothing when nobody has answered. */
  private async sendVerificationNumber(
    { country, phone, fullPhone }: PhoneEntry,
    idLog: string | null,
  ): Promise<string | false | undefined> {
    try {
      const id = await this.api.signUpProvider.sendSmsVerificationNumber(fullPhone, idLog);
      if (!id) throw new NothingDone();
      return id;
    } catch (failure) {
      await this.alerts.fromError(failure, smsFailure(failure, country.idd_root, phone));
      return isOffline(failure) ? undefined : false;
    }
  }

  private async showError(card: AlertModalProps): Promise<true> {
    await this.alerts.open({ type: 'error', ...card });
    return true;
  }
}
