import { Component, computed, inject, input, signal } from '@angular/core';
import { CreditsProvider } from '@core/backend/loans/credits.provider';
import type { LoanPaymentItem, LoanRecord } from '@core/backend/loans/loans.types';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import { LOAN_PAYMENT, type LOAN_PAYMENTS, type LoanPalette, LOANS } from '@core/navigation/pages/loans';
import { PagedList } from '@core/query/paged-list';
import { LoanFlow } from '@flows/loans/loan-flow';
import { paymentColours } from '@flows/loans/loan-visits';
import pay from '@phosphor-icons/core/bold/hand-coins-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import { LoanHeadingComponent } from '../figures/loan-heading.component';
import { LoanPaymentComponent } from './loan-payment.component';

/** What has been paid of one loan, newest first. */
@Component({
  selector: 'app-credit-payments',
  imports: [
    ContentComponent,
    EmptyStateComponent,
    FooterComponent,
    IconComponent,
    LoanHeadingComponent,
    LoanPaymentComponent,
    LongListComponent,
    RowDirective,
    TavloHeaderComponent,
  ],
  templateUrl: './credit-payments.page.html',
})
export class CreditPaymentsPage implements Takes<typeof LOAN_PAYMENTS> {
  private readonly credits = inject(CreditsProvider);
  private readonly flow = inject(LoanFlow);
  private readonly moves = inject(Moves);

  readonly palette = input(undefined, { transform: json<LoanPalette> });
  readonly isRirur = input(false, { transform: flag });

  protected readonly credit = signal<LoanRecord | null>(null);
  private readonly community = signal<VaultRecord | null>(null);
  /** Of a partner; an own loan has those of the application. */
  protected readonly colours = computed(() => (this.isRirur() ? this.palette() : undefined));
  protected readonly colour = computed(() => this.community()?.first_color);

  protected readonly payments = new PagedList(async (current_page) => {
    const { loan_id } = this.credit()!;
    const page = await this.credits.getHistoricPaymentLoan({ current_page, items_per_page: 10, loan_id });
    return { items: page.items, total: page.total_items };
  });
  protected readonly isEmpty = computed(() => this.payments.isComplete() && !this.payments.items()?.length);
  /** The one whose parts are shown. */
  protected readonly unfolded = signal<LoanPaymentItem | undefined>(undefined);
  protected readonly icon = pay;

  constructor() {
    void this.load();
  }

  private async load(): Promise<void> {
    const [credit, community] = await Promise.all([this.flow.read('credit'), this.flow.read('community')]);
    this.community.set(community);
    this.credit.set(credit);
  }

  protected onOpenItem = (payment: LoanPaymentItem) =>
    this.unfolded.update((current) => (current === payment ? undefined : payment));

  protected pay = () =>
    this.moves.open(LOAN_PAYMENT, paymentColours(this.isRirur() ? this.community() : null));
  protected handleGoBack = () => this.moves.back(LOANS);
}
