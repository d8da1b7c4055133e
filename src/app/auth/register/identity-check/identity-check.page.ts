import { Component, inject } from '@angular/core';
import { notation } from '@core/backend/account/account.types';
import { isUnjudged } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { ValidationSessionStatus } from '@core/backend/sign-up/didit.service';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { deviceId } from '@core/native/device';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { EMAIL_FORM } from '@core/navigation/pages/registration';
import { Busy } from '@core/overlays/busy';
import { TavloButtonComponent } from '@ui/button/button.component';
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { FooterComponent } from '@ui/page/footer.component';
import { Cancellation } from '../cancellation';
import { NoticeComponent } from '../notices/notice.component';
import { SMS_CODE } from '../pages';
import { selectRegisterState } from '../store/register.selectors';
import { RegisterStore } from '../store/register.store';
import { CheckedCountry } from './checked-country';

/** The provider's page needs to know a phone when it sees one. */
const PAGE = {
  title: 'Verificación de identidad',
  isPresentAfterPageLoad: true,
  headers: {
    'user-agent':
      'Mozilla/5.0 (Linux; Android 10; Mobile) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/120.0.0.0 Mobile Safari/537.36',
  },
};

const UNFINISHED: unknown[] = [ValidationSessionStatus.NOT_STARTED, ValidationSessionStatus.IN_PROGRESS];

/** Opens the outside identity check. Its end comes as a link, or by the customer who closes it. */
@Component({
  selector: 'app-identity-check',
  imports: [
    FooterComponent,
    HeaderTransparentComponent,
    NoticeComponent,
    TavloButtonComponent,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header
      tavlo-header
      [withBackButton]="false"
      secondButtonType="close"
      (secondAction)="cancellation.cancelRegister()"
    />
    <app-notice
      heading="Estamos listos para verificar tu identidad"
      text="Ten tu documento cerca para completar el escaneo de forma rápida y segura."
      picture="assets/icon/register/document-check.svg"
    />
    <app-footer>
      <tavlo-button id="RedirectScanDocBtn" class="w-full" (tap)="start()">CONTINUAR</tavlo-button>
    </app-footer>
  `,
})
export class IdentityCheckPage {
  protected readonly cancellation = inject(Cancellation);
  private readonly didit = inject(FacadeApi).diditService;
  private readonly checkedCountry = inject(CheckedCountry);
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  private readonly register = inject(RegisterStore).select(selectRegisterState);
  /** One check for each visit, however often its page is opened. */
  private session?: { url: string; serial_id: string };

  constructor() {
    // A check that is taken up again has left no page below.
    onPageBack(() => this.moves.back(EMAIL_FORM));
  }

  protected async start(): Promise<void> {
    const { email, documentTypePartial } = this.register();
    // A resumed registration does not know them yet.
    if (!email || !documentTypePartial) return void (await this.moves.toRoot(EMAIL_FORM));
    try {
      await this.busy.run(async () => {
        this.session ??= await this.createSession();
        const page = await this.device.appbrowserProvider.present(this.session.url, PAGE, true);
        page.on('exit', () => void this.device.loadingProvider.during(() => this.takeResult()));
      });
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  private async createSession() {
    const { idLog, email, phone, country, documentTypePartial } = this.register();
    const session = await this.didit.createValidationSession({
      process_id: idLog,
      document_type: notation(documentTypePartial),
      imei: await deviceId(),
      device_type_id: 3,
      domain: 'tavlo://didit?',
      email,
      phonenumber: phone.replaceAll(' ', ''),
    });
    if (!session?.url) throw undefined;
    if (country) await this.checkedCountry.keep(session.serial_id, country);
    return session;
  }

  /** The customer has closed the check: where it is finished, the registration goes on by its link. */
  private async takeResult(): Promise<void> {
    const { serial_id } = this.session!;
    try {
      const session = await this.didit.getValidationSession({ serial_id });
      if (UNFINISHED.includes(session?.status)) return;
      await this.device.deepLink.exec('didit', { queryParams: { serial_id } });
    } catch (failure) {
      void this.alerts.fromError(failure);
      // Without an answer the check waits here: its page still knows how it ended.
      if (!isUnjudged(failure)) await this.moves.returnTo(SMS_CODE);
    }
  }
}
