import { Component, inject } from '@angular/core';
import { IdDocumentType } from '@core/backend/account/account.types';
import { isFailure, isOffline, SessionEnded } from '@core/backend/client/failure';
import { EngagementService } from '@core/device/engagement.service';
import { FacadeDevice } from '@core/device/facade-device';
import { ageOf } from '@core/format/dates';
import {
  AlertModalController,
  type AlertModalHandle,
  type AlertModalProps,
} from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloButtonComponent } from '@ui/button/button.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { Cancellation } from '../../cancellation';
import { DocumentConfirmation } from '../../document-resume/document-confirmation';
import { SignUpEvents } from '../../sign-up-events';
import { DOCUMENT_FORM, OLDER_SUMMARY } from '../pages';
import { REGISTRATION_REFUSED } from '../registration-refused';
import { isApproved, scanBack, Unread } from './person-scan';

const MINIMUN_AGE = 12;

const TOO_YOUNG: AlertModalProps = {
  title: '¡Lo sentimos!',
  message: 'Aún no cumples 12 años',
  actions: 'Aceptar',
};
const UNREAD: AlertModalProps = {
  type: 'error',
  title: 'Hubo un problema',
  message: 'No fue posible hacer la lectura del documento, por favor inténta nuevamente.',
  actions: 'Volver a intentar',
};
const BROKEN: AlertModalProps = {
  type: 'error',
  title: '¡Ha ocurrido un error!',
  message:
    'En este momento no podemos escanear tu documento, continúa tu proceso de registro diligenciando nuestro formulario.',
  actions: 'ACEPTAR',
};

/** Reads the identity card with the camera; who cannot or will not have it read fills in the form. */
@Component({
  selector: 'app-read-document',
  imports: [ContentComponent, FooterComponent, TavloButtonComponent, TavloHeaderComponent],
  template: `
    <tavlo-header
      [withBackButton]="false"
      secondButtonType="close"
      (secondAction)="cancellation.cancelRegister()"
    />
    <app-content>
      <h1 class="text-h1">Escanea tu documento de identidad</h1>
      <p class="mt-2 text-balance text-ink-soft">
        Permite el acceso a la cámara para escanear y verificar tu documento.
      </p>
      <img
        src="assets/images/onboarding/Escanea_documento.png"
        alt=""
        class="mx-auto mt-8 max-h-[calc(75vh-15.5rem)] object-contain"
      />
    </app-content>
    <app-footer>
      <tavlo-button id="ReadDocumentBtnCamera" class="w-full" (tap)="openScanner()">
        PERMITIR ACCESO
      </tavlo-button>
    </app-footer>
  `,
})
export class ReadDocumentPage implements ViewWillEnter {
  protected readonly cancellation = inject(Cancellation);
  private readonly device = inject(FacadeDevice);
  private readonly engagement = inject(EngagementService);
  private readonly events = inject(SignUpEvents);
  private readonly confirmation = inject(DocumentConfirmation);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  /** Failed reads since the page was last shown. */
  private attemps = 0;

  ionViewWillEnter(): void {
    this.attemps = 0;
    void this.device.analytics.trackScreen('RegistroIndicacionesEscaner');
  }

  protected async openScanner(): Promise<void> {
    if (!(await this.device.permissionModal.requestCameraPermission())) return this.fillIn();
    this.engagement.recordEventWithNameAndProps('Sing up - choose ID process', {
      'Scan ID chosen': true,
      'Form ID chose': false,
    });
    void this.device.analytics.logEvent('Sign_Up_Option_Scan');
    // What follows waits until the loading overlay is gone.
    const goOn = await this.busy.run(() => this.scan().catch((failure) => () => this.explain(failure)));
    await goOn?.();
  }

  /** How the registration goes on. */
  private async scan(): Promise<() => unknown> {
    const card = await scanBack();
    const { birthDate, documentType, expeditionDate, gender, idNumber, rh } = card;
    void this.device.analytics.logEvent('Sign_Up_ID_Scan', { Document_scanned: true });
    this.engagement.recordEventWithNameAndProps('Sign Up - ID Scan', { 'Document Type': documentType });
    if (ageOf(birthDate) < MINIMUN_AGE) return () => this.leave(this.alerts.open(TOO_YOUNG));

    const { rlevel } = await this.confirmation.check({
      birthDate,
      genderId: gender === 'M' ? 1 : 2,
      documentTypeId: IdDocumentType[documentType],
      documentNumber: idNumber,
      rh,
      expeditionDate,
    });
    return documentType === 'TI' || (await isApproved(card, rlevel))
      ? () => this.moves.open(OLDER_SUMMARY)
      : () => this.leave(this.alerts.open(REGISTRATION_REFUSED));
  }

  private async explain(failure: unknown): Promise<unknown> {
    if (failure instanceof SessionEnded) return undefined;
    if (failure instanceof Unread) return failure.isCanceled || this.handleFailAttemp();
    if (isOffline(failure)) return this.alerts.fromError(failure);
    if (isFailure(failure)) return this.leave(this.alerts.fromError(failure));
    void this.device.analytics.logEvent('Sign_Up_ID_Scan', { Document_scanned: false });
    await this.alerts.confirm(BROKEN);
    return this.fillIn();
  }

  private handleFailAttemp = (): Promise<unknown> =>
    ++this.attemps < 3 ? this.alerts.open(UNREAD) : this.fillIn();

  private async fillIn(): Promise<void> {
    await this.moves.open(DOCUMENT_FORM);
  }

  /** Ends the registration once the customer has read why. */
  private async leave(reason: Promise<AlertModalHandle>): Promise<void> {
    await (await reason).onDidClose();
    await this.moves.toCarousel();
    this.events.log('ID validated', {
      'ID ok': false,
      'ID not found in service': 'Error by verification provider',
      'ID confirmed by user': false,
    });
  }
}
