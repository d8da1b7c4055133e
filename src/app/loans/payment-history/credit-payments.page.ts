import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoanPaymentItem } from '@core/backend/loans/loans.types';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import { type LOAN_PAYMENTS, type LoanPalette, LOANS } from '@core/navigation/pages/loans';
import { Loaded } from '@core/query/loaded';
import { PagedList } from '@core/query/paged-list';
import { LoanVisits } from '@flows/loans/loan-visits';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { LoanHeadingComponent } from '../figures/loan-heading.component';
import { LoanPayFooterComponent } from '../figures/loan-pay-footer.component';
import { LoanPaymentComponent } from './loan-payment.component';

/** What has been paid of one loan, newest first. */
@Component({
  selector: 'app-credit-payments',
  imports: [
    ContentComponent,
    EmptyStateComponent,
    LoanHeadingComponent,
    LoanPayFooterComponent,
    LoanPaymentComponent,
    LongListComponent,
    RowDirective,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  templateUrl: './credit-payments.page.html',
})
export class CreditPaymentsPage implements Takes<typeof LOAN_PAYMENTS>, OnInit {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly visits = inject(LoanVisits);
  private readonly moves = inject(Moves);

  readonly palette = input(undefined, { transform: json<LoanPalette> });
  readonly isRirur = input(false, { transform: flag });

  protected readonly current = new Loaded('CreditPaymentsPage.current', () =>
    this.visits.current(this.isRirur()),
  );
  /** Of a partner; an own loan has those of the application. */
  protected readonly colours = computed(() => (this.isRirur() ? this.palette() : undefined));
  protected readonly colour = computed(() => this.current.value()?.partner?.first_color);

  protected readonly payments = new PagedList('CreditPaymentsPage.payments', async (current_page) => {
    const { loan_id } = this.current.value()!.loan;
    const page = await this.credits.getHistoricPaymentLoan({ current_page, items_per_page: 10, loan_id });
    return { items: page.items, total: page.total_items };
  });
  /** The one whose parts are shown. */
  protected readonly unfolded = signal<LoanPaymentItem | undefined>(undefined);

  ngOnInit(): void {
    void this.current.load();
  }

  protected onOpenItem = (payment: LoanPaymentItem) =>
    this.unfolded.update((current) => (current === payment ? undefined : payment));

  protected handleGoBack = () => this.moves.back(LOANS);
}
