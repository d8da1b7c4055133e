import { Component, computed, inject, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoanRecord } from '@core/backend/loans/loans.types';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { AlertService } from '@core/messages/alert.service';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES, COMMUNITY_ANSWERS, CREDIT_COMMUNITY_TERMS } from '@core/navigation/pages/communities';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { HomeQueries } from '@core/query/home.queries';
import { PagedList } from '@core/query/paged-list';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';
import { StorageKeys } from '@core/session/storage.provider';
import { CreditItemComponent } from '@flows/loans/credit-item.component';
import { LoanFlow } from '@flows/loans/loan-flow';
import { LoanVisits } from '@flows/loans/loan-visits';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import type { ViewWillEnter } from '@ionic/angular';
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { VaultBandComponent } from '../detail/vault-band.component';
import { CommunityOptions } from '../options/community-options';
import { Farewell } from '../options/farewell';

/** The community of the partner who lends money: how much the customer may still borrow, and their loans. */
@Component({
  selector: 'app-rirur',
  imports: [
    ContentComponent,
    CreditItemComponent,
    EmptyStateComponent,
    IconComponent,
    LongListComponent,
    MoneyComponent,
    RowDirective,
    TavloHeaderComponent,
    VaultBandComponent,
    VaultColoursDirective,
  ],
  templateUrl: './credit-community.page.html',
})
export class RirurPage implements ViewWillEnter {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly queries = inject(QUERY_CLIENT);
  private readonly texts = inject(AlertService);
  private readonly options = inject(CommunityOptions);
  private readonly farewell = inject(Farewell);
  private readonly flow = inject(LoanFlow);
  private readonly moves = inject(Moves);
  protected readonly visits = inject(LoanVisits);

  private readonly kept = signal<VaultRecord | undefined>(undefined);
  private readonly query = injectQuery(inject(HomeQueries).vaults);
  /** As it was kept, until the customer's list is there: a payment gives back a part of the credit. */
  protected readonly community = computed(() => {
    const kept = this.kept();
    return (
      kept && (this.query().data?.find(({ vault_id }) => String(vault_id) === String(kept.vault_id)) ?? kept)
    );
  });
  protected readonly loans = new PagedList('RirurPage.getLoans', (page) => this.fetchLoans(page));
  protected readonly question = question;

  constructor() {
    onPageBack(() => this.leave());
  }

  async ionViewWillEnter(): Promise<void> {
    const community = await this.flow.read(StorageKeys.Community);
    if (!community) return void this.leave();
    this.kept.set(community);
    void invalidate(this.queries, QueryKeys.HomeVaults);
    await this.loans.reload();
  }

  private async fetchLoans(current_page: number) {
    const { items, total_items } = await this.credits.getLoansV2({
      current_page,
      items_per_page: 5,
      is_active: true,
      vault_id: this.community()!.provider_id ?? null,
    });
    return { items, total: total_items };
  }

  protected explain = (which: 1 | 2) => this.texts.show(`informacion-rirur-detalle:${which}`);
  protected see = (loan: LoanRecord) => this.visits.see(loan, this.community());
  protected pay = (loan: LoanRecord) => this.visits.pay(loan, this.community());

  protected readonly showOptions = oneAtATime(async () => {
    const community = this.community()!;
    const action = await this.options.choose(community, [
      { title: 'Términos y condiciones', action: 'goTerms' },
      { title: 'FAQS', action: 'goFaqs' },
      { title: 'Abandonar', action: 'unlink' },
    ]);
    if (action === 'goTerms') await this.moves.open(CREDIT_COMMUNITY_TERMS, { community });
    if (action === 'goFaqs') await this.moves.open(COMMUNITY_ANSWERS, { community });
    if (action === 'unlink') await this.farewell.ask(community);
  });

  protected leave = () => this.moves.toRoot(COMMUNITIES, {}, 'back');
}
