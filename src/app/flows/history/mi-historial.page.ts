import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { asList } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import type { ActivityItem } from '@core/backend/savings/pocket.types';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { AlertService } from '@core/messages/alert.service';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, isGiven, json } from '@core/navigation/page-params';
import { type HISTORY, HISTORY_HELP, type HistoryOf } from '@core/navigation/pages/home';
import { HOME } from '@core/navigation/pages/roots';
import { PagedList } from '@core/query/paged-list';
import { QUERY_CLIENT } from '@core/query/query';
import { QueryKeys, refresh } from '@core/query/query-keys';
import type { RefresherCustomEvent, ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { MoneyComponent } from '@ui/money/money.component';
import { MenuBottomComponent } from '../menus/menu-bottom.component';
import { AccountBalancesComponent } from './account-balances.component';
import { HistorialListaActividadComponent } from './historial-lista-actividad.component';
import { HistorialListaComponent } from './historial-lista.component';
import { historyScope } from './history-scope';

const BALANCES = [QueryKeys.UserTotalBalance, QueryKeys.UserAvailableBalance];

export type HistoryTab = 'Transacciones' | 'Actividad';

/** What entered and left the account, and what moved within it; or the same of one pocket, community or goal. */
@Component({
  selector: 'app-mi-historial',
  imports: [
    AccountBalancesComponent,
    HistorialListaActividadComponent,
    HistorialListaComponent,
    IonContent,
    IonRefresher,
    IonRefresherContent,
    MenuBottomComponent,
    MoneyComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './mi-historial.page.html',
})
export class MiHistorialPage implements Takes<typeof HISTORY>, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly analytics = inject(AnalyticsProvider);
  private readonly texts = inject(AlertService);
  private readonly moves = inject(Moves);
  private readonly queries = inject(QUERY_CLIENT);

  readonly isCofre = input(false, { transform: isGiven });
  readonly cofre = input(undefined, { transform: json<HistoryOf['cofre']> });
  readonly isChest = input(false, { transform: flag });
  readonly isGoal = input(false, { transform: isGiven });
  readonly isGoalVault = input(false, { transform: isGiven });
  readonly goal = input(undefined, { transform: json<HistoryOf['goal']> });
  readonly seleccionadoBotonActividad = input(false, { transform: flag });

  protected readonly scope = computed(() =>
    historyScope({
      isCofre: this.isCofre(),
      cofre: this.cofre(),
      isChest: this.isChest(),
      isGoal: this.isGoal(),
      isGoalVault: this.isGoalVault(),
      goal: this.goal(),
    }),
  );
  protected readonly tabs: HistoryTab[] = ['Transacciones', 'Actividad'];
  protected readonly tab = linkedSignal<HistoryTab>(() =>
    this.seleccionadoBotonActividad() ? 'Actividad' : 'Transacciones',
  );

  // The menu leads from the history of a goal to that of the account without leaving this page.
  protected readonly items = computed(() => {
    const { filter } = this.scope();
    return new PagedList<TransactionRecord>('MiHistorialPage.items', async (page) => {
      const { count, historic_items } = await this.api.moneyProvider.newHistory(filter, page);
      return { items: historic_items, total: count };
    });
  });
  protected readonly listaActividades = computed(() => {
    const { filter, typeQuery } = this.scope();
    return new PagedList<ActivityItem>('MiHistorialPage.listaActividades', async (page) => {
      const answer = await this.api.pocketProvider.getHisorialActividades({
        user_id: '',
        // Counted from 0 here.
        page_number: page - 1,
        items_per_page: 10,
        busqueda: filter,
        type_query: typeQuery,
      });
      return { items: asList(answer.list_transation_item), total: answer.total_records };
    });
  });

  constructor() {
    onPageBack(() => this.back());
  }

  ionViewWillEnter(): void {
    void this.analytics.trackScreen('PaginaHistorial');
    void this.load();
  }

  protected async doRefresh({ target }: RefresherCustomEvent): Promise<void> {
    await this.load();
    await target.complete();
  }

  /** A pocket or goal leads back to its own page. */
  protected back = (): Promise<boolean> =>
    this.scope().purse ? this.moves.back() : this.moves.returnTo(HOME);

  protected goToAyuda = () => this.moves.open(HISTORY_HELP);

  private async load(): Promise<void> {
    const { isActivityOnly, purse } = this.scope();
    const activities = this.listaActividades();
    await Promise.all([
      isActivityOnly || this.items().renew(),
      activities.renew(),
      ...(purse ? [] : BALANCES.map((key) => refresh(this.queries, key))),
    ]);
    if (!activities.failure()) return;
    await this.texts.show('error:cofres:default');
  }
}
