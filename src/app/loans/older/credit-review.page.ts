import { Component } from '@angular/core';
import type { LoanTerms } from '@core/backend/loans/loans.types';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { CreditPreapprovedPage } from '../offer/credit-preapproved.page';
import { CreditLoanSummaryComponent } from './credit-loan-summary.component';
import { PayoutCostComponent } from './payout-cost.component';

/** What the lender grants, in a shorter form. */
@Component({
  selector: 'app-credit-review',
  imports: [
    ContentComponent,
    CreditLoanSummaryComponent,
    FooterComponent,
    MoneyComponent,
    PayoutCostComponent,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  template: `
    <tavlo-header
      title="SOLICITAR PRÉSTAMO"
      secondButtonType="close"
      [withBackButton]="false"
      (secondAction)="close()"
    />
    @if (offer.value(); as offer) {
      <app-content>
        <img src="assets/images/credit/logo-zudu-hz.svg" alt="Zudu" class="mx-auto h-8" />
        <h2 class="mt-4 text-center text-h2 text-balance">
          ¡Felicitaciones, eres apto para recibir un préstamo con Zudu!
        </h2>
        <p class="mt-2 text-center text-balance text-ink-soft">
          Hemos revisado tu información y nos complace contarte que podemos prestarte
          <b [appMoney]="offer.terms.capital_total"></b> para {{ offer.name }}.
        </p>
        <app-credit-loan-summary
          class="mt-6 card p-5"
          titleMessage="Plan de préstamo"
          [dataArrear]="offer.terms"
        />
        <app-payout-cost class="mt-6" [cost]="offer.terms.costs" />
      </app-content>
      <app-footer>
        <button class="btn btn-main" (click)="next(offer.terms)">Continuar</button>
      </app-footer>
    } @else {
      <app-content><app-waiting [for]="offer" /></app-content>
    }
  `,
})
export class CreditReviewPage extends CreditPreapprovedPage {
  /** This page does not show the guarantee. */
  protected override counted(terms: LoanTerms): Record<string, unknown> {
    return { ...super.counted(terms), fga_cost: undefined };
  }
}
