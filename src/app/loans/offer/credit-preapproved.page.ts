import { Component, inject } from '@angular/core';
import { NothingDone } from '@core/backend/client/failure';
import type { LoanTerms } from '@core/backend/loans/loans.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { LOAN_CONTRACT } from '@core/navigation/pages/loans';
import { Busy } from '@core/overlays/busy';
import { Loaded } from '@core/query/loaded';
import { StorageKeys } from '@core/session/storage.provider';
import { CreditHeaderRequestComponent } from '@flows/loans/credit-header-request.component';
import { LoanFlow } from '@flows/loans/loan-flow';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { FIGURES } from '../figures/figures';
import { LoanEvents } from '../loan-events';
import { isAcceptable, LoanAgreements } from '../terms/loan-agreements';

/** What the lender grants, with every figure of it. */
@Component({
  selector: 'app-credit-preapproved',
  imports: [
    ContentComponent,
    CreditHeaderRequestComponent,
    FIGURES,
    FooterComponent,
    MoneyComponent,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  templateUrl: './credit-preapproved.page.html',
})
export class CreditPreapprovedPage implements ViewWillEnter {
  private readonly flow = inject(LoanFlow);
  private readonly agreements = inject(LoanAgreements);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertModalController);
  private readonly events = inject(LoanEvents);

  protected readonly offer = new Loaded('CreditPreapprovedPage.offer', async () => {
    const purpose = await this.flow.read(StorageKeys.LoanPurpose);
    const terms = await this.flow.read(StorageKeys.LoanTerms);
    if (!purpose || !terms) throw new NothingDone();
    return { name: purpose.name, terms };
  });

  constructor() {
    onPageBack(() => this.close());
  }

  ionViewWillEnter(): void {
    void this.offer.load();
  }

  /** The contract that is accepted is the one that holds now. */
  protected async next(terms: LoanTerms): Promise<void> {
    try {
      await this.busy.run(async () => {
        const { agreement } = await this.agreements.load();
        if (!isAcceptable(agreement)) throw new NothingDone();
        this.events.track('Response Loan ZUDU  ', this.counted(terms));
        await this.moves.open(LOAN_CONTRACT);
      });
    } catch (failure) {
      captureException('CreditPreapprovedPage.next', failure);
      await this.alerts.fromError(failure);
    }
  }

  /** What is counted of an offer that the customer goes on with. */
  protected counted(terms: LoanTerms): Record<string, unknown> {
    return {
      quota_value: terms.total_quota,
      quotas: terms.total_steps,
      value_paid: terms.capital,
      interest: terms.interest,
      associated_costs: terms.costs,
      total_pay: terms.total,
      fga_cost: terms.fga_cost,
    };
  }

  protected close = () => this.flow.close();
}
