import { Component, computed, inject, input, signal } from '@angular/core';
import type { LoanOffers } from '@core/backend/loans/loans.types';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { LOAN_TERMS, LOANS, type LOAN_SIMULATION } from '@core/navigation/pages/loans';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { StorageKeys } from '@core/session/storage.provider';
import { environment } from '@environment';
import { LoanFlow } from '@flows/loans/loan-flow';
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import { FIGURES } from '../figures/figures';
import { offerOf } from './loan-offer';
import { WITHOUT } from './without-costs';

/** The whole plan of the loan that the customer has in mind, before they ask for it. */
@Component({
  selector: 'app-credit-simulator',
  imports: [
    ContentComponent,
    FailureStateComponent,
    FIGURES,
    FooterComponent,
    HeaderTransparentComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './credit-simulator.page.html',
})
export class CreditSimulatorPage implements Takes<typeof LOAN_SIMULATION> {
  private readonly flow = inject(LoanFlow);
  private readonly moves = inject(Moves);
  private readonly alerts = inject(AlertModalController);
  private readonly webview = inject(WebviewController);

  readonly data = input(undefined, { transform: json<LoanOffers> });
  readonly loan_product_id = input<string>();

  protected readonly terms = computed(() => offerOf(this.data()));
  protected readonly optionPlatform = signal(true);
  protected readonly optionWarranty = signal(true);
  protected readonly isOnline = computed(() => this.optionPlatform() && this.optionWarranty());

  /** Without one of the costs the loan is asked for on paper. */
  protected explain(isTicked: boolean | undefined, cost: keyof typeof WITHOUT): void {
    if (!isTicked) void this.alerts.open({ title: '¡Espera!', message: WITHOUT[cost], actions: 'ENTENDIDO' });
  }

  protected readonly handleNext = oneAtATime(async () => {
    await this.flow.choose(this.terms()!, await this.product());
    await this.moves.open(LOAN_TERMS);
  });

  /** An address makes a text of a number; the backend gets its id back as it gave it. */
  private async product(): Promise<string | number> {
    const id = this.loan_product_id()!;
    const offered = (await this.flow.read(StorageKeys.Loans))?.loan_product_id;
    return offered !== undefined && String(offered) === id ? offered : id;
  }

  protected openBrowser = () => this.webview.open(environment.pages.web);
  protected handleGoBack = () => this.moves.back(LOANS);
}
