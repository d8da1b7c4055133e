import { Component, computed, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { formatDate } from '@core/format/dates';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import { type LOAN, LOAN_COSTS, LOAN_PAYMENTS, type LoanPalette, LOANS } from '@core/navigation/pages/loans';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { Loaded } from '@core/query/loaded';
import { StorageKeys } from '@core/session/storage.provider';
import { LoanFlow } from '@flows/loans/loan-flow';
import { isArrear, paidSteps } from '@flows/loans/loan-standing';
import { LoanVisits, OWN_PALETTE } from '@flows/loans/loan-visits';
import type { ViewWillEnter } from '@ionic/angular';
import caret from '@phosphor-icons/core/bold/caret-right-bold.svg' with { loader: 'text' };
import eye from '@phosphor-icons/core/bold/eye-bold.svg' with { loader: 'text' };
import info from '@phosphor-icons/core/fill/info-fill.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { FIGURES } from '../figures/figures';
import { LoanHeadingComponent } from '../figures/loan-heading.component';
import { LoanPayFooterComponent } from '../figures/loan-pay-footer.component';
import { CreditReportModalComponent } from './credit-report.modal';

/** A loan in progress: what is owed, what is late, what comes next. */
@Component({
  selector: 'app-credit-detail',
  imports: [
    ContentComponent,
    FIGURES,
    IconComponent,
    LoanHeadingComponent,
    LoanPayFooterComponent,
    MoneyComponent,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  templateUrl: './credit-detail.page.html',
})
export class CreditDetailPage implements Takes<typeof LOAN>, ViewWillEnter {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly flow = inject(LoanFlow);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertModalController);
  private readonly modals = inject(ModalProvider);
  private readonly visits = inject(LoanVisits);

  readonly palette = input(undefined, { transform: json<LoanPalette> });
  readonly isRirur = input(false, { transform: flag });

  protected readonly current = new Loaded('CreditDetailPage.current', () =>
    this.visits.renewed(this.isRirur()),
  );
  private readonly loan = computed(() => this.current.value()!.loan);
  protected readonly isArrear = computed(() => isArrear(this.loan()));
  /** Of a partner; an own loan has those of the application. */
  protected readonly colours = computed(() => (this.isRirur() ? this.palette() : undefined));

  protected readonly icons = { caret, eye, info };
  protected readonly paidSteps = paidSteps;
  protected readonly date = (date?: string) => formatDate(date, 'D/M/YYYY');

  async ionViewWillEnter(): Promise<void> {
    void this.flow.remove(StorageKeys.LoanAgreement);
    // What the list knew of it stands there meanwhile.
    this.current.value.set(await this.visits.current(this.isRirur()).catch(() => undefined));
    await this.current.load();
  }

  protected handleGoBack = () => this.moves.back(LOANS);
  protected onSeeCreditDetails = () => this.moves.open(LOAN_COSTS, { credit: this.loan() });

  protected async goHistory(): Promise<void> {
    await this.flow.write(StorageKeys.Loan, this.loan());
    await this.moves.open(LOAN_PAYMENTS, {
      palette: this.palette() ?? OWN_PALETTE,
      isRirur: this.isRirur(),
    });
  }

  protected async requestReport(): Promise<void> {
    const { loan_id } = this.loan();
    try {
      const sent = await this.busy.run(async () => ({
        answer: await this.credits.requestStatementV2({ loan_id }),
      }));
      if (sent) await this.openModalStatement(sent.answer?.email);
    } catch (failure) {
      captureException('CreditDetailPage.requestReport', failure);
      await this.alerts.fromLender(failure);
    }
  }

  private openModalStatement = (email?: string) =>
    this.modals.present({
      component: CreditReportModalComponent,
      componentProps: { email },
      cssClass: 'tavlo-aler-modal',
      mode: 'md',
    });
}
