import { Component, inject, signal } from '@angular/core';
import { form, FormField, pattern, required, validate } from '@angular/forms/signals';
import { notation } from '@core/backend/account/account.types';
import { isRefusal } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloButtonComponent } from '@ui/button/button.component';
import { OnlyNumbersDirective } from '@ui/code-input/only-numbers.directive';
import { TavloDatetimeComponent } from '@ui/datetime/datetime.component';
import { dayBounds } from '@ui/datetime/day-bounds';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { UnderKeyboardDirective } from '@ui/page/under-keyboard.directive';
import type { SelectOption } from '@ui/select/select-option';
import { TavloSelectComponent } from '@ui/select/select.component';
import { DocumentConfirmation } from '../../document-resume/document-confirmation';
import { RegisterHeaderComponent } from '../../register-header.component';
import { SignUpEvents } from '../../sign-up-events';
import { DOCUMENT_SCAN, OLDER_SUMMARY } from '../pages';
import { documentDays } from './document-dates';

const EMPTY = {
  document_id: '' as number | '',
  document_number: '',
  document_expiration_date: '',
  birth_date: '',
  gender_id: '' as number | '',
};

/** The data of the identity card, typed by hand. */
@Component({
  selector: 'app-form',
  imports: [
    ContentComponent,
    FooterComponent,
    FormField,
    OnlyNumbersDirective,
    RegisterHeaderComponent,
    TavloButtonComponent,
    TavloDatetimeComponent,
    TavloInputComponent,
    TavloSelectComponent,
  ],
  templateUrl: './form.page.html',
  hostDirectives: [UnderKeyboardDirective],
})
export class FormPage implements ViewWillEnter {
  private readonly catalogues = inject(FacadeApi).constansProvider;
  private readonly loading = inject(LoadingProvider);
  private readonly confirmation = inject(DocumentConfirmation);
  private readonly events = inject(SignUpEvents);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  protected readonly documentTypes = signal<SelectOption<number>[]>([]);
  protected readonly genders = signal<SelectOption<number>[]>([]);

  private readonly data = signal(EMPTY);
  /** The backend does not take the number that was typed last. */
  private readonly isRefused = signal(false);
  protected readonly form = form(this.data, (path) => {
    required(path.document_id);
    pattern(path.document_number, /^\d{7,10}$/);
    required(path.document_number);
    validate(path.document_number, () => (this.isRefused() ? { kind: 'incorrent' } : undefined));
    required(path.document_expiration_date);
    dayBounds(path.document_expiration_date, () => documentDays(this.data()).expedition);
    required(path.birth_date);
    dayBounds(path.birth_date, () => documentDays(this.data()).birth);
    required(path.gender_id);
  });

  async ionViewWillEnter(): Promise<void> {
    this.form().reset(EMPTY);
    this.isRefused.set(false);
    const [types, genders] = await this.loading.during(() =>
      Promise.all([
        this.catalogues
          .getDocumentTypesSignUp()
          .catch((failure) => captureException('FormPage.getDocsAndGenders', failure) ?? []),
        this.catalogues
          .getGendersSignUp()
          .catch((failure) => captureException('FormPage.getGenders', failure) ?? []),
      ]),
    );
    this.documentTypes.set(types.map(({ id, description }) => ({ value: id, title: description })));
    this.genders.set(genders.map(({ id, name }) => ({ value: id, title: name })));
  }

  protected back = () => this.moves.returnTo(DOCUMENT_SCAN);

  /** Each kind of card has its own days. */
  protected chooseType = (document_id: number | '') => this.form().reset({ ...EMPTY, document_id });

  /** No number begins with a zero. */
  protected typeNumber({ value }: TavloInputComponent): void {
    this.isRefused.set(false);
    if (/^0+$/.test(value())) value.set('');
  }

  protected onSubmitVerifyDocument = () =>
    this.busy.run(async () => {
      const { document_id, document_number, document_expiration_date, birth_date, gender_id } = this.data();
      this.events.log('ID Form', { 'Document Type': notation(document_id) });
      try {
        await this.confirmation.confirm({
          birthDate: birth_date,
          genderId: Number(gender_id),
          documentTypeId: Number(document_id),
          documentNumber: document_number,
          rh: '',
          expeditionDate: document_expiration_date,
        });
        await this.moves.open(OLDER_SUMMARY);
      } catch (failure) {
        this.isRefused.set(isRefusal(failure));
        await this.alerts.fromError(failure);
      }
    });
}
