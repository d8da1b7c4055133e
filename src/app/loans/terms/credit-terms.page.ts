import { Component, inject } from '@angular/core';
import { failureText, NothingDone } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { Tracker } from '@core/device/tracker';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { deviceIp } from '@core/native/device';
import { Moves } from '@core/navigation/moves';
import { LOAN_ADVICE, LOAN_FORM, LOAN_REJECTION, LOANS } from '@core/navigation/pages/loans';
import { Busy } from '@core/overlays/busy';
import { Loaded } from '@core/query/loaded';
import { AcceptListComponent } from '@flows/loans/accept-list.component';
import { CreditHeaderRequestComponent } from '@flows/loans/credit-header-request.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';
import { LoanAgreements } from './loan-agreements';

/** Where the lender leads a customer at first sight, by the number of its answer. */
const AFTER_PREFILTER: Partial<Record<number, typeof LOAN_FORM>> = {
  0: LOAN_ADVICE, // it has not looked yet
  1: LOAN_ADVICE, // something is missing
  2: LOAN_ADVICE, // it is still looking
  3: LOAN_REJECTION,
  4: LOAN_FORM,
  5: LOAN_FORM, // without a look
};

/** What the customer accepts before the lender looks at them for the first time. */
@Component({
  selector: 'app-credit-terms',
  imports: [
    AcceptListComponent,
    ContentComponent,
    CreditHeaderRequestComponent,
    FooterComponent,
    SafeHtmlDirective,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  template: `
    <tavlo-header
      title="TÉRMINOS Y CONDICIONES"
      secondButtonType="close"
      (back)="moves.back(loans)"
      (secondAction)="moves.goHome('back')"
    />
    <app-content>
      @if (agreement.value(); as agreement) {
        <app-credit-header-request
          logo="assets/images/credit/logo-zudu-hz.svg"
          src="assets/images/credit/image-credit-review.svg"
          text="Haremos un estudio rápido de tu perfil. El valor y tiempo del préstamo simulado pueden variar."
        />
        <div class="mt-6 card p-5 text-note" [safeHtml]="agreement.terms_conditions.content"></div>
      } @else {
        <app-waiting [for]="agreement" />
      }
    </app-content>
    @if (agreement.value()) {
      <app-footer>
        <app-accept-list [statements]="form" (accept)="next()">Solicitar préstamo</app-accept-list>
      </app-footer>
    }
  `,
})
export class CreditTermsPage {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertModalController);
  private readonly tracker = inject(Tracker);
  private readonly agreements = inject(LoanAgreements);
  protected readonly moves = inject(Moves);

  protected readonly loans = LOANS;
  protected readonly form = [
    'He leído y acepto los términos y condiciones de Zudu préstamos.',
    'He leído y acepto el uso y tratamiento de datos personales.',
  ];
  protected readonly agreement = new Loaded('CreditTermsPage.agreement', () => this.agreements.load());

  constructor() {
    void this.agreement.load();
  }

  protected async next(): Promise<void> {
    try {
      await this.busy.run(async () => {
        this.tracker.track({ analytics: 'Select_Request_Loan' });
        const { status_id, str_html } = await this.credits.validatePrefilters({ ip: await deviceIp() });
        const next = AFTER_PREFILTER[status_id];
        if (!next) throw new NothingDone();
        await this.moves.open(next, { stringHtml: str_html });
      });
    } catch (failure) {
      const words = failureText(failure, 'Se ha presentado un inconveniente');
      await this.alerts.fromError(failure, { ...words, type: 'error', actions: 'Volver a intentar' });
    }
  }
}
