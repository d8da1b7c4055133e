import { TitleCasePipe } from '@angular/common';
import { Component, computed, inject } from '@angular/core';
import { notation } from '@core/backend/account/account.types';
import { formatDate, isDate } from '@core/format/dates';
import { fullPhone } from '@core/format/phone';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { ReadableError } from '@core/messages/readable-error';
import { captureException } from '@core/native/error-tracking';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { EMAIL_FORM } from '@core/navigation/pages/registration';
import { Busy } from '@core/overlays/busy';
import { TavloButtonComponent } from '@ui/button/button.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { PersonDataComponent } from '../person-data.component';
import { RegisterHeaderComponent } from '../register-header.component';
import { SignUpEvents } from '../sign-up-events';
import {
  selectDisplayDocumentNumber,
  selectFullName,
  selectRawPhoneNumber,
  selectRegisterState,
} from '../store/register.selectors';
import { RegisterStore } from '../store/register.store';
import { ageProblem } from './age-problem';
import { DocumentConfirmation } from './document-confirmation';

/** "31/01/1990"; "---" for what is no date. */
function documentDate(date?: string): string {
  if (!date) return '';
  if (isDate(date)) return formatDate(date, 'DD/MM/YYYY');
  captureException('DocumentResumePage.documentDate', 'Not a date');
  return '---';
}

/** What the identity check has read from the document, for the customer to confirm. */
@Component({
  selector: 'app-document-resume',
  imports: [
    ContentComponent,
    FooterComponent,
    PersonDataComponent,
    RegisterHeaderComponent,
    TavloButtonComponent,
  ],
  templateUrl: './document-resume.page.html',
})
export class DocumentResumePage {
  private readonly confirmation = inject(DocumentConfirmation);
  private readonly events = inject(SignUpEvents);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  private readonly register = inject(RegisterStore);
  private readonly fullName = this.register.select(selectFullName);
  private readonly documentNumber = this.register.select(selectDisplayDocumentNumber);
  private readonly phone = this.register.select(selectRawPhoneNumber);
  protected readonly data = this.register.select(selectRegisterState);

  protected readonly rows = computed(() => {
    const { documentData: document, phone } = this.data();
    const number = this.documentNumber();
    return [
      { label: 'Nombre completo', value: new TitleCasePipe().transform(this.fullName()) },
      { label: 'Documento', value: number && `${notation(document?.documentTypeId)} ${number}` },
      { label: 'Fecha de nacimiento', value: documentDate(document?.birthDate) },
      { label: 'Fecha de expedición', value: documentDate(document?.expeditionDate) },
      { label: 'Género', value: document?.genderId === 1 ? 'Masculino' : 'Femenino' },
      { label: 'Número de teléfono', value: phone && fullPhone(this.phone()) },
    ];
  });
  protected readonly isComplete = computed(() => this.rows().every(({ value }) => value));

  constructor() {
    // The identity check has left no page below.
    onPageBack(() => this.scanAgain());
  }

  protected scanAgain = () => this.moves.open(EMAIL_FORM);
  protected editEmail = () => this.moves.open(EMAIL_FORM, { edit: true });

  protected async confirm(): Promise<void> {
    const { documentData } = this.data();
    const problem = ageProblem(documentData?.birthDate, documentData?.documentTypeId);
    if (problem || !documentData)
      return void (await this.alerts.fromError(problem && new ReadableError(problem)));

    this.events.log('ID Form', { 'Document Type': documentData.documentTypeId });
    await this.busy.run(async () => {
      try {
        await this.confirmation.confirm(documentData);
        await this.confirmation.goOn();
      } catch (failure) {
        await this.alerts.fromError(failure);
      }
    });
  }
}
