import { Component, inject, input, signal } from '@angular/core';
import { isOffline, isUnjudged, type RequestFailure } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { DocumentValidation } from '@core/backend/sign-up/sign-up.types';
import { EngagementService } from '@core/device/engagement.service';
import { FacadeDevice } from '@core/device/facade-device';
import { escapeMarkup } from '@core/format/markup';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import type { AlertDialogOptions } from '@core/messages/alerts/alert-options';
import { Camera, CameraResultType, CameraSource } from '@core/native/camera';
import { Moves } from '@core/navigation/moves';
import { json } from '@core/navigation/page-params';
import { CAROUSEL } from '@core/navigation/pages/roots';
import { Busy } from '@core/overlays/busy';
import { StorageKeys } from '@core/session/storage.provider';
import { environment } from '@environment';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { GUARDIAN } from '../../pages';
import { SignUpEvents } from '../../sign-up-events';
import { StepHeaderComponent } from '../step-header.component';
import { barcodeProblem, OTHER_PERSON } from './barcode-problem';

/** What the customer has typed so far. */
interface TypedDocument {
  document_id: string;
  document_number: string;
  id_log: string;
}

const WITHDRAWN: AlertDialogOptions = {
  header: 'Hay un problema',
  message: `Hemos detectado que tu padre, madre, tutor o guardián ha desautorizado tu vinculación. Si crees que esto es un error, por favor pídele que se comunique con nosotros a <u>${environment.supportEmail}</u> desde el correo de ellos que tú registraste.`,
  cssClass: 'alert-error',
  buttons: ['Volver a Intentar'],
};

/** Compares the barcode of a minor's identity card with what was typed, and shows the names that belong to it. */
@Component({
  selector: 'app-camera',
  imports: [ContentComponent, FooterComponent, StepHeaderComponent],
  templateUrl: './camera.page.html',
})
export class CameraPage {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly texts = inject(AlertService);
  private readonly engagement = inject(EngagementService);
  private readonly events = inject(SignUpEvents);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  readonly requestCifin = input.required({ transform: (text: string) => json<DocumentValidation>(text)! });
  readonly verifyData = input.required({ transform: (text: string) => json<TypedDocument>(text)! });
  readonly documentScanner = input.required({ transform: json<object> });

  /** The names on the card, once they are known. */
  protected readonly names = signal<{ label: string; value: string }[] | undefined>(undefined);
  private isUserConfirmed = false;

  protected async readCode(): Promise<void> {
    const photo = await Camera.getPhoto({
      quality: 100,
      resultType: CameraResultType.DataUrl,
      source: CameraSource.Photos,
      width: 2100,
      height: 2100,
    }).catch(() => undefined);
    if (photo?.dataUrl) await this.busy.run(() => this.validate(photo.dataUrl!));
  }

  protected async onNext(): Promise<void> {
    await this.moves.open(GUARDIAN);
    this.logValidation(true);
  }

  protected onCancel = () =>
    this.texts.present({
      header: 'Advertencia',
      message:
        'Si cancelas ahora, tu progreso se perderá y tendrás que empezar de nuevo el proceso de registro.',
      buttons: [
        { text: 'No', role: 'cancel' },
        {
          text: 'Cancelar',
          handler: () => {
            this.logValidation(false);
            void this.moves.toCarousel('forward');
          },
        },
      ],
    });

  private async validate(photo: string): Promise<void> {
    const { analytics } = this.device;
    const problem = barcodeProblem(
      this.requestCifin(),
      await this.api.signUpProvider.validateBarcodeDocument(photo),
    );
    const isRead = !problem || problem === OTHER_PERSON;
    this.engagement.recordEventWithNameAndProps('Sign Up - ID Scan', { 'Document scanned': isRead });
    void analytics.logEvent('Sign_Up_ID_Scan', { Document_scanned: isRead });
    if (problem) {
      void this.moves.back(CAROUSEL);
      await this.texts.present(problem);
    } else if (await this.validateDocument()) await this.validarCifin();
  }

  /** Whether the document may be registered. */
  private async validateDocument(): Promise<boolean> {
    const { document_id, document_number, id_log } = this.verifyData();
    try {
      await this.api.signUpProvider.verifyDocument(document_id, document_number, id_log);
      return (this.isUserConfirmed = true);
    } catch (failure) {
      this.isUserConfirmed = false;
      if (isUnjudged(failure)) await this.alerts.fromError(failure);
      else
        await this.texts.present(
          (failure as RequestFailure).status === 403
            ? WITHDRAWN
            : {
                header: 'Hay un problema',
                message: `El numero de documento <b>${escapeMarkup(document_number)}</b> ya está asociado a otro usuario`,
                cssClass: 'alert-error',
                buttons: ['Volver'],
              },
        );
      return false;
    }
  }

  private async validarCifin(): Promise<void> {
    try {
      const answer = await this.api.signUpProvider.validateDocumentCifinAndKonivin(this.requestCifin());
      const [first, second, firstLast, secondLast] = [
        answer.first_name,
        answer.second_name,
        answer.first_last_name,
        answer.second_last_name,
      ].map((name) => (name ?? '').replaceAll('&#209;', 'N'));
      const { storageProvider } = this.device;
      const names = { names: `${first} ${second}`, last_names: `${firstLast} ${secondLast}` };
      await storageProvider.set(StorageKeys.ScannedPerson, { ...this.documentScanner(), ...names });
      await storageProvider.set(StorageKeys.CreditBureau, answer);
      this.names.set([
        { label: 'Primer nombre', value: first },
        { label: 'Segundo Nombre', value: second },
        { label: 'Primer apellido', value: firstLast },
        { label: 'Segundo apellido', value: secondLast },
      ]);
    } catch (failure) {
      if (isOffline(failure)) await this.alerts.fromError(failure);
      else await this.texts.tellFailure(failure);
    }
  }

  private logValidation(isConfirmed: boolean): void {
    this.events.log('ID validated', {
      'ID ok': this.isUserConfirmed,
      'ID not found in service': this.names() ? '' : 'Error by verification provider',
      'ID confirmed by user': isConfirmed,
    });
  }
}
