import { TitleCasePipe } from '@angular/common';
import { Component, computed, inject } from '@angular/core';
import { notation } from '@core/backend/account/account.types';
import { fullPhone } from '@core/format/phone';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { EMAIL_FORM } from '@core/navigation/pages/registration';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { TavloButtonComponent } from '@ui/button/button.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { DocumentConfirmation } from '../../document-resume/document-confirmation';
import { PersonDataComponent } from '../../person-data.component';
import { RegisterHeaderComponent } from '../../register-header.component';
import { SignUpEvents } from '../../sign-up-events';
import {
  selectDocumentNumber,
  selectDocumentTypeId,
  selectEmail,
  selectFullName,
  selectRawPhoneNumber,
  selectReferalCode,
} from '../../store/register.selectors';
import { RegisterStore } from '../../store/register.store';
import { DOCUMENT_FORM, DOCUMENT_SCAN } from '../pages';

/** A last look at what was scanned or typed. */
@Component({
  selector: 'app-verify-data',
  imports: [
    ContentComponent,
    FooterComponent,
    PersonDataComponent,
    RegisterHeaderComponent,
    TavloButtonComponent,
  ],
  template: `
    <app-register-header [progress]="0.64" [goBack]="null" />
    <app-content>
      <h1 class="text-h1">Confirma tus datos</h1>
      <p class="mt-2 text-ink-soft">Asegúrate de que todos los datos a continuación sean correctos.</p>
      <app-person-data [rows]="rows()" [email]="email()" (edit)="handleEditEmail()" />
    </app-content>
    <app-footer>
      <tavlo-button id="VerifyDataBtnConfirm" class="w-full" (tap)="onConfirm()">CONFIRMAR</tavlo-button>
    </app-footer>
  `,
})
export class VerifyDataPage {
  private readonly storage = inject(StorageProvider);
  private readonly confirmation = inject(DocumentConfirmation);
  private readonly events = inject(SignUpEvents);
  private readonly moves = inject(Moves);

  private readonly register = inject(RegisterStore);
  private readonly fullName = this.register.select(selectFullName);
  private readonly documentTypeId = this.register.select(selectDocumentTypeId);
  private readonly documentNumber = this.register.select(selectDocumentNumber);
  private readonly phone = this.register.select(selectRawPhoneNumber);
  protected readonly email = this.register.select(selectEmail);
  private readonly referalCode = this.register.select(selectReferalCode);

  protected readonly rows = computed(() => [
    { label: 'Nombre', value: new TitleCasePipe().transform(this.fullName()) },
    { label: 'Número de documento', value: `${notation(this.documentTypeId())} ${this.documentNumber()}` },
    { label: 'Número de celular', value: fullPhone(this.phone()) },
  ]);

  constructor() {
    onPageBack(() => this.onBackToForm());
  }

  protected onConfirm(): Promise<boolean> {
    this.events.log('ID validated');
    return this.confirmation.goOn();
  }

  protected handleEditEmail = () => this.moves.open(EMAIL_FORM, { edit: true });

  /** To where the data came from; customers with a referral code have no form. */
  private async onBackToForm(): Promise<void> {
    await this.resetInfo();
    await this.moves.returnTo(this.referalCode() ? DOCUMENT_SCAN : DOCUMENT_FORM);
  }

  private resetInfo = () =>
    Promise.all(
      [StorageKeys.CreditBureau, StorageKeys.ScannedPerson].map((key) => this.storage.set(key, '')),
    );
}
