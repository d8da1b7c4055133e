import { Component, inject, viewChild } from '@angular/core';
import type { PluginListenerHandle } from '@capacitor/core';
import { isOffline, isUnjudged } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { TROUBLE } from '@core/messages/trouble';
import { Keyboard } from '@core/native/keyboard';
import { Moves } from '@core/navigation/moves';
import { DISCONNECTED, PIN_ENTRY } from '@core/navigation/pages/roots';
import { Busy } from '@core/overlays/busy';
import { StorageKeys } from '@core/session/storage.provider';
import { environment } from '@environment';
import type { ViewWillEnter, ViewWillLeave } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloButtonComponent } from '@ui/button/button.component';
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { FooterComponent } from '@ui/page/footer.component';
import { type PhoneEntry, PhoneFieldComponent } from '@ui/phone-field/phone-field.component';
import { codeLimit } from '../code-limit';
import { MailedCodes } from '../mailed-codes';
import { NEW_DEVICE } from '../pages';

const NO_ACCOUNT = `Este número celular no tiene cuenta Tavlo asociada o la cuenta fue bloqueada por su dueño. Por favor ingresa otro número celular, regístrate o contacta a nuestro servicio al cliente en [nuestra página de ayuda](${environment.pages.help})`;

/** The number that the backend knows, and its calling code. */
interface Account {
  phone: string;
  countryCode: string;
}

/** The phone number first: it decides whether and how the customer may sign in here. */
@Component({
  selector: 'app-login',
  imports: [
    FooterComponent,
    HeaderTransparentComponent,
    IonContent,
    PhoneFieldComponent,
    TavloButtonComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './login.page.html',
  host: { class: 'bg-brand' },
})
export class LoginPage implements ViewWillEnter, ViewWillLeave {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly codes = inject(MailedCodes);

  private readonly content = viewChild.required(IonContent);
  /** Only while the page is shown. */
  private keyboard?: Promise<PluginListenerHandle>;

  constructor() {
    void this.device.analytics.trackScreen('InicioIngresoCelular');
  }

  ionViewWillEnter(): void {
    this.keyboard = Keyboard.addListener('keyboardDidShow', () => void this.content().scrollToBottom());
  }

  ionViewWillLeave(): void {
    void this.keyboard?.then((listener) => listener.remove());
  }

  protected back = () => this.moves.toCarousel();

  protected next = (entry: PhoneEntry) =>
    this.busy.run(async () => {
      const { storageProvider } = this.device;
      // No other page may take an older number for this one.
      await storageProvider.remove(StorageKeys.Phone);
      const { phone, failure } = await this.api.loginProvider.findAccount(entry);
      const countryCode = entry.country.idd_root;
      if (failure?.status && isUnjudged(failure)) return this.alerts.fromError(failure, TROUBLE);
      if (failure) return this.explain(failure.status, { phone, countryCode });
      await storageProvider.set(StorageKeys.Phone, phone);
      return this.moves.handOn(PIN_ENTRY, { phone, countryCode });
    });

  private async explain(status: number, account: Account): Promise<unknown> {
    switch (status) {
      case 0:
        return this.moves.toRoot(DISCONNECTED, { connectionRefused: true, phone: account.phone });
      case 401:
        return this.sendVerificationEmail(account.phone);
      case 404:
        return this.showPhoneAlert(NO_ACCOUNT);
      case 409:
        return this.showLock(account);
      default:
        return this.showPhoneAlert('Verifica el número que ingresaste y vuelve a intentar nuevamente.');
    }
  }

  /** The account belongs to another device: a code proves that the customer owns it. */
  private async sendVerificationEmail(phone_number: string): Promise<unknown> {
    try {
      const verification_id =
        (await this.codes.takeUp('newDevice', phone_number)) ??
        (await this.codes.send('newDevice', phone_number));
      // The code is on its way, whether or not the address can be told.
      const email = await this.api.signUpProvider.getEmailByPhone(phone_number).catch(() => undefined);
      return await this.moves.handOn(NEW_DEVICE, { email, phone_number, verification_id });
    } catch (failure) {
      if (isOffline(failure)) return this.alerts.fromError(failure);
      return this.showPhoneAlert(codeLimit(failure) ?? 'Hubo un error, por favor intenta de nuevo.', 'Error');
    }
  }

  private async showLock(account: Account): Promise<unknown> {
    const timmerRes = await this.api.loginProvider.lockValidate({ phone_number: account.phone });
    return this.moves.open(PIN_ENTRY, { ...account, timmerRes });
  }

  private showPhoneAlert = (message: string, title = 'Hubo un problema con el ingreso') =>
    this.alerts.open({ title, message, actions: 'Volver', type: 'error' });
}
