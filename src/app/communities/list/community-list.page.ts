import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag } from '@core/navigation/page-params';
import { type COMMUNITIES, OPEN_COMMUNITY, PREREGISTERED } from '@core/navigation/pages/communities';
import { Busy } from '@core/overlays/busy';
import { AccountQueries } from '@core/query/account.queries';
import { HomeQueries } from '@core/query/home.queries';
import { type ListPage, PagedList } from '@core/query/paged-list';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';
import { KeepAlive } from '@core/session/keep-alive';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { CofresListaComponent } from '@flows/vaults/cofres-lista.component';
import { isCommunity, Vaults } from '@flows/vaults/vaults';
import type { ViewDidLeave, ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';

const TABS = ['Mis comunidades', 'Lista de comunidades'] as const;

/** The communities that the customer has joined, and those that they may join. */
@Component({
  selector: 'app-community-list',
  imports: [
    CofresListaComponent,
    ContentComponent,
    FailureStateComponent,
    LongListComponent,
    MenuBottomComponent,
    RowDirective,
    TavloHeaderComponent,
  ],
  templateUrl: './community-list.page.html',
})
export class CommunityListPage implements Takes<typeof COMMUNITIES>, ViewDidLeave, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly storage = inject(StorageProvider);
  private readonly texts = inject(AlertService);
  private readonly alerts = inject(AlertModalController);
  private readonly vaults = inject(Vaults);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly keepAlive = new KeepAlive(180, false);

  readonly addCommunity = input(false, { transform: flag });

  protected readonly tabs = TABS;
  protected readonly query = injectQuery(inject(HomeQueries).vaults);
  protected readonly joined = computed(() => this.query().data?.filter(isCommunity));
  /** The last one that was known. */
  private readonly count = linkedSignal<number | undefined, number | undefined>({
    source: () => this.joined()?.length,
    computation: (count, before) => count ?? before?.value,
  });
  protected readonly hasNone = computed(() => this.joined()?.length === 0);
  /** Holds until the customer has joined one or left one, which they then see at once. */
  protected readonly chosenTab = linkedSignal<number | undefined, (typeof TABS)[number] | undefined>({
    source: this.count,
    computation: (_, before) => (before?.source === undefined ? before?.value : undefined),
  });
  protected readonly tab = computed(() => {
    // Read in any case: it has to learn of every number.
    const chosen = this.chosenTab() ?? TABS[this.addCommunity() ? 1 : 0];
    return this.hasNone() ? TABS[1] : chosen;
  });
  protected readonly open = new PagedList('CommunityListPage.open', (page) => this.fetchOpen(page));

  constructor() {
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    this.keepAlive.start();
    void this.storage.set(StorageKeys.IsFund, false);
    void this.reload();
  }

  ionViewDidLeave(): void {
    this.keepAlive.stop();
  }

  private async reload(): Promise<void> {
    await invalidate(this.queries, QueryKeys.HomeVaults);
    if (this.open.items()) await this.open.reload();
  }

  private async fetchOpen(page: number): Promise<ListPage<VaultRecord>> {
    const { getListComminityInactive, getListComminityInactivePerUser } = this.api.pocketProvider;
    const paging = { page_number: page - 1, items_per_page: 3 };
    const { list_Vaults_items, total_vault } = this.hasNone()
      ? await getListComminityInactive({ search_text: null, ...paging, id_usuario_aliado: null })
      : await getListComminityInactivePerUser({ busqueda: '', ...paging, user_id: await this.userId() });
    return { items: list_Vaults_items, total: total_vault };
  }

  protected async enter(community: VaultRecord): Promise<void> {
    await this.storage.set(StorageKeys.Community, community);
    await this.vaults.open(community);
  }

  protected async show(community: VaultRecord): Promise<void> {
    const { vault_id, vault_type, survey_id, survey_user_status } = community;
    // For the pages behind that are not handed the community.
    await Promise.all([
      this.storage.set(StorageKeys.IsFund, !!community.isconfama),
      this.storage.set(StorageKeys.Community, community),
      this.storage.set(StorageKeys.CommunityToJoin, community),
    ]);
    try {
      const details = await this.busy.run(async () =>
        this.api.pocketProvider.getDetailsCommunity({ vault_id, user_id: await this.userId() }),
      );
      if (!details) return;
      if (vault_type === VaultType.CREDIT && survey_user_status === true && survey_id)
        await this.moves.open(PREREGISTERED);
      else
        await this.moves.open(OPEN_COMMUNITY, {
          community: details,
          action: 'NO_TIENE_COFRES',
          vault_id,
          isHome: false,
        });
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  private userId = (): Promise<string> => this.queries.ensureQueryData(this.account.userId());
  protected explain = () => this.texts.show('informacion-comunidades');
  protected leave = () => this.moves.goHome('back');
}
