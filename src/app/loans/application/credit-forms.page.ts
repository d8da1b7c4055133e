import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { form, FormField } from '@angular/forms/signals';
import { backendError, SessionEnded } from '@core/backend/client/failure';
import { Tracker } from '@core/device/tracker';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { LOAN_REJECTION, PREAPPROVED_LOAN } from '@core/navigation/pages/loans';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Loaded } from '@core/query/loaded';
import { StorageKeys } from '@core/session/storage.provider';
import { GoalCategoryFieldsComponent } from '@flows/goals/goal-category-fields.component';
import { CreditSteperFormComponent } from '@flows/loans/form/credit-steper-form.component';
import type { DynamicFormAnswer } from '@flows/loans/form/dynamic-form';
import { DynamicFormComponent } from '@flows/loans/form/dynamic-form.component';
import { LoanFlow } from '@flows/loans/loan-flow';
import { FieldFaultComponent } from '@ui/field/field-fault.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { LoanEvents } from '../loan-events';
import { ModalCreditRejectLimitComponent } from '../outcome/credit-reject-limit.modal';
import { CreditHeaderFormComponent } from './credit-header-form.component';
import { LoanApplication } from './loan-application';
import { loanPurposeRules } from './loan-purpose';

/** Asks what the loan is for, and then what the lender wants to know. */
@Component({
  selector: 'app-credit-forms',
  imports: [
    ContentComponent,
    CreditHeaderFormComponent,
    CreditSteperFormComponent,
    DynamicFormComponent,
    FieldFaultComponent,
    FormField,
    GoalCategoryFieldsComponent,
    TavloHeaderComponent,
    TavloInputComponent,
    WaitingComponent,
  ],
  templateUrl: './credit-forms.page.html',
})
export class CreditFormsPage {
  protected readonly application = inject(LoanApplication);
  private readonly flow = inject(LoanFlow);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertModalController);
  private readonly modals = inject(ModalProvider);
  private readonly events = inject(LoanEvents);
  private readonly tracker = inject(Tracker);

  protected readonly step = signal(0);
  protected readonly questions = new Loaded('CreditFormsPage.getAllModules', () => this.application.load());
  protected readonly form = form(this.application.purpose, loanPurposeRules);
  /** Nothing is missing before the customer wants to go on. */
  protected readonly missing = signal('');
  protected readonly nameFault = computed(() => (this.application.purpose().name ? '' : this.missing()));
  private readonly categories = viewChild(GoalCategoryFieldsComponent);

  constructor() {
    void this.questions.load();
  }

  /** The lender knows a loan by one word. */
  protected refuseBlank(event: Event): void {
    if ((event as InputEvent).data === ' ') event.preventDefault();
  }

  protected next = oneAtATime(async () => {
    this.missing.set('Este campo es requerido');
    if (this.form().invalid()) return;
    const { name, category, subcategory } = this.application.purpose();
    this.events.track('Info request Loan', {
      Category: category!.description,
      SubCaregory: this.categories()?.subcategoryName(),
    });
    await this.flow.write(StorageKeys.LoanPurpose, {
      name,
      category: category!.category_id,
      subCategory: subcategory,
    });
    this.step.set(1);
  });

  protected send = oneAtATime(async (answers: DynamicFormAnswer[]) => {
    this.events.track('Send request Loan', { Apply: true });
    try {
      await this.busy.run(async () => {
        const offer = await this.application.send(answers);
        await this.moves.open(offer ? PREAPPROVED_LOAN : LOAN_REJECTION);
      });
    } catch (failure) {
      if (failure instanceof SessionEnded) return;
      captureException('SettingsProvider.creditFormsPage', failure);
      if (backendError(failure).code === 'LOAN_EXCEEDS_ACCOUNT_LIMIT')
        await this.modals.present({
          component: ModalCreditRejectLimitComponent,
          cssClass: 'tavlo-aler-modal',
        });
      else await this.alerts.fromError(failure);
    }
  });

  protected back(): void {
    this.leave();
    void this.moves.back();
  }

  protected close(): void {
    this.leave();
    void this.flow.close();
  }

  private leave = (): void =>
    this.tracker.track({ engagement: 'Send request Loan', properties: { Apply: false } });
}
