import { booleanAttribute, Component, inject, input, signal, viewChild } from '@angular/core';
import { type FieldState, form, FormField, min, required, validate } from '@angular/forms/signals';
import { isUnjudged } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { emailAddress } from '@core/forms/email';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import type { EMAIL_FORM } from '@core/navigation/pages/registration';
import { Busy } from '@core/overlays/busy';
import { environment } from '@environment';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloButtonComponent } from '@ui/button/button.component';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { ChoiceCardsComponent } from '@ui/choice/choice-cards.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import type { SelectOption } from '@ui/select/select-option';
import { IDENTITY_CHECK, SUMMARY } from '../pages';
import { RegisterHeaderComponent } from '../register-header.component';
import { selectEmail } from '../store/register.selectors';
import { setDocumentTypePartial, setSelectedDocumentType } from '../store/register.state';
import { RegisterStore } from '../store/register.store';
import { EmailCheck } from './email-check';

const EMPTY = { email: '', validateEmail: '', documentTypeId: 0, terms: false };

/** E-mail address and age range, which decides about the identity document. */
@Component({
  selector: 'app-email-form',
  imports: [
    ContentComponent,
    FailureStateComponent,
    FooterComponent,
    FormField,
    ChoiceCardsComponent,
    RegisterHeaderComponent,
    TavloButtonComponent,
    CheckboxComponent,
    TavloInputComponent,
  ],
  templateUrl: './email-form.page.html',
})
export class EmailFormsPage implements Takes<typeof EMAIL_FORM>, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly register = inject(RegisterStore);
  private readonly emails = inject(EmailCheck);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  private readonly email = this.register.select(selectEmail);

  /** The first of the fields. */
  private readonly emailField = viewChild.required(TavloInputComponent);

  /** Only the address of a summary changes. */
  readonly edit = input(false, { transform: booleanAttribute });

  protected readonly ageRanges = signal<SelectOption<number>[] | undefined>(undefined);
  /** The backend does not take the address that was typed last. */
  protected readonly isRefused = signal(false);
  private readonly data = signal(EMPTY);
  protected readonly form = form(this.data, (path) => {
    required(path.email, {
      message: () => (this.isRefused() ? 'Correo electrónico invalido' : 'Ingresa tu correo electrónico'),
    });
    emailAddress(path.email);
    required(path.validateEmail);
    validate(path.validateEmail, ({ value, valueOf }) =>
      !value() || value() === valueOf(path.email)
        ? undefined
        : { kind: 'validateEmail', message: 'El correo electrónico no coincide' },
    );
    min(path.documentTypeId, 1);
    required(path.terms);
  });

  async ionViewWillEnter(): Promise<void> {
    const email = this.email();
    if (email) this.data.set({ email, validateEmail: email, documentTypeId: 0, terms: true });
    await this.getDocumentTypes();
  }

  /** Wrong without a text of its own. */
  protected isWrong = (field: FieldState<string>): boolean =>
    field.touched() && field.invalid() && !field.errors().some(({ message }) => message);

  protected async getDocumentTypes(): Promise<void> {
    const { constansProvider } = this.api;
    const types = await this.device.loadingProvider
      .during(() => constansProvider.getDocumentTypesSignUp())
      .catch((failure) => captureException('EmailFormsPage.getDocumentsType', failure) ?? []);
    // Known ranges outlive a list that did not come.
    if (!types.length && this.ageRanges()) return;
    this.ageRanges.set(
      types
        .filter(({ notation }) => notation)
        .map(({ id, notation }) =>
          notation.includes('TI')
            ? { value: id, title: 'Soy menor de edad', helper: '12 a 17 años' }
            : { value: id, title: 'Soy mayor de edad', helper: '18 años o más' },
        )
        .reverse(),
    );
  }

  protected openTerms = () =>
    this.device.appbrowserProvider.present(environment.pages.policy, { title: 'Política de Privacidad' });

  /** What follows waits until the loading overlay is gone. */
  protected async onContinue(): Promise<void> {
    if (this.form().invalid()) return;
    const goOn = await this.busy.run(() => this.check(this.data()));
    await goOn?.();
  }

  private async check({ email, documentTypeId }: typeof EMPTY): Promise<() => unknown> {
    try {
      if (!(await this.emails.take(email))) {
        this.setFieldError();
        const { ban } = await this.api.signUpProvider.checkBurstLocks();
        return () => (ban ? this.moves.toCarousel() : this.emailField().setFocus());
      }
    } catch (failure) {
      return () => this.explain(failure);
    }
    void this.device.analytics.logEvent('Sign_Up_Enter_Email');
    if (this.edit()) return () => this.moves.open(SUMMARY);
    this.register.dispatch(setSelectedDocumentType({ documentType: documentTypeId }));
    this.register.dispatch(setDocumentTypePartial({ documentType: documentTypeId }));
    return () => this.moves.open(IDENTITY_CHECK);
  }

  private setFieldError(): void {
    this.form().reset(EMPTY);
    this.isRefused.set(true);
    this.form.email().markAsTouched();
  }

  /** A refusal ends the registration; a lost connection or a server in trouble does not. */
  private async explain(failure: unknown): Promise<void> {
    const card = await this.alerts.fromError(failure);
    if (isUnjudged(failure)) return;
    await card.onDidClose();
    await this.moves.toCarousel();
  }
}
