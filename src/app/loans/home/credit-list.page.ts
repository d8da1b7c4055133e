import { Component, inject, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoanRecord, LoansQuery } from '@core/backend/loans/loans.types';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { FINISHED_LOAN, LOAN_CALCULATOR } from '@core/navigation/pages/loans';
import { PagedList } from '@core/query/paged-list';
import { StorageKeys } from '@core/session/storage.provider';
import { CreditItemComponent } from '@flows/loans/credit-item.component';
import { LoanFlow } from '@flows/loans/loan-flow';
import { LoanVisits, OWN_LOANS } from '@flows/loans/loan-visits';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { CreditHistoricItemComponent } from './credit-historic-item.component';

const FINISHED_LOANS: LoansQuery = { ...OWN_LOANS, items_per_page: 10, loan_status_id: 3 };

const LOGO = 'assets/images/credit/logo-zudu-hz.svg';

/** Loans in progress, finished ones, and the way to a new one. */
@Component({
  selector: 'app-credit-list',
  imports: [
    ContentComponent,
    CreditHistoricItemComponent,
    CreditItemComponent,
    EmptyStateComponent,
    LongListComponent,
    RowDirective,
    TavloHeaderComponent,
  ],
  templateUrl: './credit-list.page.html',
})
export class CreditListPage implements ViewWillEnter {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly flow = inject(LoanFlow);
  private readonly moves = inject(Moves);
  protected readonly visits = inject(LoanVisits);

  protected readonly logo = LOGO;
  protected readonly tabs = [
    { name: 'myCredits', label: 'Mis préstamos' },
    { name: 'historic', label: 'Historial' },
  ] as const;
  protected readonly tabSelected = signal<'myCredits' | 'historic'>('myCredits');

  protected readonly loans = this.listOf(OWN_LOANS);
  protected readonly historicList = this.listOf(FINISHED_LOANS);

  constructor() {
    onPageBack(() => this.handleGoBack());
  }

  ionViewWillEnter(): void {
    void this.flow.remove(StorageKeys.LoanAgreement);
    void this.loans.renew();
    void this.historicList.renew();
  }

  protected readonly handleGoBack = () => this.moves.goHome('back');

  protected async handleNewCredit(): Promise<void> {
    const loan_product_id = (await this.flow.read(StorageKeys.Loans))?.loan_product_id;
    await this.moves.open(LOAN_CALCULATOR, { logo: LOGO, loan_product_id });
  }

  protected goDetailHistory = (loan: LoanRecord) => this.moves.open(FINISHED_LOAN, { loan });

  private listOf(query: LoansQuery): PagedList<LoanRecord> {
    return new PagedList('CreditListPage.getLoans', async (current_page) => {
      const page = await this.credits.getLoans({ ...query, current_page });
      // The pages behind read from it which product is offered, and whether there are loans.
      if (query === OWN_LOANS && current_page === 1) await this.flow.write(StorageKeys.Loans, page);
      return { items: page.items ?? [], total: page.total_items };
    });
  }
}
